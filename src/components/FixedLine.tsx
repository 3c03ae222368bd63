import {View} from 'react-native';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {ChoiceLabel} from './ChoiceLine';
import {labelRoom} from './fieldRoom';
import {Text} from './Text';

/** Stands among the fields of a form for what can't be changed there. */
export const FixedLine = ({label, text}: {label?: string; text: string}) => (
  <View style={label ? {paddingTop: labelRoom()} : undefined}>
    {label && <ChoiceLabel text={label} />}
    <View style={[s.jcc, {minHeight: 44, paddingVertical: 8}]}>
      <Text style={[s.f4, {color: Colors.muted}]}>{text}</Text>
    </View>
  </View>
);
