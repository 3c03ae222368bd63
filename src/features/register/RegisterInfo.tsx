/*
 * Shows the personal data form, filled with what the register state knew when the page was first
 * rendered, and sends it on. The text inputs keep their own values and are reached through handles
 * in `fields`, while birthday, gender and occupation live in React state. `submit` checks step by
 * step: the validators of the inputs, then the letters, then occupation and gender. Only after
 * that are the values stored and the profile request asked, whose success opens the address page.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useStore} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {keyboard} from '@/platform/keyboard';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {DatetimeFormats} from '@/util/constants';
import {getCurrentDatetime} from '@/util/dates';
import {tellInTitle, useRequest} from '@/workflow/useRequest';
import {alphabets} from './alphabets';
import {BirthdayChoice} from './BirthdayChoice';
import {birthdaysOn, toIso} from './birthday';
import {type Gender, GenderChoice} from './GenderChoice';
import {WheelChoice} from './WheelChoice';

const texts = LocaleKeys.containers.register.info;
const {input} = LocaleKeys;

/** What a field says when its letters are not those that it takes, in the order of telling: the last one is shown. */
const formatErrors = [
  ['first_name', input.first_name.error.format],
  ['last_name', input.last_name.error.format],
  ['email', input.email.error.regex],
  ['first_nameEN', input.first_nameEN.error.format],
  ['last_nameEN', input.last_nameEN.error.format],
] as const;

/**
 * The order of validation, which differs from the screen at its end: the email is checked before
 * the mobile number, though it stands below it.
 */
const order = [
  'citizen_id',
  'first_name',
  'last_name',
  'first_nameEN',
  'last_nameEN',
  'email',
  'mobile_number',
] as const;
type FieldName = (typeof order)[number];

/** Asks who the customer is. */
export function RegisterInfo() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  // Read once and without a subscription, so the values dispatched by `submit` don't change the
  // inputs' starting values while the page stands.
  const [known] = useState(() => store.getState().register);
  const {isSending, ask} = useRequest();
  const fields = useRef<Partial<Record<FieldName, ValidatorField | null>>>({});
  // The range of days is worked out once per visit and doesn't move if midnight passes. The
  // birthday starts at `last`, so it has a value from the beginning and `submit` needs no check
  // for a missing one.
  const [birthdays] = useState(() => birthdaysOn(getCurrentDatetime(DatetimeFormats.format.dates)));
  const [birthday, setBirthday] = useState(birthdays.last);
  const [gender, setGender] = useState<Gender>();
  const [occupation, setOccupation] = useState(0);

  const entered = (name: FieldName) => fields.current[name]?.cleanValue() ?? '';
  // Tests the content of the inputs against `alphabets`. All old messages are hidden before the
  // new ones are shown, so a field corrected since the last try doesn't keep its error.
  const checkLetters = () => {
    const wrong = formatErrors.filter(([name]) => !alphabets[name](entered(name)));
    if (wrong.length === 0) return true;
    for (const [name] of formatErrors) fields.current[name]?.hideError();
    // Each wrong field takes the focus in turn, so the last one keeps it: with `first_name` and
    // `email` wrong, the cursor ends in `email`.
    for (const [name, error] of wrong) {
      fields.current[name]?.showError(translate(error));
      fields.current[name]?.focus();
    }
    return false;
  };

  const submit = () => {
    keyboard.dismiss();
    // `every` stops at the first field that fails, so the fields after it aren't validated in this
    // try. An input without a handle gives undefined and counts as failed. The letters are checked
    // only when all validators have passed.
    if (!order.every(name => fields.current[name]?.validate()) || !checkLetters()) return;
    // Row 0 of the wheel is the prompt, so the rows are one ahead of the list: row 3 is
    // `occupation[2]`. Row 0 looks at index -1, finds nothing and ends in the alert below.
    const {occupationId} = known.occupation[occupation - 1] ?? {};
    if (occupationId === undefined) return alert.show(translate(texts.occupation.require));
    if (!gender) return alert.show(translate(texts.input.require_gender));
    // Stands before the dispatch, so a second press during a request neither rewrites the stored
    // data nor asks again.
    if (isSending()) return;
    dispatch(
      RegisterActions.registerStoreInfo(
        entered('citizen_id'),
        entered('first_name'),
        entered('last_name'),
        entered('first_nameEN'),
        entered('last_nameEN'),
        entered('email'),
        toIso(birthday),
        gender,
        undefined,
        'ไทย',
        occupationId,
      ),
    );
    // The request is given no data here, so the form has to be in the store before this line.
    ask(RegisterActions.registerProfile(), () => router.open(SceneKeys.register.registerAddress), tellInTitle);
  };

  const prompt = translate(texts.occupation.require);
  const occupations = known.occupation.map(({occupationName}) => occupationName);
  const field = (name: FieldName, next?: FieldName) => ({
    type: name,
    showMark: true,
    // React calls this with null when the input goes away, and also between renders because the
    // function is new each time. The next input is looked up when it is wanted, since it may not
    // be mounted yet while this one renders.
    ref: (handle: ValidatorField | null) => {
      fields.current[name] = handle;
    },
    ...(next && {getNextInput: () => fields.current[next]}),
  });
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(texts.title)} />
      <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
        <Text role="heading" aria-level={2} style={[s.f4, s.tc]}>
          {translate(texts.headerInfo)}
        </Text>
        <ValidatorTextInputLayout {...field('citizen_id', 'first_name')} formatValue={known.citizenId} autoFocus />
        <ValidatorTextInputLayout {...field('first_name', 'last_name')} value={known.firstName?.trim()} />
        <ValidatorTextInputLayout {...field('last_name', 'first_nameEN')} value={known.lastName?.trim()} />
        <ValidatorTextInputLayout {...field('first_nameEN', 'last_nameEN')} value={known.firstNameEN?.trim()} />
        <ValidatorTextInputLayout {...field('last_nameEN')} value={known.lastNameEN?.trim()} />
        <BirthdayChoice offered={birthdays} birthday={birthday} onChoose={setBirthday} />
        <GenderChoice gender={gender} onChoose={setGender} />
        <ValidatorTextInputLayout {...field('mobile_number')} formatValue={known.mobileNo} editable={false} />
        <ValidatorTextInputLayout {...field('email')} value={known.email?.trim()} />
        <WheelChoice
          label={translate(texts.occupation.header)}
          prompt={prompt}
          rows={occupations.length > 0 ? [prompt, ...occupations] : []}
          chosen={occupation}
          onChoose={setOccupation}
          closesBeside
        />
      </KeyboardAwareScrollView>
      <BottomGradientButton style={s.ma3} text={translate(texts.button.next)} onPress={submit} />
    </View>
  );
}
