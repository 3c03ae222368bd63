/*
 * Shows the form for a bill of the bank and sends its inquiry. A reference is typed, or arrives
 * through the store from a favorite or a scan, and `code` remembers which biller came with it.
 * `submit` checks the input, sees to it that a biller is known and sends the request, whose
 * callback opens the confirmation. Confirming empties the form again. The scanned variant shows
 * its reference read-only and takes no later changes from the store.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {digits} from '@/components/inputKinds';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormHost} from '@/shared/payment/FormHost';
import {FormPage} from '@/shared/payment/FormPage';
import {readAmount} from '@/shared/payment/readAmount';
import {BillpaymentActions} from '@/state/billpayment';
import {FavoriteActions} from '@/state/favorite';
import {getBalance} from '@/state/profile';
import type {RootState} from '@/state/root';
import {AlertUtils} from '@/util/device/alertUtils';
import {check_digit} from '@/util/formatter';
import {addAmounts, compareAmounts} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';
import {bankBill} from './movements';

const BILL_TYPE = 'LOAN_BRAVIK';
/**
 * The field takes no more than this, and typing is checked from this length on: 12 digits show no
 * error yet, the 13th brings the check.
 */
const REFERENCE_DIGITS = 13;

interface BankBillProps {
  /** The reference is the one that was scanned, and can't be typed. */
  isScanned?: boolean;
}

/** Pays a bill of the bank, such as the instalment of a loan. */
export function BankBill({isScanned = false}: BankBillProps) {
  const dispatch = useDispatch();
  // The store itself, for values that are needed at the moment of a press or of an effect and not
  // at the last render.
  const {getState} = useStore<RootState>();
  const {checkScan, ref_no1: scanned, biller_id: scannedBiller} = useSelector((state: RootState) => state.billpayment);
  const favorite = useSelector((state: RootState) => state.favorite.numberInfo);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  /** The biller that a code has named, who is paid only while its own reference is in the field. */
  const code = useRef(isScanned ? {reference: scanned.trim(), biller_id: scannedBiller} : undefined);
  const [confirming, setConfirming] = useState(false);
  const reference = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  const refuseReference = (error: string) => {
    reference.current?.showError(error);
    reference.current?.focus();
  };
  // Shows or clears the error as well as giving the result, and a refusal moves the focus back to
  // the field, so callers have only to stop.
  const checkReference = (text: string, error = translate(LocaleKeys.input.ref_no_1.error.regex)) => {
    const isValid = check_digit(text);
    if (isValid) reference.current?.hideError();
    else refuseReference(error);
    return isValid;
  };
  // Fills the field from code and replaces the remembered biller in the same step, so that the
  // biller of an earlier code can't stay with a new reference.
  const enterReference = (text: string, biller_id = '') => {
    code.current = {reference: text, biller_id};
    reference.current?._onSetText(text);
    if (text) checkReference(text, 'หมายเลข ref 1 ไม่ถูกต้อง');
    else reference.current?.hideError();
  };
  const pickFavorite = () => {
    dispatch(FavoriteActions.favoriteClearNumber());
    router.open(SceneKeys.favorite.billpayment, {type: 'push-or-pop'});
  };

  const findLoanBiller = (then?: () => void, tell?: () => void) =>
    ask(BillpaymentActions.BillpaymentStoreBillerIdRequest(BILL_TYPE), then, tell);
  // Stops at the first thing that is wrong: a missing reference, the amount, the balance, then the
  // check of a typed reference. No request goes out before all of them have passed.
  const submit = () => {
    const ref_no1 = reference.current?.cleanValue();
    if (!ref_no1) return refuseReference(translate(LocaleKeys.input.ref_no.error.empty));
    const sum = amount.current?.validate() && addAmounts(readAmount(amount.current));
    if (!sum) return;
    // Read at the press, so that the balance and the currency are the latest that the store has.
    const state = getState();
    if (compareAmounts(getBalance(state), sum) === -1) {
      return AlertUtils.alertWithoutCancel(translate(LocaleKeys.containers.transfer.error.balance_enough));
    }
    // A scanned reference skips this check. Its field can't be edited, so the user could not mend
    // an error there.
    if (!isScanned && !checkReference(ref_no1)) return;
    // If a code brought reference 123 and the user has since changed it to 124, the two differ and
    // the code's biller is not used.
    const codeBiller = code.current?.reference === reference.current?.value() ? code.current?.biller_id : '';
    // A function and not a value: `findLoanBiller` may fill the store between the press and the
    // inquiry, and a value read here would miss that.
    const loanBiller = () => getState().billpayment.loan_biller_id;
    const inquire = () => {
      const request = BillpaymentActions.BillpaymentRequest(
        BILL_TYPE,
        codeBiller || loanBiller(),
        ref_no1,
        '00',
        sum,
        note.current?.value(),
        state.settings.currency,
      );
      ask(request, () => setConfirming(true));
    };
    // The request made on opening may have failed or still be under way. Then the biller is asked
    // for now, and the inquiry waits for it.
    if (codeBiller || loanBiller()) inquire();
    else findLoanBiller(inquire);
  };
  const confirm = () => {
    setConfirming(false);
    // A scanned reference stays, since the user has no way to type it again. Otherwise this also
    // forgets the biller that came with the old one.
    if (!isScanned) enterReference('');
    for (const field of [amount, note]) {
      field.current?._onSetText('');
      field.current?.hideError();
    }
  };

  const begin = useEffectEvent(() => {
    dispatch(FavoriteActions.favoriteClearNumber());
    // Nobody is told when it fails: the form asks again before it pays.
    if (!isScanned) findLoanBiller(undefined, () => {});
  });
  // Has to stand above the effect that takes a favorite. Effects run in order, and this one clears
  // a leftover number that the first render has already selected.
  useEffect(() => begin(), []);

  const enter = useEffectEvent(enterReference);
  useEffect(() => {
    if (!checkScan || isScanned) return;
    enter(scanned, scannedBiller);
    // Lowering the flag makes the next scan a change again, even when it reads the same bill, so
    // that this effect runs once more.
    dispatch(BillpaymentActions.BillpaymentCheckScan(false));
  }, [dispatch, checkScan, isScanned, scanned, scannedBiller]);
  useEffect(() => {
    // One that was picked for another form is gone by now.
    if (!favorite || !getState().favorite.numberInfo) return;
    enter(digits(favorite));
    // Cleared after use, so that picking the same favorite a second time still counts as a change.
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch, getState, favorite]);

  return (
    <FormHost movement={bankBill} confirming={confirming} onClose={() => setConfirming(false)} onConfirm={confirm}>
      <FormPage button={translate(LocaleKeys.containers.bill_pay.main.button.submit)} onSubmit={submit}>
        {isScanned ? (
          <ValidatorTextInputLayout ref={reference} type="ref_no_1" value={scanned.trim()} editable={false} />
        ) : (
          <ValidatorTextInputLayout
            ref={reference}
            type="ref_no_1"
            floatLabel={false}
            maxLength={REFERENCE_DIGITS}
            rightImage={pictures.tranFav}
            clearnumber={pickFavorite}
            onChangeText={text => text.length >= REFERENCE_DIGITS && checkReference(text)}
            getNextInput={() => amount.current}
          />
        )}
        <AmountAndNote amount={amount} note={note} />
      </FormPage>
    </FormHost>
  );
}

/** The same, for a reference that only a scan can change. */
export const ScannedBankBill = () => <BankBill isScanned />;
