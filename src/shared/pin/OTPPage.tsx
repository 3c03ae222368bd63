/*
 * Checking a password and asking for another go through the same `usePINRequest`, so they share
 * its message under the digits and its lock while a request runs. Only the check leads on.
 */
import {PINLayout, type PINLayoutProps} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {Action} from '@/state/defineSlice';
import {type Refusal, usePINRequest} from './usePINRequest';

interface Props extends PINLayoutProps {
  /** Of the password that was sent last. */
  reference?: string;
  verify: (otp: string) => Action;
  resend: () => Action;
  onAccepted: () => void;
  refusals?: readonly Refusal[];
}

/** Asks for a one-time password, and has another one sent on request. */
export function OTPPage({reference, verify, resend, onAccepted, refusals, ...layout}: Props) {
  // The rows of `refusals` also judge a refused resend. `pad` is spread after `layout`, so its
  // message and lock win over the caller's.
  const {ask, pad} = usePINRequest(refusals);
  const {title, detail} = LocaleKeys.containers.register.otp;
  return (
    <PINLayout
      textTitle={translate(title)}
      textRequire={translate(detail)}
      otpReference={reference && ` (ref. ${reference})`}
      {...layout}
      {...pad}
      typeOTP
      onResend={() => ask(resend())}
      onChangePIN={otp => ask(verify(otp), onAccepted)}
    />
  );
}
