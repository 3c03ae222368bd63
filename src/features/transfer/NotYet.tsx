/*
 * Shows a centred picture with one line of text below it, in Thai when the current locale is `TH`
 * and in English for every other value.
 */
import {Image, View} from 'react-native';
import {Text} from '@/components/Text';
import {currentLocale} from '@/i18n/locale';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';

/** Stands in for a form that is not built yet. */
export function NotYet() {
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.pa4, s.bg_white]}>
      <Image source={pictures.iTransfer} style={[s.w3, s.h3, s.rm_contain, s.tint_accent_40]} />
      <Text style={[s.f4, s.tc, s.mt3, s.black_60]}>{currentLocale() === 'TH' ? 'พบกันเร็ว ๆ นี้' : 'Coming soon'}</Text>
    </View>
  );
}
