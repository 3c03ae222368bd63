/*
 * Shows a form with the payee fixed, an amount and a note, and turns a press of its button into an
 * inquiry. Payee and asked amount are those in the store at the first render, since useState
 * ignores what the selector gives later. Sum and note are read from the fields through refs at the
 * press, stored, then sent. The inquiry's success sets confirming, which hands over to FormHost
 * with the merchant movement.
 */
import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormHost} from '@/shared/payment/FormHost';
import {FormPage} from '@/shared/payment/FormPage';
import {PayToMerchantActions} from '@/state/payToMerchant';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {formatNoComma} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';
import {merchantPayment} from './merchantPayment';

/** Asks how much a merchant is to get. */
export function PayToMerchantBillPayment() {
  const dispatch = useDispatch();
  const walletId = useSelector(getWalletId);
  // The inquiry's answer takes their place in the store.
  const [{payee_wallet, amount: asked}] = useState(useSelector((state: RootState) => state.payToMerchant));
  const [confirming, setConfirming] = useState(false);
  const {ask} = useRequest(PayToMerchantActions.paymentClearSuccess);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  const pay = () => {
    // While the confirmation is up, another press must not start a second inquiry.
    if (confirming) return;
    const sum = formatNoComma(amount.current?.cleanValue());
    const text = note.current?.cleanValue() ?? '';
    // The slice gets the same sum and text as the request below, so the two cannot differ.
    dispatch(PayToMerchantActions.payToMerchantStoreInfo(sum, text));
    ask(PayToMerchantActions.paymentRequest('', walletId, '', payee_wallet, sum, '', '', text), () =>
      setConfirming(true),
    );
  };

  return (
    <FormHost
      movement={merchantPayment}
      confirming={confirming}
      onClose={() => setConfirming(false)}
      caption={'จ่ายเงิน\nเงินในกระเป๋า'}
    >
      <FormPage button={translate(LocaleKeys.containers.home.wallet.transfer.button)} onSubmit={pay}>
        <ValidatorTextInputLayout
          type="mobile_number_or_wallet_number"
          value={payee_wallet.trim()}
          floatLabel={false}
          editable={false}
        />
        <AmountAndNote amount={amount} note={note} formatValue={asked.trim()} />
      </FormPage>
    </FormHost>
  );
}
