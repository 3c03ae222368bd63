import {View} from 'react-native';
import {ChoiceLabel} from '@/components/ChoiceLine';
import {Text} from '@/components/Text';
import {s, sizes} from '@/theme/styles';

/** Stands among the fields of a form for what can't be changed there. */
export const FixedLine = ({label, text}: {label: string; text: string}) => (
  <View style={{paddingTop: sizes.h1}}>
    <ChoiceLabel text={label} />
    <View style={[s.jcc, {minHeight: 44}]}>
      <Text style={[s.f4, {color: '#5F6675'}]}>{text}</Text>
    </View>
  </View>
);
