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
  /** Gets what was read, and leads on. */
  onRead: (code: ScannedCode) => void;
}

/** Reads the QR code or barcode of a bill. */
export function BillScanner({
  scene,
  title = translate(LocaleKeys.containers.bill_pay.scan.title),
  onRead,
}: BillScannerProps) {
  const hasBackItem = barOf({sceneKey: scene, attributes: {}}) !== undefined;
  const read = (data: string, type = '') => {
    // A picture may have been read while the camera has led on.
    if (data && router.focused()?.sceneKey === scene) onRead({data, type});
  };
  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton={!hasBackItem} textTitle={title} />
      <QRCodeScanView onBarcode onReadQRCode={read} redirect={() => {}} />
    </View>
  );
}
