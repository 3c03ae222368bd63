/*
 * Shows a navigation bar above the customer service's contacts, its e-mail among them. Nothing is
 * sent or stored here.
 */
import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {CustomerService, CustomerServiceEmail} from '@/shared/account/CustomerService';
import {s} from '@/theme/styles';

/** Where "Forgot PIN" leads: the customer service helps. */
export function ForgotPINMain() {
  // The title is the text of the login page's own button, so the two change together.
  const {title} = LocaleKeys.containers.login.pin.activated.button.forgotPin;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton showLogin textTitle={translate(title)} />
      <CustomerService>
        <CustomerServiceEmail />
      </CustomerService>
    </View>
  );
}
