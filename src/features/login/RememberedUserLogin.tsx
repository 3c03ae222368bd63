/*
 * Puts a navigation bar with the item for changing the user above `LoginPINActivated`, which does
 * the login itself. What changing the user means is left to the caller.
 */
import {View} from 'react-native';
import {fitting} from '@/components/fitting';
import {GradientNavBar} from '@/components/GradientNavBar';
import {NavItem} from '@/components/NavItem';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {Metrics, s, sizes} from '@/theme/styles';
import {LoginPINActivated} from './LoginPINActivated';

/** The PIN page of the user whom this device remembers, with the way out for everybody else. */
export function RememberedUserLogin({onChangeUser}: {onChangeUser: () => void}) {
  const {login, navbar} = LocaleKeys.containers;
  const change = translate(navbar.buttom.change_user);
  // The size handed to `fitting` along with the label and 0.28 of the screen's width, which is
  // about 112 on a screen 400 wide.
  const size = getCurrentLocale() === 'TH' ? sizes.f4 : sizes.f5;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        textTitle={translate(login.pin.pin_new.title)}
        renderRightButton={
          <NavItem
            text={change}
            textStyle={{fontSize: fitting(change, 0.28 * Metrics.screen.width, size)}}
            onPress={onChangeUser}
          />
        }
      />
      <LoginPINActivated />
    </View>
  );
}
