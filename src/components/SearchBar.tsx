/*
 * Draws a text field between two icon buttons, whose presses go straight to the callbacks of the
 * parent. The bar itself keeps no state.
 */
import {Image, View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {s, sizes} from '@/theme/styles';
import {Button} from './Button';
import {controlName} from './controlNames';
import {TextInput} from './TextInput';

interface SearchBarProps {
  onPressListShop?: () => void;
  onPressCurrentLocation?: () => void;
}

/** The bar over the map of branches. */
export function SearchBar({onPressListShop, onPressCurrentLocation}: SearchBarProps) {
  // The picture is 0.4 of the bar's height unit and of the button's width, so the area that can be
  // pressed is wider than what is seen.
  const icon = [s.rm_contain, {height: 0.4 * sizes.h3, width: 0.4 * sizes.w3}];
  // Both buttons get the same width; the field takes what is left and so stays in the middle.
  const side = [s.aic, s.jcc, {width: sizes.w3}];
  return (
    <View style={[s.bg_primary, s.pt_statusbar]}>
      <View style={[s.flx_row, s.aic, s.h3]}>
        <Button aria-label={controlName('shopList')} style={side} onPress={onPressListShop}>
          <Image source={pictures.listShopIcon} style={icon} />
        </Button>
        <TextInput
          aria-label={translate(LocaleKeys.containers.shop_main.label.search)}
          containerStyle={[s.flx_i, s.bg_gray, s.br4, s.ph2, {height: 44}]}
        />
        <Button aria-label={controlName('currentLocation')} style={side} onPress={onPressCurrentLocation}>
          <Image source={pictures.mapShopIcon} style={icon} />
        </Button>
      </View>
    </View>
  );
}
