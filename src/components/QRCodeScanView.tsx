import {useEffect, useRef, useState} from 'react';
import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Camera} from '@/platform/camera';
import type {ScannedCode} from '@/platform/codes';
import {gallery} from '@/platform/gallery';
import {qrReader} from '@/platform/qrReader';
import {ProgressActions} from '@/state/progress';
import type {RootState} from '@/state/root';
import {Metrics, s, sizes} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {BankGradient} from './BankGradient';
import {BottomButtonWhiteBackground} from './BottomButtonWhiteBackground';
import {Button} from './Button';
import {Choice, Choices} from './Choices';
import {controlName} from './controlNames';
import {moves} from './moves';
import {Text} from './Text';
import {useScannerPermission} from './useScannerPermission';

/** How long a code of no use waits for another one, in milliseconds: phones name the codes of a picture one by one. */
const WAIT = 500;
/** How long a code has to be out of sight, in milliseconds. Cameras miss one now and then that is still there. */
const GONE = 1500;

interface QRCodeScanViewProps {
  /**
   * Gets the text of a code and its type, which the QR-only layout leaves out for a picture from the gallery. False when
   * the screen has no use for it: another code in the picture may do.
   */
  onReadQRCode?: (text: string, type?: string) => unknown;
  /** Called with the first code in the picture when the screen has no use for any of them. */
  onUseless?: (code: ScannedCode) => void;
  /** Called after the camera has read a code, in place of leaving the scene. */
  redirect?: () => void;
  /** Each change of it closes or opens the scanner for codes from the camera. */
  disabled?: boolean;
  /** Offers a frame for barcodes beside the one for QR codes, and pictures only where no camera can be used. */
  onBarcode?: boolean;
}

interface ModeButtonProps {
  name: string;
  isActive: boolean;
  icon: ImageSourcePropType;
  activeIcon: ImageSourcePropType;
  onPress: () => void;
}

function ModeButton({name, isActive, icon, activeIcon, onPress}: ModeButtonProps) {
  const {width, height} = Metrics.screen;
  const circle = {width: height / 8, height: height / 8, borderRadius: height / 16};
  return (
    <Choice
      aria-label={name}
      isChosen={isActive}
      onPress={onPress}
      style={[s.aic, s.jcc, s.bg_white, s.mh2, circle, {overflow: 'hidden'}]}
    >
      {isActive && <BankGradient style={StyleSheet.absoluteFill} />}
      <Image
        source={isActive ? activeIcon : icon}
        style={{width: width / 13, height: height / 13, resizeMode: 'contain'}}
      />
    </Choice>
  );
}

/**
 * Reads a code with the camera and hands it to its screen, one for each visit; what it means is the screen's matter. Back
 * on the scanner, codes count once the one that has led on is out of sight: it would else lead on again at once.
 */
