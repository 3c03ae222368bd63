import {View, type ViewProps} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

export function CardViewBorderTransparent({style, ...rest}: ViewProps) {
  return <View {...rest} style={[s.bg_white, s.ba, {borderColor: Colors.transparent}, s.br3, style]} />;
}
