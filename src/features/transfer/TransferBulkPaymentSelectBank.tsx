/*
 * Loads the list of banks when the page opens and offers the same load again as a retry. A choice
 * is written to the store, where `TransferBulkPaymentInfo` reads it, and then the page leaves.
 */
import {useCallback, useEffect} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankList} from '@/components/BankList';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Bank} from '@/state/records';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {useRequest} from '@/workflow/useRequest';

/** The banks that money can be sent to. */
export function TransferBulkPaymentSelectBank() {
  const dispatch = useDispatch();
  const banks = useSelector((state: RootState) => state.transfer.listBank);
  const {outcome, send} = useRequest(TransferActions.transferClearSuccess, {fills: true});
  // Changes only when `send` does, so the effect below doesn't load again after every render.
  const load = useCallback(() => send(TransferActions.transferBulkPaymentListBank()), [send]);
  useEffect(load, [load]);

  const choose = ({bankNameTH, bankNameEN, bankCode, url}: Bank) => {
    dispatch(TransferActions.transferClearSuccess());
    dispatch(
      TransferActions.transferBulkPaymentSaveBank.from({
        bulkBankNameTH: bankNameTH,
        bulkBankNameEN: bankNameEN,
        bulkBankCode: bankCode,
        bulkBankURL: url,
      }),
    );
    router.leave(SceneKeys.transfer.transferBulkPaymentSelectBank);
  };
  // The store may still hold banks from an earlier load. They are held back until this load is
  // done, so an old list never stands beside a failure.
  return (
    <BankList
      title={translate(LocaleKeys.containers.home.wallet.transfer_bulk_payment.title)}
      banks={outcome.kind === 'done' ? banks : []}
      failure={outcome.kind === 'failed' ? outcome.message : undefined}
      onChoose={choose}
      onTryAgain={load}
    />
  );
}
