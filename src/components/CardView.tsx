import {View, type ViewProps} from 'react-native';
import {cardLook} from './cardLook';

export function CardView({style, ...rest}: ViewProps) {
  return <View {...rest} style={[cardLook(), {backgroundColor: 'white', borderWidth: 1}, style]} />;
}
