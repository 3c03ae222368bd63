/*
 * Confirms suspending, activating or binding a card with a one-time password, using one shared
 * page that differs only in the action sent and the page opened afterwards. The password must have
 * been requested before, as CashCardMain and CashCardScanInfo do.
 */
import {useSelector} from 'react-redux';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {type SceneKey, SceneKeys} from '@/navigation/sceneKeys';
import {OTPPage} from '@/shared/pin/OTPPage';
import {CashcardActions} from '@/state/cashcard';
import type {Action} from '@/state/defineSlice';
import type {RootState} from '@/state/root';

const {suspendSuccess, activateSuccess, newSuccess} = SceneKeys.cashcard;

/** Whatever is done with the card is confirmed by the password that came by SMS. */
function CardOTP({verify, next}: {verify: (otp: string) => Action; next: SceneKey}) {
  // Read from the store instead of being passed in, so an open page follows when the reference
  // changes.
  const reference = useSelector((state: RootState) => state.cashcard.reference);
  return (
    <OTPPage
      leftButton
      title="OTP"
      reference={reference}
      verify={verify}
      resend={CashcardActions.CashcardResendOtpRequest}
      onAccepted={() => router.open(next)}
      refusals={[{text: translate(LocaleKeys.containers.register.otp.msg_error)}]}
    />
  );
}

export const SuspendOTP = () => <CardOTP verify={CashcardActions.CashcardSuspendRequest} next={suspendSuccess} />;
export const ActivateOTP = () => (
  <CardOTP verify={CashcardActions.CashcardActivateCardRequest} next={activateSuccess} />
);
/**
 * Carries only the password; the card's data must already be in the store.
 */
export const CashCardOTP = () => <CardOTP verify={CashcardActions.CashcardRequest} next={newSuccess} />;
