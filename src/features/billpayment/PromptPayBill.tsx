/*
 * Collects the biller, two references, an amount and a note for a PromptPay bill, and asks the
 * server about the payment before it is confirmed. What a scanned code left in `state.billpayment`
 * is copied once on mount and locks the fields it fills. `pay` checks the fields, stores the
 * references and sends the request; success sets `showmodal` in the store, which makes `FormHost`
 * show the confirmation. `close` takes that flag back.
 */
import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormHost} from '@/shared/payment/FormHost';
import {FormPage} from '@/shared/payment/FormPage';
import {promptPayBill} from '@/shared/payment/promptPay';
import {readAmount} from '@/shared/payment/readAmount';
import {tellRefusal} from '@/shared/payment/tryAgain';
import {BillpaymentActions, INITIAL_STATE} from '@/state/billpayment';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {CurrencyType} from '@/util/constants';
import {addAmounts, compareAmounts, showAmount} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';

/** Pays a biller that PromptPay knows. What a scanned code has told can't be changed, all but the amount. */
export function PromptPayBill() {
  const dispatch = useDispatch();
  const walletId = useSelector(getWalletId);
  const showmodal = useSelector((state: RootState) => state.transfer.showmodal);
  const bill = useSelector((state: RootState) => state.billpayment);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  // The payment writes to the same places, and without a biller all else is of another bill.
  const [told] = useState(() => {
    // Spaces alone count as no biller. Then the references and the amount come from
    // `INITIAL_STATE`, and the form opens blank and editable even if the store still holds those
    // of another bill.
    const billerId = bill.biller_ac.trim();
    const {ref_no1, ref_no2, input_amount} = billerId ? bill : INITIAL_STATE;
    return {billerId, merchantId: ref_no1.trim(), transactionId: ref_no2.trim(), amount: input_amount};
  });
  // A known amount above zero is filled in but can still be changed; otherwise the amount starts
  // empty and takes the focus.
  const hasAmount = compareAmounts(told.amount, 0) === 1;
  const billerId = useRef<ValidatorField>(null);
  const merchantId = useRef<ValidatorField>(null);
  const transactionId = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  const close = () => dispatch(TransferActions.showmodalTransfer(false));
  const pay = () => {
    // `every` stops at the first field that fails, so one error shows at a time, in the order of
    // the form. The note is not checked.
    if (![billerId, merchantId, transactionId, amount].every(field => field.current?.validate())) return;
    const sum = addAmounts(readAmount(amount.current));
    // Nothing is sent without a readable sum, nor a second time while the confirmation is already
    // open.
    if (sum === undefined || showmodal) return;
    // What a code has told goes out as it stands there, with the dashes that the fields take out.
    dispatch(
      BillpaymentActions.BillpaymentStoreReferenceNumber(
        told.merchantId || merchantId.current?.cleanValue(),
        told.transactionId || transactionId.current?.cleanValue(),
      ),
    );
    // Set for a biller typed by hand alone; with a scanned one the sender type in the store is
    // left as it is.
    if (!told.billerId) dispatch(TransferActions.transferPromptPaySetSenderType('E'));
    // The request carries neither reference. They are in the store by now, which is why they are
    // dispatched before it is asked.
    const request = TransferActions.transferInfoPromptpay(
      walletId,
      billerId.current?.cleanValue(),
      sum,
      note.current?.value(),
      CurrencyType.thb,
      TransactionSubTypeId.CASH_OUT_PROMPTPAY,
      'BILLERID',
      '99',
    );
    // The confirmation opens on success alone; after a refusal the form stays as it was filled in.
    ask(request, () => dispatch(TransferActions.showmodalTransfer(true)), tellRefusal);
  };

  // The flag lives in the store and outlasts this page, so a `true` left from an earlier payment
  // would open the confirmation at once and make `pay` return early.
  useEffect(() => {
    dispatch(TransferActions.showmodalTransfer(false));
  }, [dispatch]);

  return (
    <FormHost movement={promptPayBill} confirming={showmodal} onClose={close}>
      <FormPage button={translate(LocaleKeys.button.payment)} onSubmit={pay}>
        <ValidatorTextInputLayout ref={billerId} type="biller_ac" value={told.billerId} editable={!told.billerId} />
        <ValidatorTextInputLayout
          ref={merchantId}
          type="merchant_id"
          value={told.merchantId}
          editable={!told.merchantId}
        />
        <ValidatorTextInputLayout
          ref={transactionId}
          type="transaction_id"
          value={told.transactionId || '-'}
          editable={!told.transactionId}
        />
        <AmountAndNote
          amount={amount}
          note={note}
          value={hasAmount ? showAmount(told.amount) : ''}
          floatLabel={hasAmount}
          autoFocus={!hasAmount}
        />
      </FormPage>
    </FormHost>
  );
}
