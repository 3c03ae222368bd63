import {type ReactNode, useRef} from 'react';
import {Image, type ImageSourcePropType, type StyleProp, View, type ViewStyle} from 'react-native';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {s, sizes} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {controlName} from './controlNames';
import {Text} from './Text';
import {useTouchedKey} from './useTouchedKey';
import {useTypedKeys} from './useTypedKeys';

/** Diameter of a key and width of its cell, in theme steps of `h3`. */
interface KeySize {
  circle: number;
  cell: number;
}

interface KeyProps extends ButtonProps {
  size: KeySize;
}

function Key({size, style, ...rest}: KeyProps) {
  const circle = {width: size.circle * sizes.h3, maxWidth: '100%', aspectRatio: 1, borderRadius: sizes.h4} as const;
  return (
    <Cell size={size}>
      <Button {...rest} style={[s.aic, s.jcc, circle, style]} pressedStyle={{backgroundColor: '#DFF5F5'}} />
    </Cell>
  );
}

/** Cells share a narrow screen instead of leaving it. */
const Cell = ({size, children}: {size: KeySize; children?: ReactNode}) => (
  <View style={[s.aic, {width: size.cell * sizes.h3, flexShrink: 1}]}>{children}</View>
);

export interface DigitKeyProps {
  num: number;
  /** Called while drawing; gives the handler of the key's presses. */
  onPress: (num: number) => () => void;
  style?: StyleProp<ViewStyle>;
  /** A second, small line under the digit. */
  textChar?: string;
}

export function DigitKey({num, onPress, textChar, ...rest}: DigitKeyProps & {size: KeySize}) {
  return (
    <Key {...rest} {...useTouchedKey(onPress(num))}>
      <Text style={[s.f1, {color: Colors.bravik}]}>{num}</Text>
      {textChar && <Text style={[s.white, {fontSize: 14, marginTop: -10}]}>{textChar}</Text>}
    </Key>
  );
}

interface PictureKeyProps {
  source: ImageSourcePropType;
  name: string;
  onPress?: () => void;
}

export function PictureKey({source, name, ...rest}: PictureKeyProps & {size: KeySize}) {
  return (
    <Key {...rest} aria-label={name}>
      <Image source={source} style={[s.rm_contain, {height: 0.75 * sizes.h2, width: '60%'}]} />
    </Key>
  );
}

interface KeypadProps {
  size: KeySize;
  add: (digit: number) => void;
  del: () => void;
  /** The key at the bottom left; an empty cell when absent. */
  corner?: ReactNode;
  /** Gets the keys of a keyboard that are neither digits nor Backspace. */
  onOtherKey?: (key: string) => void;
  digitKey: (num: number) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Ten digits and a delete key in four rows, which a keyboard can type into as well. */
export function Keypad({size, add, del, corner, onOtherKey, digitKey, style}: KeypadProps) {
  const pad = useRef<View>(null);
  useTypedKeys(pad, key => {
    if (/^[0-9]$/.test(key)) add(Number(key));
    else if (key === 'Backspace') del();
    else onOtherKey?.(key);
  });
  return (
    <View ref={pad} style={style}>
      {[1, 4, 7].map(first => (
        <View key={first} style={[s.flx_row, s.jcc]}>
          {digitKey(first)}
          {digitKey(first + 1)}
          {digitKey(first + 2)}
        </View>
      ))}
      <View style={[s.flx_row, s.jcc]}>
        {corner || <Cell size={size} />}
        {digitKey(0)}
        <PictureKey size={size} source={pictures.padDelIcon} name={controlName('deleteDigit')} onPress={del} />
      </View>
    </View>
  );
}
