import type {ReactNode} from 'react';
import {Pressable, type PressableProps, type StyleProp, type ViewStyle} from 'react-native';

export interface ButtonProps extends Omit<PressableProps, 'style' | 'children' | 'onPress'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Added while the button is held down; a fading face when absent. */
  pressedStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The touchable box inside everything that can be pressed. Its name is the text in it, or `aria-label`. */
export function Button({style, pressedStyle = {opacity: 0.65}, onPress, disabled = false, ...rest}: ButtonProps) {
  return (
    <Pressable
      role="button"
      // What phones call a selected button is a pressed one to browsers.
      aria-pressed={rest['aria-selected']}
      {...rest}
      disabled={disabled}
      onPress={onPress && (() => onPress())}
      style={({pressed}) => [style, pressed && pressedStyle]}
    />
  );
}
