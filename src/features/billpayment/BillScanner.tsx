import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {barOf, router} from '@/navigation/router';
import type {SceneKey} from '@/navigation/sceneKeys';
import type {ScannedCode} from '@/platform/codes';
import {s} from '@/theme/styles';

interface BillScannerProps {
  /** The scene that it fills. */
  scene: SceneKey;
  title?: string;
  /** Gets what was read, and leads on. False when it isn't the bill's own code: another one on the paper may be. */
  onRead: (code: ScannedCode) => boolean;
  /** Tells that none is the bill's own. Gets the first of them. */
  onUseless?: (code: ScannedCode) => void;
}

/** Reads the QR code or barcode of a bill. */
export function BillScanner({
  scene,
  title = translate(LocaleKeys.containers.bill_pay.scan.title),
  onRead,
  onUseless,
}: BillScannerProps) {
  const hasBackItem = barOf({sceneKey: scene, attributes: {}}) !== undefined;
  // A picture may have been read while the camera has led on.
  const isInFront = () => router.focused()?.sceneKey === scene;
  const read = (data: string, type = '') => !data || !isInFront() || onRead({data, type});
  const refuse = (code: ScannedCode) => {
    if (isInFront()) onUseless?.(code);
  };
  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton={!hasBackItem} textTitle={title} />
      <QRCodeScanView onBarcode onReadQRCode={read} onUseless={refuse} redirect={() => {}} />
    </View>
  );
}
