/*
 * Shows the client's components by themselves, under short names, so that tests can work them
 * without a server. The small components here hold just the state that a control needs from its
 * parent, such as the chosen tab or date. What a control reports goes to tell, together with its
 * values. The controls of the neighbouring modules are merged into the same record at the end.
 */
import {type ComponentType, useRef, useState} from 'react';
import {ScrollView, View} from 'react-native';
import {AmountPad} from '@/components/AmountPad';
import {ArrowButton} from '@/components/ArrowButton';
import {BottomButton} from '@/components/BottomButton';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {BottomGradientButtonWhiteBackground} from '@/components/BottomGradientButtonWhiteBackground';
import {BottonMenu} from '@/components/BottonMenu';
import {ButtonMenu} from '@/components/ButtonMenu';
import {Dropdown} from '@/components/Dropdown';
import {GradientNavBar} from '@/components/GradientNavBar';
import {LoanSelectBankItem} from '@/components/LoanSelectBankItem';
import {PINLayout} from '@/components/PINLayout';
import {QRCodeScanView} from '@/components/QRCodeScanView';
import {SearchBar} from '@/components/SearchBar';
import {SelectHistoryView} from '@/components/SelectHistoryView';
import {TabView} from '@/components/TabView';
import {Text} from '@/components/Text';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {ViewPager} from '@/components/ViewPager';
import {WheelSheet} from '@/components/WheelSheet';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {InputType} from '@/util/constants';
import {listControls} from './lists';
import {pageControls} from './pages';
import {tell} from './told';
import {transferControls} from './transfers';

/**
 * Any PIN is told and then refused. From the second one on the message is the same string, so the
 * layout gets no changed prop and has to deal with the new entry by itself.
 */
function Pin() {
  const [message, setMessage] = useState<string>();
  const enter = (pin: string) => {
    tell('pin', pin);
    setMessage('The PIN is incorrect');
  };
  return (
    <PINLayout
      title="Login"
      leftButton
      textTitle="PIN"
      incorrentMessage={message}
      isShowforgotPIN
      showFingerprint
      onClickFingerprint={() => tell('fingerprint')}
      typeOTP
      onResend={() => tell('resend')}
      onChangePIN={enter}
    />
  );
}

/**
 * This order is both the order on the screen and the order in which the fields lead on.
 */
const kinds = Object.values(InputType);

/** A field of every kind, each of which leads to the next. */
function Fields() {
  // Filled as the fields mount and read only when a field asks for the next one, since a later
  // field doesn't exist yet while an earlier one is rendered. The last kind has no successor and
  // leads to itself.
  const fields = useRef<Partial<Record<InputType, ValidatorField | null>>>({});
  return (
    <ScrollView style={[s.bg_white, s.ph3]}>
      {kinds.map((kind, index) => (
        <View key={kind} role="group" aria-label={kind}>
          <ValidatorTextInputLayout
            type={kind}
            ref={field => {
              // The braces keep the callback from returning the field; React passes null here when
              // the field goes away.
              fields.current[kind] = field;
            }}
            getNextInput={() => fields.current[kinds[index + 1] ?? kind]}
          />
        </View>
      ))}
    </ScrollView>
  );
}

/**
 * The redirect does nothing, so a test stays on the scanner after a code and can read what was
 * told.
 */
function Scanner({onBarcode}: {onBarcode?: boolean}) {
  return <QRCodeScanView onBarcode={onBarcode} onReadQRCode={(...code) => tell('code', ...code)} redirect={() => {}} />;
}

function Buttons() {
  // One name serves as label and as report, so a test can press a button by its text and look for
  // the same word.
  const press = (name: string) => ({text: name, onPress: () => tell(name)});
  return (
    <ScrollView style={[s.bg_white, s.ph3]}>
      <BottomButton {...press('BottomButton')} />
      <BottomGradientButton {...press('BottomGradientButton')} />
      <BottomGradientButtonWhiteBackground {...press('BottomGradientButtonWhiteBackground')} />
      <ArrowButton {...press('ArrowButton')} />
      <BottonMenu {...press('BottonMenu')} imageSource={pictures.qrIcon} />
      <ButtonMenu {...press('ButtonMenu')} imageSource={pictures.qrIcon} />
      <LoanSelectBankItem accountNumber="1234567890" />
      <Text onPress={() => tell('Text')}>Text</Text>
    </ScrollView>
  );
}

