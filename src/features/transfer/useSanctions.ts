import {useStore} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {AlertUtils} from '@/util/device/alertUtils';
import type {useRequest} from '@/workflow/useRequest';

type Ask = ReturnType<typeof useRequest>['ask'];

/** Goes on only when money may go to somebody of the given name. `ask` and `tell` are those of the form's own request. */
export const useSanctions = (ask: Ask, tell?: Parameters<Ask>[2]) => {
  const store = useStore<RootState>();
  return (name: string, goOn: () => void) =>
    ask(
      TransferActions.checkSanctionsRequest(name),
      () => {
        const {is_sanction, allow_to_process} = store.getState().transfer;
        if (is_sanction === false && allow_to_process === true) goOn();
        else AlertUtils.alertWithoutCancel(translate(LocaleKeys.containers.home.wallet.transaction.is_sanction));
      },
      tell,
    );
};
