/*
 * Reads payee, amount and note through the refs of their fields and sends an inquiry about them;
 * an accepted one raises `transfer.showmodal`. Because the fields keep their own text, the form is
 * emptied from outside through the store: `clearEwallet` is set there, and an effect here empties
 * the fields and sets it back. A timer puts the cursor into the payee field unless the user was
 * quicker.
 */
import {useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormPage} from '@/shared/payment/FormPage';
import {readAmount} from '@/shared/payment/readAmount';
import {FavoriteActions} from '@/state/favorite';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {CurrencyType} from '@/util/constants';
import {useRequest} from '@/workflow/useRequest';
import {WalletPayee} from './WalletPayee';

const FOCUS_DELAY = 1000;

/** Sends money to another wallet of the service, named by its number or its owner's phone number. */
export function TransferEwallet() {
  const dispatch = useDispatch();
  const walletId = useSelector(getWalletId);
  const {showmodal, clearEwallet} = useSelector((state: RootState) => state.transfer);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  const payee = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  const transfer = () => {
    const payee_wallet = payee.current?.cleanValue();
    // A missing payee gets the cursor rather than a message.
    if (!payee_wallet) return payee.current?.focus();
    if (showmodal) return;
    const sum = readAmount(amount.current);
    if (sum === undefined) return;
    const request = TransferActions.transferTestInfo(
      walletId,
      payee_wallet,
      sum,
      note.current?.value(),
      CurrencyType.thb,
      TransactionSubTypeId.CASH_OUT_WALLET,
    );
    ask(request, () => dispatch(TransferActions.showmodalTransfer(true)));
  };

  useEffect(() => {
    // The scene is noted at the start, so that a page opened during the delay doesn't lose the
    // focus to a field behind it.
    const scene = router.focused()?.key;
    const timer = setTimeout(() => {
      // Somebody who has already tapped into the amount, say, is left there.
      const isEntering = [payee, amount, note].some(field => field.current?.isFocused());
      if (!isEntering && router.focused()?.key === scene) payee.current?.focus();
    }, FOCUS_DELAY);
    return () => clearTimeout(timer);
  }, []);
  useEffect(() => {
    // The flag has to be lowered at the end. If it stayed true, setting it again would change
    // nothing in the store, and this effect would not run a second time.
    if (!clearEwallet) return;
    for (const field of [payee, amount, note]) {
      field.current?._onSetText('');
      field.current?.hideError();
    }
    dispatch(FavoriteActions.favoriteClearNumber());
    dispatch(TransferActions.transferEwalletClear(false));
  }, [dispatch, clearEwallet]);

  return (
    <FormPage button={translate(LocaleKeys.containers.home.wallet.transfer.button)} onSubmit={transfer}>
      <WalletPayee payee={payee} amount={amount} />
      <AmountAndNote amount={amount} note={note} />
    </FormPage>
  );
}