function Choices() {
  const [tab, setTab] = useState(0);
  const [option, setOption] = useState('One');
  // Going from three pages to two while the third is showing tests that the pager finds its way
  // back to one that exists.
  const [pages, setPages] = useState(['1', '2', '3']);
  // The sheet keeps its own open state, so it is opened through its ref and not by a prop.
  const periods = useRef<{open(): void}>(null);
  return (
    <View style={[s.flx_i, s.bg_primary]}>
      <GradientNavBar textTitle="Choices" leftButton showAddFavorite />
      <SearchBar />
      <TabView titles={['First', 'Second']} index={tab} onIndexChange={setTab}>
        <View style={[s.flx_i, s.bg_white]}>
          <Dropdown options={['One', 'Two']} value={option} onSelect={(_, chosen) => setOption(chosen)} />
          <BottomButton text="Period" onPress={() => periods.current?.open()} />
          <SelectHistoryView ref={periods} callback={index => tell('period', index)} />
          <BottomButton text="Fewer pages" onPress={() => setPages(['1', '2'])} />
          <ViewPager
            dataSource={pages}
            showArrow
            renderPage={page => <BottomButton text={`Page ${page}`} onPress={() => tell('page', page)} />}
            style={{height: 120}}
          />
        </View>
      </TabView>
    </View>
  );
}

const days = Array.from({length: 31}, (_, day) => String(day + 1));
const months = ['January', 'February', 'March'];

/** In February the day wheel ends earlier, and takes a later day along. */
function Wheels() {
  const [isOpen, setOpen] = useState(false);
  // Both are row numbers from 0, not dates: 30 and 0 stand for 31 January.
  const [{day, month}, setDate] = useState({day: 30, month: 0});
  // February has 28 rows whatever the year.
  const length = month === 1 ? 28 : 31;
  return (
    <View style={[s.flx_i, s.bg_white, s.ph3]}>
      <BottomButton text={`${days[day]} ${months[month]}`} onPress={() => setOpen(true)} />
      <WheelSheet
        isOpen={isOpen}
        label="Date"
        closesBeside
        onClose={() => {
          setOpen(false);
          // Told once on closing, with the rows chosen by then, and not for each turn of a wheel.
          tell('date', days[day], months[month]);
        }}
        wheels={[
          {
            label: 'Day',
            rows: days.slice(0, length),
            index: day,
            // Works on the latest state, so a turn of the other wheel at the same moment is not
            // lost.
            onIndexChange: chosen => setDate(date => ({...date, day: chosen})),
          },
          {
            label: 'Month',
            rows: months,
            index: month,
            // Month and day change in one step, or the day wheel would for a moment point beyond
            // its rows. From 31 January, row 30 becomes row 27, which is 28 February; going on to
            // March keeps 28.
            onIndexChange: chosen =>
              setDate(date => ({month: chosen, day: chosen === 1 ? Math.min(date.day, 27) : date.day})),
          },
        ]}
      />
    </View>
  );
}

/**
 * A name that occurs twice goes to the later entry, so the spread records win over the ones
 * written out here.
 */
export const controls: Record<string, ComponentType> = {
  pin: Pin,
  // Made once with the record and not on each render, so React sees the same component type and
  // keeps the state of the pad.
  amount: () => <AmountPad onConfirm={amount => tell('amount', amount)} />,
  fields: Fields,
  scanner: () => <Scanner />,
  barcodeScanner: () => <Scanner onBarcode />,
  buttons: Buttons,
  choices: Choices,
  wheels: Wheels,
  ...listControls,
  ...pageControls,
  ...transferControls,
};
