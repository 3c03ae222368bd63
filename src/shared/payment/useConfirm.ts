import {useEffect} from 'react';
import {useStore} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene, router} from '@/navigation/router';
import {loadScreen, prepareScreen} from '@/navigation/screens';
import {prepareReceipt} from '@/slips/prepareReceipt';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {type Movement, receiptOf} from './movement';
import {usePayment} from './usePayment';

interface Confirming<Given extends object> {
  /** What the next scene is opened with. */
  given?: Given;
  /** The user sees what is to be confirmed. */
  isShown?: boolean;
}

/**
 * For the page on which the user checks a movement: gives what its button does. That leads to the PIN, or moves the
 * money where no PIN is asked for.
 */
export function useConfirm<Given extends object>(
  movement: Movement<Given>,
  {given = {} as Given, isShown = true}: Confirming<Given> = {},
) {
  const store = useStore<RootState>();
  const {pay} = usePayment(movement, given);
  const pin = movement.pin?.scene;
  useEffect(() => {
    if (!isShown) return;
    prepareScreen(pin ?? receiptOf(movement, store.getState()).scene);
    prepareReceipt();
  }, [isShown, pin, movement, store]);
  return () => {
    if (pin) {
      // A tap too many opens no second one.
      if (router.focused()?.sceneKey !== pin) openScene(pin, {...given, type: undefined});
      return;
    }
    const shown = router.focused()?.key;
    // No payment may end without its receipt, and none may begin for somebody who has left by then.
    loadScreen(receiptOf(movement, store.getState()).scene).then(
      () => router.focused()?.key === shown && pay(),
      () => AlertUtils.alertWithoutCancel(translate(LocaleKeys.error.api.app.network_error)),
    );
  };
}
