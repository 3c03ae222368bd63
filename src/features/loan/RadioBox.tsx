import type {ReactNode} from 'react';
import {View} from 'react-native';
import {Choice} from '@/components/Choices';
import {RadioMark, radioColour} from '@/components/RadioMark';
import {Text} from '@/components/Text';
import {s} from '@/theme/styles';

interface RadioBoxProps {
  label: string;
  isChosen: boolean;
  onPress: () => void;
  /** Belongs to the choice and is read with it. */
  children?: ReactNode;
  /** A field beside the choice. */
  field?: ReactNode;
}

/** One of several choices in a frame of its own. */
export function RadioBox({label, isChosen, onPress, children, field}: RadioBoxProps) {
  const color = radioColour(isChosen);
  return (
    <View style={{borderWidth: isChosen ? 2 : 1, borderColor: color, borderRadius: 12, margin: isChosen ? 0 : 1}}>
      <Choice isChosen={isChosen} onPress={onPress} style={[s.flx_row, s.aic, s.ph2, s.pv2, {gap: 12}]}>
        <RadioMark isChosen={isChosen} />
        <View style={s.flx_i}>
          <Text style={{color}}>{label}</Text>
          {children}
        </View>
      </Choice>
      {field}
    </View>
  );
}
