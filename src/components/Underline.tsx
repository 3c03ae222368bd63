import {View} from 'react-native';
import {Colors} from '@/theme/colors';

interface UnderlineProps {
  isFocused?: boolean;
  isError?: boolean;
  /** The field can't be edited. */
  isFixed?: boolean;
}

/** The line to write on: stronger while the field has the focus, red while something is wrong with it. */
export function Underline({isFocused = false, isError = false, isFixed = false}: UnderlineProps) {
  if (isFixed) return null;
  const color = isFocused ? Colors.bravik : '#A0A0A0';
  const look = {height: isFocused ? 2 : 1, backgroundColor: isError ? Colors.primaryRed : color};
  return <View style={[{marginTop: -8, marginBottom: 8 - look.height}, look]} />;
}
