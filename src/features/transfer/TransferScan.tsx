import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {useStore} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {readPayment} from '@/util/qrPayment';
import {routeOf} from './scanRoutes';

/** How long the scanner rests after a code that can't be paid: whoever still points at it can leave meanwhile. */
const REST = 2000;

/** Reads a payment code and leads to the page that pays it. */
export function TransferScan() {
  const {getState, dispatch} = useStore<RootState>();
  const [isResting, setResting] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const refuse = () => {
    setResting(true);
    AlertUtils.alertWithoutCancel(
      translate(LocaleKeys.containers.home.wallet.transfer_scan.error.data_not_found),
      () => {
        timer.current = setTimeout(() => setResting(false), REST);
      },
    );
  };
  const read = (text: string) => {
    // A picture may have been read while the camera has led on.
    if (!text || router.focused()?.sceneKey !== SceneKeys.transfer.transferScan) return;
    const payment = readPayment(text);
    if (!payment) return refuse();
    const {actions, scene} = routeOf(payment, getState().authen.prefixes);
    for (const action of actions) dispatch(action);
    deferred.afterAnimations(() => router.open(scene, {type: 'push-or-pop'}));
  };

  return (
    <View style={s.flx_i}>
      <GradientNavBar leftButton textTitle={translate(LocaleKeys.containers.home.wallet.transfer_scan.title)} />
      <QRCodeScanView disabled={isResting} onReadQRCode={read} redirect={() => {}} />
    </View>
  );
}
