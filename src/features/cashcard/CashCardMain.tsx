/*
 * Shows the number of the wallet's card, a switch for suspending or waking it, and three menu
 * entries that are disabled while it is suspended. The switch and the first entry open one shared
 * QuestionBox, and accepting leads to the PIN page or, for the switch, to a one-time password
 * request. The other two entries navigate at once, without a question.
 */
import {useState} from 'react';
import {ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ButtonMenu} from '@/components/ButtonMenu';
import {GradientNavBar} from '@/components/GradientNavBar';
import {QuestionBox} from '@/components/QuestionBox';
import {Switch} from '@/components/Switch';
import {Text} from '@/components/Text';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {CashcardActions} from '@/state/cashcard';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatterMarkCreditCard} from '@/util/formatter';
import {tellInTitle, useRequest} from '@/workflow/useRequest';

const {cashcard} = SceneKeys;

type Question = 'cancel' | 'rest' | 'wake';

/** The card that belongs to the wallet, and all that can be done with it. */
export function CashCardMain() {
  const number = formatterMarkCreditCard(useSelector((state: RootState) => state.profile.card_atm));
  // The switch shows this stored flag and keeps no state of its own, so pressing it only opens a
  // question. It turns when a worker stores the new value: true after a suspension, false after an
  // activation.
  const isSuspended = useSelector((state: RootState) => state.cashcard.isSuspended);
  const {ask} = useRequest();
  // Which question is asked is kept apart from whether the box is open, so closing the box leaves
  // its text in place. The initial 'cancel' merely gives the box valid props, since isAsking
  // starts as false.
  const [asked, setAsked] = useState<Question>('cancel');
  const [isAsking, setAsking] = useState(false);

  const open = (question: Question) => {
    setAsked(question);
    setAsking(true);
  };
  // Builds a handler and sends nothing yet: the outer call fixes the page, the inner one runs on
  // acceptance. The navigation is handed to ask as a callback because the OTP page relies on what
  // the request stores.
  const sendOTP = (next: typeof cashcard.suspendOTP | typeof cashcard.activateOTP) => () =>
    ask(CashcardActions.CashcardOtp(), () => router.open(next), tellInTitle);
  const questions = {
    cancel: {
      question: `คุณต้องการยืนยันการยกเลิกบัตรเงินสด หมายเลข ${number} หรือไม่`,
      onAccept: () => router.open(cashcard.pin),
    },
    rest: {question: 'คุณต้องการระงับการใช้งานบัตรเงินสดชั่วคราวใช่หรือไม่ ?', onAccept: sendOTP(cashcard.suspendOTP)},
    wake: {question: 'คุณต้องการเปิดใช้งานบัตรเงินสด ?', onAccept: sendOTP(cashcard.activateOTP)},
  };

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle="บัตรเงินสด" />
      <ScrollView contentContainerStyle={s.pb3}>
        <View style={[s.flx_row, s.aic, s.pa3, s.bb, {borderColor: Colors.line}]}>
          <View style={s.flx_i}>
            <Text role="heading" aria-level={2} style={[s.f4, s.b]}>
              บัตรเงินสด
            </Text>
            <Text style={s.black_60}>หมายเลข {number}</Text>
          </View>
          <Switch aria-label="บัตรเงินสด" isOn={!isSuspended} onPress={() => open(isSuspended ? 'wake' : 'rest')} />
        </View>
        <ButtonMenu
          text="ผูกบัตรใหม่"
          imageSource={pictures.iconNewCard}
          disabled={isSuspended}
          onPress={() => open('cancel')}
        />
        <ButtonMenu
          text="เปลี่ยนรหัสบัตร"
          imageSource={pictures.iconChange}
          disabled={isSuspended}
          onPress={() => router.open(cashcard.changePin)}
        />
        <ButtonMenu
          text="แจ้งบัตรหาย / ยกเลิกการใช้งาน"
          imageSource={pictures.iconLost}
          disabled={isSuspended}
          onPress={() => router.open(cashcard.lostInfo)}
        />
      </ScrollView>
      <QuestionBox isOpen={isAsking} onClose={() => setAsking(false)} {...questions[asked]} />
    </View>
  );
}
