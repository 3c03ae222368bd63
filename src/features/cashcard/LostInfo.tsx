/*
 * Takes the day of the loss from a calendar and a phone number from a text field, stores both and
 * goes on to the PIN page. Nothing is sent from here: the report leaves only after the PIN has
 * been entered, and its worker then reads all the parts from the store.
 */
import {useEffect, useRef, useState} from 'react';
import {View} from 'react-native';
import {useDispatch} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {CalendarBox} from '@/components/CalendarBox';
import {GradientNavBar} from '@/components/GradientNavBar';
import {KeyboardAwareScrollView} from '@/components/KeyboardAwareScrollView';
import {type ValidatorField, ValidatorTextInputLayout} from '@/components/ValidatorTextInputLayout';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {useToday} from '@/shared/days/useToday';
import {CashcardActions} from '@/state/cashcard';
import {s} from '@/theme/styles';

/** When the card was lost, and where the bank can call back. */
export function LostInfo() {
  const dispatch = useDispatch();
  const today = useToday();
  // Empty until a day is chosen; meanwhile the calendar falls back to today and the label does not
  // float.
  const [day, setDay] = useState('');
  const [isChoosing, setChoosing] = useState(false);
  const lostDay = useRef<ValidatorField>(null);
  const phone = useRef<ValidatorField>(null);

  // The closing calendar gives the focus back to the field, which would open it again.
  const isClosing = useRef(false);
  // Lowered only after the render with the closed calendar is committed, so the flag still holds
  // when close has just run. This depends on isChoosing changing, so close belongs to an open
  // calendar.
  useEffect(() => {
    if (!isChoosing) isClosing.current = false;
  }, [isChoosing]);
  // The ref is set before the state because it takes effect at once, even for a focus event that
  // comes before the next render.
  const close = () => {
    isClosing.current = true;
    setChoosing(false);
  };
  // The day is kept twice: the state drives the calendar and the label, while the field holds the
  // value that goOn reads.
  const choose = (chosen: string) => {
    setDay(chosen);
    lostDay.current?.setValue(chosen);
    close();
  };
  const goOn = () => {
    const [lost_date = '', lost_phone = ''] = [lostDay, phone].map(field => field.current?.cleanValue());
    dispatch(CashcardActions.CashcardStoreLost(lost_date, lost_phone));
    router.open(SceneKeys.cashcard.lostPin);
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle="แจ้งบัตรหาย" />
      <KeyboardAwareScrollView contentContainerStyle={s.pa3}>
        <ValidatorTextInputLayout
          ref={lostDay}
          type="lost_day"
          floatLabel={day !== ''}
          getNextInput={() => phone.current}
          onFocus={() => {
            if (!isClosing.current) setChoosing(true);
          }}
        />
        <ValidatorTextInputLayout ref={phone} type="lost_tel" maxLength={10} />
      </KeyboardAwareScrollView>
      <BottomGradientButton style={s.ma3} text="ยืนยันการยกเลิกบัตร" onPress={goOn} />
      <CalendarBox isOpen={isChoosing} onClose={close} selected={day || today} last={today} onSelect={choose} />
    </View>
  );
}
