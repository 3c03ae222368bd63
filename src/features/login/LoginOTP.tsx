import {PINLayout} from '@/components/PINLayout';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';

/** The look of an OTP page; it asks for a password that nobody has sent. */
export function LoginOTP() {
  const {title, detail} = LocaleKeys.containers.register.otp;
  return <PINLayout typeOTP title={translate(title)} textTitle={translate(title)} textRequire={translate(detail)} />;
}
