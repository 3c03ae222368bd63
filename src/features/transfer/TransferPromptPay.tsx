/*
 * Collects a number, an amount and a note for a PromptPay transfer, with tiles that say which kind
 * of number it is. `transfer` sends an inquiry, then puts the payee's name from the store through
 * the sanctions check, and only after that raises `transfer.showmodal`. Kind and starting number
 * sit in one reducer, and each change to it remounts the number field. Picked favourites and
 * orders to empty the form arrive through the store, where effects here pick them up.
 */
import {useEffect, useReducer, useRef} from 'react';
import {Image, StyleSheet} from 'react-native';
import {useDispatch, useSelector, useStore} from 'react-redux';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {BankGradient} from '@/components/BankGradient';
import {Choice, Choices} from '@/components/Choices';
import {labelOf, type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {AmountAndNote} from '@/shared/payment/AmountAndNote';
import {FormPage} from '@/shared/payment/FormPage';
import {readAmount} from '@/shared/payment/readAmount';
import {tellRefusal} from '@/shared/payment/tryAgain';
import {FavoriteActions} from '@/state/favorite';
import {getWalletId} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {Metrics, s} from '@/theme/styles';
import {CurrencyType} from '@/util/constants';
import {useRequest} from '@/workflow/useRequest';
import {useSanctions} from './useSanctions';

/**
 * `field` is the type of the input and `payee_type` is what the request carries. `as const` keeps
 * both as literal types.
 */
const mobile = {
  payee_type: 'MSISDN',
  field: 'mobile_number',
  // Room for a digit too many, which empties the field.
  maxLength: 13,
  icon: pictures.phoneGrey,
  chosenIcon: pictures.phoneW,
} as const;
const identity = {
  payee_type: 'NATID',
  field: 'citizen_id_or_tax_identification_number',
  maxLength: 17,
  icon: pictures.cardGrey,
  chosenIcon: pictures.cardW,
} as const;
/** What a payee can be known by. */
const kinds = [mobile, identity];
/**
 * Kinds are compared with `===`, so a value has to be one of these two objects and not a copy.
 */
type Kind = (typeof kinds)[number];

/**
 * A restart keeps the kind unless a new one is given, but empties the number unless one is given.
 * After an identity number, `startWith({})` leaves the kind at `identity`, the number empty and
 * `times` one higher.
 */
interface Payee {
  kind: Kind;
  /**
   * What the field starts with. What the user types afterwards is read through the ref and doesn't
   * come back here.
   */
  number: string;
  /**
   * Serves as the React key of the field: a new count drops the old field together with its text
   * and error.
   */
  times: number;
}

const IDENTITY_DIGITS = 13;
/**
 * Only digits count. `1-2345-67890-12-3` has 13 and is an identity number; `081-234-5678` has 10
 * and is taken as a mobile number, as is every other length.
 */
const kindOf = (number: string) => (number.replace(/\D/g, '').length === IDENTITY_DIGITS ? identity : mobile);

function KindTile({kind, isChosen, onPress}: {kind: Kind; isChosen: boolean; onPress: () => void}) {
  // Sizes follow the screen: at 400 by 900 the tile is 80 by 100 and its picture 40 by 60.
  const {width, height} = Metrics.screen;
  return (
    <Choice
      isChosen={isChosen}
      aria-label={labelOf(kind.field)}
      onPress={onPress}
      style={[styles.tile, {width: width / 5, height: height / 9}]}
    >
      {isChosen && <BankGradient style={StyleSheet.absoluteFill} />}
      <Image
        source={isChosen ? kind.chosenIcon : kind.icon}
        style={[s.rm_contain, {width: width / 10, height: height / 15}]}
      />
    </Choice>
  );
}

/** Sends money through PromptPay to a mobile or identity number. */
export function TransferPromptPay() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const walletId = useSelector(getWalletId);
  const {showmodal, clearPromptPay} = useSelector((state: RootState) => state.transfer);
  const {success: picked, numberInfoPP} = useSelector((state: RootState) => state.favorite);
  const {ask} = useRequest(TransferActions.transferClearSuccess);
  const checkName = useSanctions(ask, tellRefusal);
  // Each time, the field of the payee is made anew with this number in it.
  const [payee, startWith] = useReducer(
    (last: Payee, next: Partial<Payee>): Payee => ({...last, number: '', ...next, times: last.times + 1}),
    {kind: mobile, number: '', times: 0},
  );
  const number = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);
  const note = useRef<ValidatorField>(null);

  // Leaves the number field alone, since both callers renew it through `startWith`.
  const empty = () => {
    for (const field of [amount, note]) {
      field.current?._onSetText('');
      field.current?.hideError();
    }
    dispatch(FavoriteActions.favoriteClearNumber());
  };
  const choose = (kind: Kind) => {
    // A tap on the tile that is already chosen must not wipe what was entered.
    if (kind === payee.kind) return;
    startWith({kind});
    empty();
  };
  const pickFavorite = () => {
    router.open(SceneKeys.favorite.transferPromptpay, {type: 'push-or-pop'});
    dispatch(FavoriteActions.favoriteClearNumber());
  };
  const transfer = () => {
    const payee_wallet = number.current?.cleanValue();
    if (!payee_wallet) return number.current?.focus();
    // A number that is too long stops here without a message from this form.
    if (showmodal || number.current?.isTooLong()) return;
    const sum = readAmount(amount.current);
    if (sum === undefined) return;
    dispatch(TransferActions.transferPromptPaySetSenderType('E'));
    const request = TransferActions.transferInfoPromptpay(
      walletId,
      payee_wallet,
      sum,
      note.current?.value(),
      CurrencyType.thb,
      TransactionSubTypeId.CASH_OUT_PROMPTPAY,
      payee.kind.payee_type,
      '99',
    );
    const confirm = () => dispatch(TransferActions.showmodalTransfer(true));
    // The name is read from the store when the answer is in. A value selected during render would
    // date from before the inquiry, because this callback belongs to that earlier render.
    ask(request, () => checkName(store.getState().transfer.payee_name, confirm), tellRefusal);
  };

  useEffect(() => {
    if (!picked) return;
    // The number is copied into the form's own state before the favourite is cleared, so the field
    // keeps it when the store no longer does. Its kind comes from its digits, whichever tile was
    // chosen.
    if (numberInfoPP) startWith({kind: kindOf(numberInfoPP), number: numberInfoPP});
    dispatch(FavoriteActions.favoriteClearSuccess());
    dispatch(FavoriteActions.favoriteClearNumber());
  }, [dispatch, picked, numberInfoPP]);
  useEffect(() => {
    // There is no dependency list, so this runs after every render and the flag alone holds it
    // back. It has to be lowered below, as `startWith` causes a render that would otherwise start
    // the form anew without end.
    if (!clearPromptPay) return;
    startWith({});
    empty();
    dispatch(TransferActions.transferPromptPayClear(false));
  });

  return (
    <FormPage button={translate(LocaleKeys.containers.home.wallet.transfer.button)} onSubmit={transfer}>
      <Choices role="radiogroup" style={[s.flx_row, s.jcc, s.pv2, {gap: 16}]}>
        {kinds.map(kind => (
          <KindTile key={kind.field} kind={kind} isChosen={kind === payee.kind} onPress={() => choose(kind)} />
        ))}
      </Choices>
      <ValidatorTextInputLayout
        key={payee.times}
        ref={number}
        type={payee.kind.field}
        formatValue={payee.number}
        floatLabel={false}
        maxLength={payee.kind.maxLength}
        rightImage={pictures.tranFav}
        clearnumber={pickFavorite}
      />
      <AmountAndNote amount={amount} note={note} />
    </FormPage>
  );
}

/**
 * `overflow` cuts the gradient, which fills the whole tile, to the rounded corners.
 */
const styles = StyleSheet.create({
  tile: {alignItems: 'center', borderRadius: 12, borderWidth: 1, borderColor: '#ACACAC', overflow: 'hidden'},
});
