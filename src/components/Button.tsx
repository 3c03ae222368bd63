import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {secondTaps} from '@/platform/secondTaps';
import {spaceKey} from './pressKeys';

export interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Added while the button is held down; a fading face when absent. */
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * The touchable box inside everything that can be pressed, never smaller than a finger needs. Its name is the text in
 * it, or `aria-label`.
 */
export function Button(props: ButtonProps) {
  const {style, pressedStyle = {opacity: 0.65}, onPress, disabled = false, 'aria-selected': selected, ...rest} = props;
  const isButton = rest.role === undefined || rest.role === 'button';
  const press = onPress && (() => onPress());
  const isRow = StyleSheet.flatten(style)?.flexDirection?.startsWith('row');
  return (
    <Pressable
      role="button"
      {...rest}
      // What phones call a selected button is a pressed one to browsers.
      {...(isButton ? {'aria-pressed': selected, accessibilityState: {selected}} : {'aria-selected': selected})}
      {...(!isButton && !disabled && spaceKey(press))}
      disabled={disabled}
      onPress={secondTaps.guard(press)}
      style={({pressed}) => [styles.finger, !isRow && styles.middle, style, pressed && pressedStyle]}
    />
  );
}

const styles = StyleSheet.create({
  finger: {minWidth: 44, minHeight: 44},
  // What is lower than a finger stands in the middle of the box.
  middle: {justifyContent: 'center'},
});
