/*
 * Draws the slots of a PIN in one of two looks and keeps no state. Boxes show the characters of
 * `data` and ignore `length`; dots go by `length` alone and ignore `data`.
 */
import {type StyleProp, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {PIN_LENGTH} from './pinEntry';
import {Text} from './Text';

interface PINDisplayProps {
  length?: number;
  /** Shows the characters of `data` in boxes; dots when false. */
  isShowValue?: boolean;
  data?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Built once for both looks; the slots never change order, so the number can serve as key.
 */
const slots = Array.from({length: PIN_LENGTH}, (_, index) => index);

export function PINDisplay({length = 0, isShowValue = false, data = '', style}: PINDisplayProps) {
  if (isShowValue) {
    // `charAt` gives an empty string past the end of `data`, so the remaining boxes stay blank.
    const box = [s.w2, s.h2, s.aic, s.jcc, s.ml1, s.mr1, {borderWidth: 2, borderColor: '#8d8d8d', borderRadius: 2}];
    return (
      <View style={[s.flx_row, s.jcc, style]}>
        {slots.map(slot => (
          <View key={slot} style={box}>
            <Text style={s.black}>{data.charAt(slot)}</Text>
          </View>
        ))}
      </View>
    );
  }
  // With `length` 2, slots 0 and 1 are filled; the others keep a transparent dot, so nothing
  // shifts as digits come.
  const dot = {width: sizes.h1, height: sizes.h1, borderRadius: sizes.br3};
  return (
    <View role="img" aria-label={`${length} / ${PIN_LENGTH}`} style={[s.flx_row, s.jcc, s.ph2, style]}>
      {slots.map(slot => (
        <View key={slot} style={[s.aic, s.ml1, s.mr1, {width: 1.25 * sizes.w2, flexShrink: 1}]}>
          <View style={[dot, {backgroundColor: slot < length ? Colors.orange : Colors.transparent}]} />
          <View style={[s.bg_black_20, s.mt1, s.ass, {height: 3}]} />
        </View>
      ))}
    </View>
  );
}
