/*
 * Draws a gradient band with the PIN title in the middle and the item for changing the user at its
 * right edge. That item is positioned absolutely, so it takes no room from the title, which stays
 * centred however long the label is. The label's style depends on the locale: `f4` for `TH`, `f5`
 * for all others.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {View} from 'react-native';
import {bankGradient} from '@/components/gradients';
import {NavItem} from '@/components/NavItem';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';

/** The band above the PIN of a remembered user, with the way out for everybody else. */
export function PinLoginHeader({onChangeUser}: {onChangeUser: () => void}) {
  const {color, start, end} = bankGradient;
  return (
    <LinearGradient colors={color} start={start} end={end} style={[s.h_navbar, s.pt_statusbar]}>
      <View style={[s.flx_i, s.jcc, s.aic]}>
        <Text role="heading" style={[s.f3, s.white]}>
          {translate(LocaleKeys.containers.login.pin.pin_new.title)}
        </Text>
        <NavItem
          text={translate(LocaleKeys.containers.navbar.buttom.change_user)}
          textStyle={getCurrentLocale() === 'TH' ? s.f4 : s.f5}
          onPress={onChangeUser}
          style={[s.absolute, s.right_0, s.ph3]}
        />
      </View>
    </LinearGradient>
  );
}