export function QRCodeScanView(props: QRCodeScanViewProps) {
  const {onReadQRCode, onUseless, redirect, disabled = false, onBarcode = false} = props;
  const {getState, dispatch} = useStore<RootState>();
  const focused = useSelector((state: RootState) => state.routes.scene.sceneKey);
  const permission = useScannerPermission();
  const [hasNoCamera, setNoCamera] = useState(false);
  const [isBarcode, setBarcode] = useState(false);

  // The scanner stays in place when its scene is covered; the camera doesn't.
  const [ownScene, setOwnScene] = useState<string>();
  useEffect(() => {
    if (permission === 'granted') setOwnScene(known => known ?? focused);
  }, [permission, focused]);
  const isInFront = focused === ownScene;

  const formats = onBarcode ? (['qr', 'code128'] as const) : (['qr'] as const);
  const used = useRef({code: '', lastSeen: Number.NEGATIVE_INFINITY});
  const complaint = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isClosed = useRef(false);
  const lastDisabled = useRef(disabled);
  useEffect(() => {
    if (lastDisabled.current !== disabled) isClosed.current = disabled;
    lastDisabled.current = disabled;
  }, [disabled]);
  useEffect(() => {
    if (!isInFront) return;
    isClosed.current = false;
    setNoCamera(false);
    return () => {
      clearTimeout(complaint.current);
      complaint.current = undefined;
      // It counts as still there until the camera is on again, however long that takes.
      used.current.lastSeen = Number.POSITIVE_INFINITY;
    };
  }, [isInFront]);

  const begin = () => {
    used.current.lastSeen = Math.min(used.current.lastSeen, performance.now());
  };
  const complain = (code: ScannedCode) => {
    complaint.current = undefined;
    if (isClosed.current) return;
    isClosed.current = true;
    onUseless?.(code);
  };
  const read = ({data, type}: ScannedCode) => {
    // A camera may see before it says that it is ready.
    begin();
    const now = performance.now();
    const isGone = now - used.current.lastSeen > GONE;
    if (data === used.current.code) used.current.lastSeen = now;
    if (isClosed.current || !isGone) return;
    isClosed.current = true;
    dispatch(ProgressActions.progressStart('code'));
    try {
      isClosed.current = onReadQRCode?.(data, type) !== false;
    } finally {
      dispatch(ProgressActions.progressStop('code'));
    }
    if (!isClosed.current) {
      complaint.current ??= setTimeout(() => complain({data, type}), WAIT);
      return;
    }
    used.current = {code: data, lastSeen: now};
    if (redirect) redirect();
    else moves.pop();
  };

  const readPicture = async () => {
    dispatch(ProgressActions.progressStart('picture'));
    const answer = await gallery.pickPhoto();
    dispatch(ProgressActions.progressStop('picture'));
    if (answer.kind !== 'picked') return;
    qrReader.read(answer.uri, formats).then(
      codes => {
        const isOfUse = ({data, type}: ScannedCode) =>
          (onBarcode ? onReadQRCode?.(data, type) : onReadQRCode?.(data)) !== false;
        const [first] = codes;
        if (first && !codes.some(isOfUse)) onUseless?.(first);
      },
      () => {
        // Whoever has left meanwhile is doing something else.
        if (getState().routes.scene.sceneKey !== focused) return;
        AlertUtils.alertWithoutCancel(translate(LocaleKeys.containers.bill_pay.message_qr));
      },
    );
  };

  const problem =
    permission === 'refused'
      ? translate(LocaleKeys.containers.home.wallet.qr_code.camera_permission.alert.android.permission_denied_desc)
      : hasNoCamera && controlName('noCamera');
  const {width, height} = Metrics.screen;
  // Only the wide frame has room for words.
  const frame =
    isBarcode && !problem
      ? {source: pictures.barcodeScan, size: {width: sizes.w4, height: height / 1.5}}
      : {source: pictures.qrScan, size: {width: 0.8 * width, height: 0.5 * height}};
  return (
    <View style={[s.flx_i, {overflow: 'hidden', backgroundColor: '#20242E'}]}>
      {permission === 'granted' && isInFront && (
        <Camera onCode={read} formats={formats} onReady={begin} onFailure={() => setNoCamera(true)} />
      )}
      <View style={[s.flx_i, s.bg_black_50]} />
      <View style={s.flx_row}>
        <View style={[s.flx_i, s.bg_black_50]} />
        <View style={[frame.size, s.jcc, s.ph4]}>
          <Image source={frame.source} style={[s.absolute_fill, frame.size, s.rm_stretch]} />
          {problem && (
            <>
              <Text role="alert" style={[s.white, s.tc, s.mb3]}>
                {problem}
              </Text>
              <BottomButtonWhiteBackground text={controlName('choosePicture')} onPress={readPicture} />
            </>
          )}
        </View>
        <View style={[s.flx_i, s.bg_black_50]} />
      </View>
      <View style={[s.flx_i, s.bg_black_50, s.jcfe]}>
        <View style={[s.h3, {backgroundColor: 'rgba(240, 240, 240, 0.35)'}]} />
        <Choices role="radiogroup" style={[s.absolute, s.flx_row, s.jcc, {left: 0, right: 0, bottom: 8}]}>
          <ModeButton
            name={controlName('qrCode')}
            isActive={!isBarcode}
            icon={pictures.qrIcon}
            activeIcon={pictures.qrPressIcon}
            onPress={() => setBarcode(false)}
          />
          {onBarcode && (
            <ModeButton
              name={controlName('barcode')}
              isActive={isBarcode}
              icon={pictures.barcodeIcon}
              activeIcon={pictures.barcodePressIcon}
              onPress={() => setBarcode(true)}
            />
          )}
        </Choices>
      </View>
      {!onBarcode && !problem && (
        <Button
          aria-label={controlName('choosePicture')}
          onPress={readPicture}
          style={[s.absolute, s.aic, {right: 16, bottom: sizes.h3 + 16}]}
        >
          <Image source={pictures.selectImage} style={{width: width / 9, height: width / 9}} />
        </Button>
      )}
    </View>
  );
}
