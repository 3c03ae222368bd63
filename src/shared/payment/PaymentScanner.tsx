import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {SceneKey} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {s} from '@/theme/styles';

interface PaymentScannerProps {
  /** The scene that this is the page of. */
  scene: SceneKey;
  /** Leads on to the page that pays the code. False when there is none. */
  read: (text: string) => boolean;
}

/** The page that reads a payment code. A picture without one is told, and leads back. */
export function PaymentScanner({scene, read}: PaymentScannerProps) {
  const {title, error} = LocaleKeys.containers.home.wallet.transfer_scan;
  // A picture may have been read while the camera has led on.
  const isInFront = () => router.focused()?.sceneKey === scene;
  const take = (text: string) => !text || !isInFront() || read(text);
  const refuse = () => {
    if (!isInFront()) return;
    alert.show(translate(error.data_not_found), '', [{text: 'OK', onPress: () => router.leave(scene)}]);
  };
  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton textTitle={translate(title)} />
      <QRCodeScanView onReadQRCode={take} onUseless={refuse} redirect={() => {}} />
    </View>
  );
}
