import {useState} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {Metrics, sizes} from '@/theme/styles';
import {fitting} from './fitting';
import {Text} from './Text';

interface FittedTextProps {
  style?: StyleProp<TextStyle>;
  children: string;
}

/**
 * An amount or a number that has to be read whole: on one line as wide as its surroundings, in smaller letters where it
 * would not fit. Beside something else it needs a width, or `flx_i` around it.
 */
export function FittedText({style, children}: FittedTextProps) {
  const [room, setRoom] = useState(Metrics.screen.width - 2 * sizes.ph3);
  const {fontSize = sizes.f5} = StyleSheet.flatten(style) ?? {};
  return (
    <View onLayout={event => setRoom(event.nativeEvent.layout.width || room)}>
      <Text style={[style, {fontSize: fitting(children, room, fontSize)}]}>{children}</Text>
    </View>
  );
}
