/*
 * Sends an inquiry about a wallet transfer with whatever the fields hold; an accepted one raises
 * `transfer.showmodal`. A refusal passes through `tell`, which swaps known codes and messages for
 * fixed Thai texts. A favourite number in the store is handed to the payee field and cleared when
 * the form goes away.
 */
import {useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {ValidatorField} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormPage} from '@/shared/payment/FormPage';
import {FavoriteActions} from '@/state/favorite';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {CurrencyType} from '@/util/constants';
import {formatNoComma} from '@/util/formatter';
import {alertRefusal} from '@/workflow/alertRefusal';
import type {Failure} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';
import {WalletPayee} from './WalletPayee';

const noWallet = 'หมายเลขว็อลเล็ทหรือเบอร์มือถือไม่ถูกต้อง';
/** What is told, in every language, in place of the server's message; by its code, or by the message where it has none. */
const refusals = new Map([
  ['155', 'กรุณากรอกหมายเลขว็อลเล็ทหรือเบอร์มือถือและระบุจำนวนเงิน'],
  ['1041', noWallet],
  ['ไม่พบWallet', noWallet],
  ['X27', 'จำนวนเงินไม่ถูกต้อง'],
  ['1021', 'ยอดเงินของคุณไม่พอทำรายการ'],
]);
/**
 * The code is looked up first, then the message, and failing both the message is shown as it came.
 * So code `1021` gives the text about the balance whatever the server wrote, while the message
 * `ไม่พบWallet` without a code gives `noWallet`. The code itself is passed on unchanged.
 */
const tell = ({message, code = ''}: Failure) =>
  alertRefusal({message: refusals.get(code) ?? refusals.get(message) ?? message, code});

/** The older form of a transfer to another wallet: it leaves all checks to the server. */
export function TransferOtherWallet() {
  const dispatch = useDispatch();
  const walletId = useSelector(getWalletId);
  const favorite = useSelector((state: RootState) => state.favorite.numberInfo);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  const payee = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  useEffect(
    () => () => {
      // This is the cleanup, so it runs when the form is unmounted. A number left in the store
      // would turn up in the next form that reads it.
      dispatch(FavoriteActions.favoriteClearNumber());
    },
    [dispatch],
  );

  // Unlike `TransferEwallet`, this passes no transaction subtype, and it takes the amount through
  // `formatNoComma` instead of `readAmount`, so no amount is turned away here.
  const transfer = () =>
    ask(
      TransferActions.transferTestInfo(
        walletId,
        payee.current?.cleanValue(),
        formatNoComma(amount.current?.value()),
        note.current?.value(),
        CurrencyType.thb,
      ),
      () => dispatch(TransferActions.showmodalTransfer(true)),
      tell,
    );

  return (
    <FormPage button={translate(LocaleKeys.containers.home.wallet.transfer.button)} onSubmit={transfer}>
      <WalletPayee payee={payee} amount={amount} formatValue={favorite} />
      <AmountAndNote amount={amount} note={note} />
    </FormPage>
  );
}
