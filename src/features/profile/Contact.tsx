/*
 * Two pages around the same customer service block, which differ in what they put inside it: the
 * e-mail contact, or the text on deleting an account.
 */
import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {CustomerService, CustomerServiceEmail} from '@/shared/account/CustomerService';
import {s} from '@/theme/styles';

const {title, body} = LocaleKeys.containers.contact;

/** How to reach the customer service. */
export function Contact() {
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(title.contact)} />
      <CustomerService>
        <CustomerServiceEmail />
      </CustomerService>
    </View>
  );
}

/** An account is closed by a call to the customer service. */
export function AccountDeletion() {
  // The page sends no request itself; it explains the deletion and leaves it to the customer
  // service. Its title is the same as that of Contact.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(title.contact)} />
      <CustomerService>
        <Text style={[s.tc, s.mt3]}>{translate(body.delete_account_detail)}</Text>
      </CustomerService>
    </View>
  );
}
