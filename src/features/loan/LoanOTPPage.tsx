/*
 * Takes the one-time password for a loan step and leaves the meaning of that step to its caller.
 * The caller supplies the request to verify with, what follows a success and how a failure is
 * told; this page does the typing, the countdown and the resending. The reference code, phone
 * number and expiry come from the loan state, where a resend is expected to put new ones. A
 * password is sent only when its length is full.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Image, View} from 'react-native';
import {useSelector, useStore} from 'react-redux';
import {isWrongOTP} from '@/api/responseCodes';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {PINDisplay} from '@/components/PINDisplay';
import {PIN_LENGTH} from '@/components/pinEntry';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {TextInput, type TextInputHandle} from '@/components/TextInput';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {application} from '@/platform/application';
import {keyboard} from '@/platform/keyboard';
import type {Action} from '@/state/defineSlice';
import {LoanActions} from '@/state/loan';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {clean, formatNumberMobileFav, secondsToMinutes} from '@/util/formatter';
import type {Failure} from '@/workflow/outcomes';
import {useRequest} from '@/workflow/useRequest';
import {BankLogo} from './BankLogo';
import {useCountdown} from './useCountdown';

const {label, error, button} = LocaleKeys.containers.loan.loan_otp;

interface LoanOTPPageProps {
  account_no: string;
  account_ref: string;
  /**
   * Builds the request and does not send it; the page dispatches it through its own `ask`. The
   * reference code comes from the store, so the caller need not know it.
   */
  verify: (pac_code: string, otp: string) => Action;
  onAccepted: () => void;
  tell: (failure: Failure) => void;
  /** The refusals after which the password has to be typed anew. */
  empties?: (code?: string) => boolean;
  /** What the password is for. */
  children: ReactNode;
}

/** Asks for the one-time password that the bank has sent, and shows how long it holds. */
export function LoanOTPPage(props: LoanOTPPageProps) {
  const {account_no, account_ref, verify, onAccepted, tell, empties = isWrongOTP, children} = props;
  const store = useStore<RootState>();
  const {pac_code, phone_no, expired_date_time} = useSelector(({loan}: RootState) => loan);
  const {ask} = useRequest(LoanActions.loanClearSuccess, {stay: true});
  // Counts down to the expiry found in the store. A later password needs `restart` with its own
  // expiry.
  const {left, restart} = useCountdown(expired_date_time);
  const [otp, setOtp] = useState('');
  const [isFocused, setFocused] = useState(false);
  const input = useRef<TextInputHandle>(null);
  // Gives the input focus again when the user comes back to the app, for instance from reading the
  // message. What `subscribe` returns serves as the effect's cleanup.
  useEffect(() => application.subscribe(state => state === 'active' && input.current?.focus()), []);

  const type = (text: string) => {
    // Strips what is not a digit, so a pasted "12-34" becomes "1234". The state therefore holds
    // digits alone, and `confirm` needs to check only the length.
    const digits = clean(text, /[^0-9]/g);
    // A text that is too long is dropped whole, not cut: the digits typed before stay as they
    // were.
    if (digits.length > PIN_LENGTH) return;
    setOtp(digits);
    // The last digit closes the keyboard but sends nothing; the user still has to confirm.
    if (digits.length === PIN_LENGTH) keyboard.dismiss();
  };
  // Serves both verifying and resending. Only the codes picked by `empties` clear the boxes, which
  // by default are those of a wrong password; after other failures the digits stay and can be sent
  // again.
  const refuse = (failure: Failure) => {
    if (empties(failure.code)) setOtp('');
    tell(failure);
  };
  const confirm = () => {
    if (otp.length === PIN_LENGTH) ask(verify(pac_code, otp), onAccepted, refuse);
    else AlertUtils.alertWithoutCancel(translate(error.otp_invalid));
  };
  const resend = () => {
    // Emptied before the request goes out, so the old digits are gone even if the resend fails.
    setOtp('');
    const begin = () => {
      // Read from the store on success, because `expired_date_time` in this closure is that of the
      // render in which the user pressed. A failed resend leaves the countdown running as it was.
      restart(store.getState().loan.expired_date_time);
      input.current?.focus();
    };
    ask(LoanActions.requestResentOtp(account_no, account_ref), begin, refuse);
  };

  // The real input lies over the whole box with its caret hidden and its letters transparent. A
  // tap on the digits thus lands in the input, while `PINDisplay` beneath draws what was typed.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(label.title)} />
      <ScrollBody keyboardShouldPersistTaps="handled" contentContainerStyle={[s.aic, s.ph3, s.pv3, {gap: 12}]}>
        <BankLogo />
        <View style={s.ass}>{children}</View>
        <View style={[s.pa2, styles.code, isFocused && {borderColor: Colors.bravik}]}>
          <PINDisplay isShowValue data={otp} />
          <TextInput
            ref={input}
            autoFocus
            aria-label={translate(label.warning_otp)}
            keyboardType="number-pad"
            autoComplete="one-time-code"
            textContentType="oneTimeCode"
            caretHidden
            value={otp}
            onChangeText={type}
            containerStyle={s.absolute_fill}
            onFocus={() => setFocused(true)}
            onBlur={() => setFocused(false)}
            style={styles.letters}
          />
        </View>
        <View style={s.aic}>
          <Text style={[s.tc, s.black_60]}>{translate(label.sms_otp)}</Text>
          <Text style={[s.f4, s.fw6]}>{formatNumberMobileFav(phone_no)}</Text>
          <Text style={s.tc}>{`${translate(label.reference)} : ${pac_code}`}</Text>
        </View>
        <View style={s.aic}>
          <Text style={s.tc}>{translate(label.warning_otp)}</Text>
          <Text style={s.tc}>{translate(label.warning_otp_sub)}</Text>
        </View>
        <View style={[s.flx_row, s.aic, {gap: 8}]}>
          <Image source={pictures.timeIcon} style={[s.rm_contain, {width: 24, height: 24}]} />
          <View>
            <Text style={s.black_60}>{translate(label.expriy_otp)}</Text>
            <Text>
              {`${translate(label.expriy_otp_sub_1)} `}
              <Text style={[s.accent, s.b]}>{secondsToMinutes(left)}</Text>
              {` ${translate(label.expriy_otp_sub_2)}`}
            </Text>
          </View>
        </View>
        <View style={s.aic}>
          <Text style={[s.tc, s.black_60]}>{translate(label.resend_otp)}</Text>
          <Text onPress={resend} style={[s.tc, s.accent, s.underline]}>
            {translate(label.resend_otp_sub_1)}
          </Text>
        </View>
      </ScrollBody>
      <BottomGradientButton text={translate(button.confirm)} onPress={confirm} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}

/**
 * The border keeps its width when it is transparent, so gaining focus changes only the colour and
 * nothing moves.
 */
const styles = {
  code: {borderWidth: 2, borderRadius: 12, borderColor: 'transparent'},
  // The boxes below show what is typed.
  letters: {color: 'transparent'},
} as const;
