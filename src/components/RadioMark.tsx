import {View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

export const radioColour = (isChosen: boolean) => (isChosen ? '#1E51CA' : Colors.muted);

/** The ring of a radio button, and its dot when it is chosen. */
export function RadioMark({isChosen}: {isChosen: boolean}) {
  const color = radioColour(isChosen);
  return (
    <View style={[s.aic, s.jcc, {width: 22, height: 22, borderRadius: 11, borderWidth: 2, borderColor: color}]}>
      {isChosen && <View style={{width: 10, height: 10, borderRadius: 5, backgroundColor: color}} />}
    </View>
  );
}
