/*
 * Shows the form for a request to pay and leads it through a look-up of the payer to a sheet that
 * asks for confirmation. What is entered belongs to the parent: each edit goes up through
 * `onChange` and comes back as `wish`. Pressing next checks payer and amount, asks for the payer,
 * and then hands a copy of the wish to the sheet. `CreateRequestToPayPage` is the variant that
 * keeps the wish itself.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {CalendarBox} from '@/components/CalendarBox';
import {CheckLine} from '@/components/CheckLine';
import {ChoiceLine} from '@/components/ChoiceLine';
import {FixedLine} from '@/components/FixedLine';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {labelOf, type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {ownName} from '@/shared/account/ownName';
import {FormPage} from '@/shared/payment/FormPage';
import {MovementSheet} from '@/shared/payment/MovementSheet';
import {getWalletId} from '@/state/profile';
import {RequestToPayActions} from '@/state/requestToPay';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatDatefromLanguage, moveDay, today} from '@/util/dates';
import {useRequest} from '@/workflow/useRequest';
import {creation, type Wish} from './movements';
import {readSum} from './readSum';

const texts = LocaleKeys.containers.request_to_pay.create.label;

/** How many days from now a request may be due. */
const FIRST = 1;
const LAST = 30;

/** What a new form holds. */
export const emptyWish = (): Wish => ({
  payer_wallet: '',
  due_date: moveDay(today(), FIRST),
  note: '',
  amount: '',
  editable: false,
});

interface CreateRequestToPayProps {
  /** What has been entered so far. Whoever shows the form keeps it. */
  wish: Wish;
  /**
   * Gets the whole wish, not just the part that changed.
   */
  onChange: (wish: Wish) => void;
}

/** Asks another customer for money. */
export function CreateRequestToPay({wish, onChange}: CreateRequestToPayProps) {
  const name = useSelector(ownName);
  const walletId = useSelector(getWalletId);
  const {ask} = useRequest(RequestToPayActions.requestToPayClearSuccess);
  const [isChoosingDay, setChoosingDay] = useState(false);
  // Worked out once when the form is mounted, so the limits stay the same from render to render.
  // On 10 January they are 11 January and 9 February.
  const [days] = useState(() => ({first: moveDay(today(), FIRST), last: moveDay(today(), LAST)}));
  /** What the sheet shows. */
  const [checked, setChecked] = useState(wish);
  // Separate from `checked`, so that closing the sheet does not touch what it shows.
  const [confirming, setConfirming] = useState(false);
  const payer = useRef<ValidatorField>(null);
  const amount = useRef<ValidatorField>(null);

  // Builds on the `wish` of the current render. Two fields that change together must go into one
  // call, because a second call would start from the same old wish and undo the first.
  const change = (part: Partial<Wish>) => onChange({...wish, ...part});
  const next = () => {
    // An error from an earlier press has to go once the payer is filled in.
    if (wish.payer_wallet) payer.current?.hideError();
    else {
      payer.current?.showError(translate(LocaleKeys.input.payer_wallet.error.empty));
      payer.current?.focus();
    }
    // Read before the return below, so that the amount is checked on the same press even when the
    // payer is missing.
    const sum = readSum(amount.current, wish.amount);
    // `undefined` stands for an amount that cannot be used. Nothing is asked until both fields are
    // in order.
    if (!wish.payer_wallet || sum === undefined) return;
    // The sheet opens from the callback and not right after `ask`, since the payer has to be
    // looked up before there is something to confirm.
    ask(RequestToPayActions.requestToPayGetPayer(wish.payer_wallet), () => {
      // A copy made at this moment, with the sum that was read in place of the typed text. Edits
      // made in the form afterwards do not reach the sheet until next is pressed again.
      setChecked({...wish, amount: sum});
      setConfirming(true);
    });
  };

  return (
    <>
      <FormPage button={translate(LocaleKeys.button.next)} onSubmit={next}>
        <FixedLine label={labelOf('payto')} text={`${name}\n${walletId}`} />
        <ValidatorTextInputLayout
          ref={payer}
          type="payer_wallet"
          value={wish.payer_wallet}
          onChangeText={payer_wallet => change({payer_wallet})}
          showMark
          markText={translate(texts.input_payer)}
          maxLength={15}
          autoFocus
          getNextInput={() => amount.current}
        />
        <ChoiceLine
          label={labelOf('payment_date')}
          text={formatDatefromLanguage(wish.due_date)}
          isChosen
          picture={pictures.calendar}
          onPress={() => setChoosingDay(true)}
        />
        <ValidatorTextInputLayout
          type="notes"
          value={wish.note}
          onChangeText={note => change({note})}
          maxLength={100}
          getNextInput={() => amount.current}
        />
        <ValidatorTextInputLayout
          ref={amount}
          type="amount"
          value={String(wish.amount)}
          onChangeText={sum => change({amount: sum})}
          placeholder="0.00"
        />
        <CheckLine
          text={translate(texts.edit_amount)}
          isChecked={wish.editable}
          onPress={() => change({editable: !wish.editable})}
        />
        <Text style={[s.f6, s.mt1, {color: Colors.muted}]}>{translate(texts.warning)}</Text>
      </FormPage>
      <CalendarBox
        isOpen={isChoosingDay}
        onClose={() => setChoosingDay(false)}
        selected={wish.due_date}
        {...days}
        onSelect={due_date => {
          // Picking a day is final: it goes into the wish and the calendar closes, with no
          // separate step to confirm it.
          change({due_date});
          setChoosingDay(false);
        }}
      />
      <MovementSheet movement={creation} given={checked} confirming={confirming} onClose={() => setConfirming(false)} />
    </>
  );
}

/** The form alone, under the bar of its scene. */
export function CreateRequestToPayPage() {
  // The function itself is passed, not its result, so React calls it for the first render and not
  // on later ones. The wish is local state here and is gone when the page unmounts.
  const [wish, setWish] = useState(emptyWish);
  return (
    <View style={s.flx_i}>
      <GradientNavBar />
      <CreateRequestToPay wish={wish} onChange={setWish} />
    </View>
  );
}
