import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {secondTaps} from '@/platform/secondTaps';
import {system} from '@/platform/system';
import {Colors} from '@/theme/colors';
import {Metrics, s, sizes} from '@/theme/styles';
import {Button} from './Button';
import {fitting} from './fitting';
import {moves} from './moves';
import {PadView} from './PadView';
import {PINDisplay} from './PINDisplay';
import {createPinEntry} from './pinEntry';
import {Text} from './Text';

interface PINViewHandle {
  clear(): void;
}

export interface PINViewProps {
  ref?: Ref<PINViewHandle>;
  textTitle?: string;
  textRequire?: string;
  /** Follows `textRequire` on its line. */
  otpReference?: string;
  typeOTP?: boolean;
  onResend?: () => void;
  incorrentMessage?: string;
  isShowforgotPIN?: boolean;
  showFingerprint?: boolean;
  onClickFingerprint?: () => void;
  /** Raises the column, for pages that stand under a header of their own. */
  isShowLoginWithOtherUser?: boolean;
  disabled?: boolean;
  /** Gets the six digits, after which the page is empty again. */
  onChangePIN?: (pin: string) => void;
}

/** Keeps the count to itself: a digit draws its slot, and not the whole page with all keys. */
function Slots({ref}: {ref: Ref<(count: number) => void>}) {
  const [length, setLength] = useState(0);
  useImperativeHandle(ref, () => setLength, []);
  return <PINDisplay length={length} />;
}

/** Asks for six digits and hands them over; what they are for is up to the screen. */
export function PINView({ref, disabled = false, onChangePIN, ...props}: PINViewProps) {
  const show = useRef<(count: number) => void>(null);
  const report = useRef(onChangePIN);
  useEffect(() => {
    report.current = onChangePIN;
  });
  const [entry] = useState(() =>
    createPinEntry(
      count => show.current?.(count),
      pin => {
        // Refused or followed by another, it leaves the same keys under the finger.
        secondTaps.ignore();
        report.current?.(pin);
      },
    ),
  );
  useEffect(() => entry.stop, [entry]);
  useImperativeHandle(ref, () => ({clear: entry.clear}), [entry]);

  const openForgotPin = () => {
    entry.clear();
    moves.openForgotPin();
  };

  /** What has been typed belongs to the password before. */
  const resend = () => {
    entry.clear();
    props.onResend?.();
  };

  /** Height above the keys. */
  const room = useRef(Number.POSITIVE_INFINITY);
  /** The refusal that leaves none for title and hint: the keys stay where they are. */
  const [longMessage, setLongMessage] = useState<string>();
  const isTight = Boolean(props.incorrentMessage) && props.incorrentMessage === longMessage;

  const title = props.textTitle ?? '';
  const twoLines = 2.4 * sizes.f5;
  const raised = props.isShowLoginWithOtherUser && !props.typeOTP;
  const place = raised ? {marginTop: system.select({android: '-10%', ios: '-15%'} as const)} : s.mt2;
  const message = props.incorrentMessage
    ? ({role: 'alert', children: props.incorrentMessage} as const)
    : {children: ' '};
  const messageLook = [s.fw5, {color: Colors.orange}];
  return (
    <View style={[s.flx_i, s.bg_white, s.pb2]}>
      <ScrollView
        style={[s.flx_i, place]}
        // Rows of the same height on every page, so that neither slots nor keys move from one to the next.
        contentContainerStyle={[s.flx_grow, {justifyContent: 'space-evenly'}]}
        onLayout={event => {
          room.current = event.nativeEvent.layout.height;
        }}
        onContentSizeChange={(_, height) => height > room.current + 1 && setLongMessage(props.incorrentMessage)}
      >
        {!isTight && (
          <View>
            <Text style={[s.tc, {fontSize: fitting(title, Metrics.screen.width - 2 * sizes.ph3, sizes.f2)}]}>
              {title}
            </Text>
            <Text style={[s.tc, s.black_40, s.ph3, {minHeight: twoLines}]}>
              {props.textRequire}
              {!raised && props.otpReference}
            </Text>
          </View>
        )}
        <Slots ref={show} />
        <View style={[s.flx_row, s.aic, s.ph3, s.pv1, {minHeight: Math.max(row.minHeight, twoLines)}]}>
          {props.isShowforgotPIN ? (
            <>
              <Text {...message} style={[s.flx_i, s.f6, messageLook]} />
              <Button disabled={disabled} style={[s.jcc, s.ml3, row]} onPress={openForgotPin}>
                <Text style={[s.f6, {color: Colors.bravik}]}>
                  {translate(LocaleKeys.containers.login.pin.activated.button.forgotPin.title)}
                </Text>
              </Button>
            </>
          ) : (
            <Text {...message} style={[s.flx_i, s.f5, s.tc, messageLook]} />
          )}
        </View>
      </ScrollView>
      <PadView
        add={digit => !disabled && entry.add(digit)}
        del={() => !disabled && entry.drop()}
        showFingerprint={props.showFingerprint}
        onClickFingerprint={props.onClickFingerprint}
      />
      <View style={[s.aic, row]}>
        {props.typeOTP && (
          <Button style={[s.jcc, s.ph3, row]} onPress={resend}>
            <Text style={{color: Colors.bravik}}>{translate(LocaleKeys.components.otp.button.resend)}</Text>
          </Button>
        )}
      </View>
    </View>
  );
}

/** High enough for a finger. */
const row = {minHeight: 44};
