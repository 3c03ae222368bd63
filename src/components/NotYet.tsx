import {Image, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {controlName} from './controlNames';
import {Text} from './Text';

/** Stands in for a page that is not built yet. */
export function NotYet() {
  return (
    <View style={[s.flx_i, s.aic, s.jcc, s.pa4, s.bg_white]}>
      <Image source={pictures.iTransfer} style={[s.w3, s.h3, s.rm_contain, s.tint_accent_40]} />
      <Text style={[s.f4, s.tc, s.mt3, s.black_60]}>{controlName('notYet')}</Text>
    </View>
  );
}
