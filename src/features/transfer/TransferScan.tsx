/*
 * Parses the scanned text, lets `routeOf` choose store actions and a scene, dispatches the actions
 * and then opens the scene. The prefixes are requested on mount, but a scan doesn't wait for them:
 * `read` takes whatever the store holds at that moment.
 */
import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {PaymentScanner} from '@/shared/payment/PaymentScanner';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {readPayment} from '@/util/qrPayment';
import {useRequest} from '@/workflow/useRequest';
import {routeOf} from './scanRoutes';

/** Reads a payment code and leads to the page that pays it. */
export function TransferScan() {
  const {getState, dispatch} = useStore<RootState>();
  const {send} = useRequest(undefined, {fills: true});
  // How the numbers of this service begin may have changed.
  useEffect(() => send(TransferActions.transferRequestGetPrefixes()), [send]);

  const read = (text: string) => {
    const payment = readPayment(text);
    // Text that can't be read leaves the store and the navigation untouched.
    if (!payment) return false;
    const {actions, scene} = routeOf(payment, getState().authen.prefixes);
    // The page opened below reads its payee and amount from the store, so these go first.
    for (const action of actions) dispatch(action);
    deferred.afterAnimations(() => router.open(scene, {type: 'push-or-pop'}));
    return true;
  };
  return <PaymentScanner scene={SceneKeys.transfer.transferScan} read={read} />;
}
