import {View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {FittedText} from './FittedText';
import {Text} from './Text';

interface AmountLineProps {
  caption: string;
  /** With its unit. */
  amount: string;
  /** "status" for an amount that is being entered: screen readers tell its changes. */
  role?: 'status';
}

/** An amount at the right, under what it is. */
export const AmountLine = ({caption, amount, role}: AmountLineProps) => (
  <View>
    <Text style={s.black_60}>{caption}</Text>
    <View role={role}>
      <FittedText style={[s.f2, s.b, s.tr, {color: Colors.bravik}]}>{amount}</FittedText>
    </View>
  </View>
);
