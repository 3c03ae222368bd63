/*
 * Collects the addresses of home and work, the purpose, the source of income and the bank, and
 * sends them as one step of the registration. The text fields keep their own text and are read
 * through handles; the areas and lists live in this component's state, and the bank comes from the
 * register state. Submitting reads the form, stores the answers, then sends a request that takes
 * none of them along, and the next scene opens through its callback.
 */
import {useRef, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {ChoiceLine} from '@/components/ChoiceLine';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {alert} from '@/platform/alert';
import {keyboard} from '@/platform/keyboard';
import {RegisterActions} from '@/state/register';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {tellInTitle, useRequest} from '@/workflow/useRequest';
import {homeLists, useArea, workplaceLists} from './useArea';
import {WheelChoice} from './WheelChoice';

const texts = LocaleKeys.containers.register.address;
const {label, error} = texts;

/** The server keeps the Thai texts, whatever the language. The first row of each list stands for no choice. */
const objectives = [
  'กรุณาเลือกวัตถุประสงค์ในการสมัคร',
  'เพื่อทำธุรกรรมของสินเชื่อ Bravik',
  'เพื่อรับชำระค่าสินค้าหรือบริการหรือค่าสาธารณูปโภค',
  'เพื่อใช้จ่ายในชีวิตประจำวัน',
  'เพื่อประกอบธุรกิจ',
  'เพื่อการลงทุน',
  'เพื่อการออมเงิน',
];
/**
 * The position of a row is what the state holds, and its text is what is sent.
 */
const sourcesOfIncome = ['กรุณาเลือกแหล่งที่มาของรายได้', 'เงินออม', 'ธุรกิจส่วนตัว', 'เงินเดือน', 'มรดก', 'อื่นๆ ระบุ...'];
/**
 * Counts from 0 and must point at the last row of `sourcesOfIncome`, which asks for a text of its
 * own. Adding or moving rows there means changing this too.
 */
const OTHER_SOURCE = 5;

/**
 * Each name serves both as the key of a handle and as the `type` of its input.
 */
type FieldName = 'homeNo' | 'alley' | 'road' | 'zipCode' | 'workName' | 'workNo' | 'source_of_income';

const Heading = ({text}: {text: LocaleKey}) => (
  <Text role="heading" aria-level={2} style={[s.f4, s.fw6, s.mt3]}>
    {translate(text)}
  </Text>
);

/** Asks where the customer lives and works, and what the account is for. */
export function RegisterAddress() {
  const dispatch = useDispatch();
  // The bank is chosen on another page; following the state here brings it into the line on
  // return. An empty `bankCode` means no choice yet.
  const {bankCode, bankNameTH, bankNameEN} = useSelector((state: RootState) => state.register);
  const {isSending, ask} = useRequest();
  // An entry is null or absent while its field is not on the page, as with `source_of_income`
  // until the other source is chosen.
  const fields = useRef<Partial<Record<FieldName, ValidatorField | null>>>({});
  const home = useArea(homeLists);
  const workplace = useArea(workplaceLists);
  // Row 0 is the prompt, so 0 counts as unanswered for both lists.
  const [objective, setObjective] = useState(0);
  const [source, setSource] = useState(0);

  const entered = (name: FieldName) => fields.current[name]?.cleanValue() ?? '';
  // A field that is not on the page hinders nothing: it counts as valid, and `entered` gives ''
  // for it.
  const isValid = (name: FieldName) => fields.current[name]?.validate() ?? true;
  // Returns undefined so that `readForm` can refuse and stop in one statement.
  const refuse = (name: FieldName, reason: LocaleKey) => {
    fields.current[name]?.showError(translate(reason));
    fields.current[name]?.focus();
    return undefined;
  };
  /** Gives the names of a whole area; else tells what is missing. */
  const chosenArea = ({province, district, subDistrict}: typeof home) => {
    if (province && district && subDistrict) return {province, district, subDistrict};
    // Names the first gap from the top down. With a province but no district it asks for the
    // district; without a province it stays undefined, and the alert asks for the province.
    const missing = province ? (district ? error.please_select_sub_district : error.please_select_district) : undefined;
    alert.show(translate(missing ?? error.please_select_province));
    return undefined;
  };
  /** Both show what is wrong with them, and the first one that is wrong gets the focus. */
  const isWorkplaceNamed = () => {
    // Checked before the name and kept in a constant: inside the `&&` it would be skipped whenever
    // the name is wrong. The name, which stands above it, is checked last and so has the final say
    // on the focus.
    const isAddressValid = isValid('workNo');
    return isValid('workName') && isAddressValid;
  };

  /** Gives all answers; else tells what hinders the first one that is wrong. */
  const readForm = () => {
    // The checks run one after another and stop at the first failure, so the user gets one
    // hindrance at a time. With a wrong house number the postal code is not even looked at.
    if (!isValid('homeNo') || !isValid('zipCode')) return undefined;
    const homeArea = chosenArea(home);
    if (!homeArea || !isWorkplaceNamed()) return undefined;
    const workArea = chosenArea(workplace);
    if (!workArea) return undefined;
    // Gives the first missing answer in the order of the page, or false when the purpose, source
    // and bank are all there.
    const missing =
      (objective === 0 && error.please_select_purpose) ||
      (source === 0 && error.please_select_source_of_income) ||
      (bankCode === '' && error.please_select_bank_other);
    if (missing) return alert.show(translate(missing));
    // Exactly five digits pass: 10110 does, 1011 and 101100 do not. This comes after the alerts,
    // so an unanswered list is told first.
    if (!/^\d{5}$/.test(entered('zipCode'))) return refuse('zipCode', error.zipcode_incorrect);
    // Only the last row needs a text; with another source this field is not shown.
    if (source === OTHER_SOURCE && entered('source_of_income') === '')
      return refuse('source_of_income', error.source_of_income_incorrect);
    const {province, district, subDistrict} = workArea;
    // The parts of the workplace are sent singly and also joined with spaces in `businessAddress`:
    // number, name, subdistrict, district, province. The lists give their Thai text here, except
    // that the other source is replaced by what the user typed.
    return {
      address: {
        addressDetail: entered('homeNo'),
        alley: entered('alley'),
        street: entered('road'),
        subdistrict: homeArea.subDistrict,
        district: homeArea.district,
        province: homeArea.province,
        postal_code: entered('zipCode'),
        businessAddress: [entered('workNo'), entered('workName'), subDistrict, district, province].join(' '),
        workplace: entered('workName'),
        workplaceAddress: entered('workNo'),
        workplaceProvince: province,
        workplaceSubDistrict: subDistrict,
        workplaceDistrict: district,
      },
      objective: objectives[objective],
      sourceOfIncome: source === OTHER_SOURCE ? entered('source_of_income') : sourcesOfIncome[source],
      bankCode,
    };
  };

  const submit = () => {
    keyboard.dismiss();
    const answers = readForm();
    // The form is read before the sending check, so mistakes still show while a request is under
    // way, but a second press neither stores nor sends.
    if (!answers || isSending()) return;
    // Must come before `ask`: the action created by `registerAddress()` carries no answers, so
    // they have to be in the register state by then.
    dispatch(RegisterActions.registerAddressStore.from(answers));
    dispatch(RegisterActions.registerIsNotSkip(false));
    const goOn = () => router.open(SceneKeys.register.registerTermConditionApplication);
    ask(RegisterActions.registerAddress(), goOn, tellInTitle);
  };

  // Builds the props shared by the text fields. `next` is looked up when it is needed, not during
  // the render, when the following field may not have given its handle yet. A field without `next`
  // gets no `getNextInput` at all.
  const field = (name: FieldName, next?: FieldName) => ({
    type: name,
    floatLabel: false,
    // React passes null when the field leaves the page, which clears the old handle.
    ref: (handle: ValidatorField | null) => {
      fields.current[name] = handle;
    },
    ...(next && {getNextInput: () => fields.current[next]}),
  });
  // Any language but Thai shows the English name; what is sent is the code.
  const bankName = getCurrentLocale() === 'TH' ? bankNameTH : bankNameEN;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(texts.title)} />
      <KeyboardAwareScrollView contentContainerStyle={[s.ph3, s.pb3]}>
        <Heading text={label.address_now} />
        <ValidatorTextInputLayout {...field('homeNo', 'alley')} />
        <ValidatorTextInputLayout {...field('alley', 'road')} />
        <ValidatorTextInputLayout {...field('road')} />
        {home.choices}
        <ValidatorTextInputLayout {...field('zipCode')} />

        <Heading text={label.address_job} />
        <ValidatorTextInputLayout {...field('workName', 'workNo')} />
        <ValidatorTextInputLayout {...field('workNo')} />
        {workplace.choices}

        <Heading text={label.other_info} />
        <WheelChoice
          label={translate(label.purpose)}
          prompt={translate(error.please_select_purpose)}
          rows={objectives}
          chosen={objective}
          onChoose={setObjective}
        />
        <WheelChoice
          label={translate(label.source_of_income)}
          prompt={translate(error.please_select_source_of_income)}
          rows={sourcesOfIncome}
          chosen={source}
          onChoose={setSource}
        />
        {source === OTHER_SOURCE && <ValidatorTextInputLayout {...field('source_of_income')} />}
        <ChoiceLine
          label={translate(label.bank_other)}
          text={bankCode === '' ? translate(error.please_select_bank_other) : bankName}
          isChosen={bankCode !== ''}
          onPress={() => router.open(SceneKeys.register.registerSelectBank)}
        />
      </KeyboardAwareScrollView>
      <BottomGradientButton
        style={s.ma3}
        text={translate(LocaleKeys.containers.register.info.button.bottom)}
        onPress={submit}
      />
    </View>
  );
}
