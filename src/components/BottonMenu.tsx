/*
 * Draws a menu entry: a picture with its text centred below, the whole of it pressable.
 */
import {Image, type ImageSourcePropType} from 'react-native';
import {s} from '@/theme/styles';
import type {BottomButtonProps} from './BottomButton';
import {Button} from './Button';
import {NormalText} from './NormalText';

interface BottonMenuProps extends BottomButtonProps {
  imageSource?: ImageSourcePropType;
}

export function BottonMenu({text, textStyle, imageSource, style, ...rest}: BottonMenuProps) {
  // The border style comes after the caller's and wins, whereas `textStyle` comes last and
  // overrides the text's defaults.
  return (
    <Button {...rest} style={[style, s.b__black_20]}>
      <Image source={imageSource} style={s.asc} />
      <NormalText style={[s.black, s.tc, s.mt2, textStyle]}>{text}</NormalText>
    </Button>
  );
}
