/*
 * Shows the payee that the store holds, with fields for the amount and a note, and sends the
 * inquiry that the caller builds in `request`. An accepted inquiry raises `transfer.showmodal`, on
 * which `TransferHost` asks for confirmation; a refused one goes to `tellRefusal`. Payee and
 * scanned amount are taken from the store once, at the first render, while `showmodal` is followed
 * as it changes.
 */
import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {deferred} from '@/platform/deferred';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormPage} from '@/shared/payment/FormPage';
import type {Movement} from '@/shared/payment/movement';
import {tellRefusal} from '@/shared/payment/tryAgain';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {formatNoComma} from '@/util/formatter';
import {compareAmounts, showAmount} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';
import {TransferHost} from './TransferHost';

interface Entry {
  payee_wallet: string;
  /** With two decimals. */
  amount: string;
  note: string;
}

interface ScannedPaymentProps {
  movement: Movement;
  payeeField: 'mobile_number_or_wallet_number' | 'prompt_pay_number';
  /** The inquiry about what was entered. */
  request: (entry: Entry) => Action;
  /** The amount is the code's: nobody can change it. */
  isFixed?: boolean;
  /** Stands over the balance. */
  caption?: string;
}

/** The page on which the payee of a scanned code is paid. */
export function ScannedPayment({movement, payeeField, request, isFixed = false, caption}: ScannedPaymentProps) {
  const dispatch = useDispatch();
  const {showmodal, ...transfer} = useSelector((state: RootState) => state.transfer);
  // What other transfers leave in the store is not what was scanned.
  const [{payee_wallet, amount: scanned}] = useState(transfer);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);
  // Without a scanned amount above zero the field starts empty, so that the user doesn't have to
  // delete a zero first.
  const hasAmount = compareAmounts(scanned, 0) === 1;

  const pay = () => {
    // While the confirmation is up, another press must not start a second inquiry.
    if (showmodal) return;
    // A fixed amount is sent as it was scanned and not read back from the field, so the formatting
    // for display can't reach the request.
    const sum = isFixed ? scanned : formatNoComma(amount.current?.cleanValue());
    const entry = {payee_wallet, amount: sum, note: note.current?.value() ?? ''};
    ask(request(entry), () => dispatch(TransferActions.showmodalTransfer(true)), tellRefusal);
  };

  useEffect(() => {
    // The field takes the focus only when there is an amount to type. What `afterAnimations`
    // returns serves as the effect's cleanup.
    if (!hasAmount && !isFixed) return deferred.afterAnimations(() => amount.current?.focus());
  }, [hasAmount, isFixed]);

  return (
    <TransferHost movement={movement} caption={caption}>
      <FormPage button={translate(LocaleKeys.containers.home.wallet.transfer.button)} onSubmit={pay}>
        <ValidatorTextInputLayout type={payeeField} value={payee_wallet.trim()} editable={false} />
        <AmountAndNote
          amount={amount}
          note={note}
          value={hasAmount ? showAmount(scanned) : ''}
          floatLabel={hasAmount}
          editable={!isFixed}
        />
      </FormPage>
    </TransferHost>
  );
}
