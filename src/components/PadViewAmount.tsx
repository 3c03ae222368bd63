import type {StyleProp, ViewStyle} from 'react-native';
import {pictures} from '@/img/pictures';
import {controlName} from './controlNames';
import {Keypad, PictureKey} from './Keypad';
import {amountKeySize, PadViewAmountButton} from './PadViewAmountButton';

interface PadViewAmountProps {
  add: (digit: number) => void;
  del: () => void;
  /** The decimal point. A keyboard may have a comma for it, which is then given. */
  comma: (mark?: ',') => void;
  style?: StyleProp<ViewStyle>;
}

/** The keypad for amounts. What its keys do to the amount is told in `amountEntry`. */
export function PadViewAmount({add, del, comma, style}: PadViewAmountProps) {
  return (
    <Keypad
      size={amountKeySize}
      add={add}
      del={del}
      style={style}
      digitKey={num => <PadViewAmountButton num={num} onPress={digit => () => add(digit)} />}
      corner={
        <PictureKey size={amountKeySize} source={pictures.padDot} name={controlName('point')} onPress={() => comma()} />
      }
      onOtherKey={key => {
        if (key === '.') comma();
        if (key === ',') comma(key);
      }}
    />
  );
}
