import {View} from 'react-native';
import {s} from '@/theme/styles';
import {Icon} from './Icon';

/** One slot of a one-time password, filled once `length` reaches past it. */
export const OTPDisplay = ({length, index}: {length: number; index: number}) => (
  <View style={[s.w2, s.h2, s.aic, s.jcc, s.ma1, s.bb, s.b__primary]}>{length > index && <Icon name="circle" />}</View>
);
