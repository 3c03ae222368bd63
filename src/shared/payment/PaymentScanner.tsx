import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import type {SceneKey} from '@/navigation/sceneKeys';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';

/** How long the scanner rests after a code that can't be paid: whoever still points at it can leave meanwhile. */
const REST = 2000;

interface PaymentScannerProps {
  /** The scene that this is the page of. */
  scene: SceneKey;
  /** Leads on to the page that pays the code. False when there is none. */
  read: (text: string) => boolean;
}

/** The page that reads a payment code. */
export function PaymentScanner({scene, read}: PaymentScannerProps) {
  const [isResting, setResting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const take = (text: string) => {
    // A picture may have been read while the camera has led on.
    if (!text || router.focused()?.sceneKey !== scene || read(text)) return;
    setResting(true);
    AlertUtils.alertWithoutCancel(
      translate(LocaleKeys.containers.home.wallet.transfer_scan.error.data_not_found),
      () => {
        timer.current = setTimeout(() => setResting(false), REST);
      },
    );
  };

  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton textTitle={translate(LocaleKeys.containers.home.wallet.transfer_scan.title)} />
      <QRCodeScanView disabled={isResting} onReadQRCode={take} redirect={() => {}} />
    </View>
  );
}
