import {View} from 'react-native';
import {Colors} from '@/theme/colors';

/** The line under a field, in the bank's colour while the field has the focus. */
export function Underline({isFocused = false}: {isFocused?: boolean}) {
  const look = isFocused ? {height: 2, backgroundColor: Colors.bravik} : {height: 1, backgroundColor: '#A0A0A0'};
  return <View style={[{marginTop: -8, marginBottom: 8 - look.height}, look]} />;
}
