/*
 * Fetches the banks when the page appears, offers them below an entry for "none", and saves the
 * choice before leaving. The rows come from the store, but the outcome of this visit's request
 * decides whether they are shown or a failure is.
 */
import {useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankList} from '@/components/BankList';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Bank} from '@/state/records';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {useRequest} from '@/workflow/useRequest';

/** The customer has no account at another bank. */
const noBank: Bank = {bankCode: '0', bankNameTH: '- ไม่มี -', bankNameEN: '- None -', url: ''};

/** Asks where else the customer has an account. */
export function RegisterSelectBank() {
  const dispatch = useDispatch();
  const banks = useSelector((state: RootState) => state.register.bankList);
  const {outcome, send} = useRequest(undefined, {fills: true});
  // Stays the same function as long as `send` does; otherwise the effect below would fetch again
  // after every render. It also serves the button for trying again.
  const load = useCallback(() => send(RegisterActions.registerBankListRequest()), [send]);
  useEffect(load, [load]);

  // `noBank` is saved like a real bank, with the code '0', so "none" counts as an answer.
  const choose = ({bankCode, bankNameTH, bankNameEN}: Bank) => {
    dispatch(RegisterActions.registerSaveBank(bankCode, bankNameTH, bankNameEN));
    router.leave(SceneKeys.register.registerSelectBank);
  };
  return (
    <BankList
      title={translate(LocaleKeys.containers.register.bank.title)}
      // What an earlier visit has left in the store is not shown.
      banks={outcome.kind === 'done' && banks.length > 0 ? [noBank, ...banks] : []}
      failure={outcome.kind === 'failed' ? outcome.message : undefined}
      onChoose={choose}
      onTryAgain={load}
    />
  );
}
