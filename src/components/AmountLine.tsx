import {View} from 'react-native';
import {s} from '@/theme/styles';
import {FittedText} from './FittedText';
import {Text} from './Text';

/** An amount at the right, under what it is. */
export const AmountLine = ({caption, amount}: {caption: string; amount: string}) => (
  <View style={s.ph3}>
    <Text style={s.black_60}>{caption}</Text>
    <FittedText style={[s.f2, s.b, s.accent, s.tr]}>{amount}</FittedText>
  </View>
);
