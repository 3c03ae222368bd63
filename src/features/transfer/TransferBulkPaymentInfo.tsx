/*
 * Collects a bank, an account number, an amount, the holder's name and a note, and turns them into
 * a transfer request. The bank is picked on another page and arrives through the store, while the
 * other entries live in the fields and are read through refs on submit. `transfer` checks the
 * required ones from top to bottom and stops at the first that fails. Then it runs the name check,
 * whose callback sends the request, and an accepted request raises `transfer.showmodal`.
 */
import {useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {BankName} from '@/components/BankName';
import {Button} from '@/components/Button';
import {CheckLine} from '@/components/CheckLine';
import {Icon} from '@/components/Icon';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {keyboard} from '@/platform/keyboard';
import {ownName} from '@/shared/account/ownName';
import {FormPage} from '@/shared/payment/FormPage';
import {readAmount} from '@/shared/payment/readAmount';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {displayText} from '@/util/displayText';
import {useRequest} from '@/workflow/useRequest';
import {useSanctions} from './useSanctions';

const texts = LocaleKeys.containers.home.wallet;

/** Sends money to an account at a bank. */
export function TransferBulkPaymentInfo() {
  const dispatch = useDispatch();
  const walletId = useSelector(getWalletId);
  const {showmodal, bulkBankNameTH, bulkBankNameEN, bulkBankCode, bulkBankURL} = useSelector(
    (state: RootState) => state.transfer,
  );
  const myName = useSelector(ownName);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  // The name check works through the same `ask` as the transfer itself, so both steps share one
  // request hook.
  const checkName = useSanctions(ask);
  const [isMine, setMine] = useState(false);
  const account = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const name = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);
  // The fields are mounted only while this holds, so their refs are null until a bank is chosen.
  const hasBank = bulkBankCode !== '';

  // The fields keep their own text, so it has to be set through the ref. An error about the old
  // text goes with it.
  const show = (field: ValidatorField | null, text = '') => {
    field?._onSetText(text);
    field?.hideError();
  };
  // An account number belongs to one bank, so the entries are dropped before the list opens, even
  // if the user then picks the same bank again.
  const chooseBank = () => {
    for (const field of [account, amount, name, note]) show(field.current);
    // The name was just emptied, and a tick left on would keep that field locked with nothing in
    // it.
    setMine(false);
    keyboard.dismiss();
    router.open(SceneKeys.transfer.transferBulkPaymentSelectBank, {type: 'push-or-pop'});
  };
  const claim = () => {
    // `isMine` keeps its old value until the next render: going from false to true fills in the
    // user's own name, and going back empties the field for typing.
    setMine(!isMine);
    show(name.current, isMine ? '' : myName);
  };
  const refuse = (field: ValidatorField | null, error: Parameters<typeof translate>[0]) => {
    field?.showError(translate(error));
    field?.focus();
  };
  const transfer = () => {
    if (!hasBank) return AlertUtils.alertWithoutCancel(translate(texts.transfer_bulk_payment.error.select_bank));
    const payee_wallet = account.current?.cleanValue();
    if (!payee_wallet) return refuse(account.current, LocaleKeys.input.bank_account_no.error.empty);
    // An account number that is too long stops here without a message from this form. `hideError`
    // comes later, so an error that the field already shows stays.
    if (account.current?.isTooLong()) return;
    account.current?.hideError();
    const sum = readAmount(amount.current);
    // Only `undefined` stops the transfer; any other result of `readAmount` goes into the request
    // as it is.
    if (sum === undefined) return;
    const holder = name.current?.value() ?? '';
    // `displayText` serves only to tell whether there is a name. The name is checked and sent as
    // the field gives it.
    if (!displayText(holder)) return refuse(name.current, LocaleKeys.input.bank_account_name.error.empty);
    name.current?.hideError();
    if (showmodal) return;
    // Account, sum and holder were read before the check, so the request carries the name that was
    // checked even if the field changes meanwhile. The note is read only when the check lets the
    // request go.
    checkName(holder, () =>
      ask(
        TransferActions.transferBulkPaymentRequest(
          walletId,
          bulkBankCode,
          payee_wallet,
          holder,
          sum,
          note.current?.value(),
        ),
        () => dispatch(TransferActions.showmodalTransfer(true)),
      ),
    );
  };

  // With the user's own name ticked, the name field is locked, so the step to the next input goes
  // from the amount straight to the note.
  return (
    <FormPage button={translate(texts.transfer.button)} onSubmit={transfer}>
      <Text style={[s.f6, s.black_60, s.mt2, s.mb1]}>{translate(texts.transfer_bulk_payment.lable.select_bank)}</Text>
      <Button
        onPress={chooseBank}
        style={[s.flx_row, s.aic, s.bg_gray, s.ph3, s.pv2, s.mb2, {borderRadius: 12, minHeight: 56}]}
      >
        {hasBank ? (
          <BankName bank={{bankNameTH: bulkBankNameTH, bankNameEN: bulkBankNameEN, url: bulkBankURL}} />
        ) : (
          <Text style={[s.f4, s.flx_i]}>{translate(texts.transfer_bulk_payment.lable.select)}</Text>
        )}
        <Icon name="angle-right" style={[s.f3, s.accent]} />
      </Button>
      {hasBank && (
        <>
          <ValidatorTextInputLayout
            ref={account}
            type="bank_account_no"
            floatLabel={false}
            autoFocus
            getNextInput={() => amount.current}
          />
          <ValidatorTextInputLayout
            ref={amount}
            type="amount"
            floatLabel={false}
            placeholder="0.00"
            getNextInput={() => (isMine ? note.current : name.current)}
          />
          <ValidatorTextInputLayout
            ref={name}
            type="bank_account_name"
            floatLabel={isMine}
            editable={!isMine}
            getNextInput={() => note.current}
          />
          <CheckLine text={translate(texts.transfer.myself_name)} isChecked={isMine} onPress={claim} />
          <ValidatorTextInputLayout ref={note} type="notes" floatLabel={false} />
        </>
      )}
    </FormPage>
  );
}
