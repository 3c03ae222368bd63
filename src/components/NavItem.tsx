/*
 * Makes a button with one face, chosen from icon, text and picture, and guards its press with
 * `moves`. Other button props pass through, and a caller's `hitSlop` replaces the default of 8.
 */
import {Image, type ImageSourcePropType, type ImageStyle, type StyleProp, type TextStyle} from 'react-native';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {Icon, type IconName} from './Icon';
import {moves} from './moves';
import {Text} from './Text';

export interface NavItemProps extends Omit<ButtonProps, 'children'> {
  iconName?: IconName;
  iconStyle?: StyleProp<TextStyle>;
  text?: string;
  textStyle?: StyleProp<TextStyle>;
  imageSource?: ImageSourcePropType;
  imageStyle?: StyleProp<ImageStyle>;
}

/** A button of a navigation bar: an icon, else a text, else a picture. Without a text it needs an `aria-label`. */
export function NavItem(props: NavItemProps) {
  const {iconName, iconStyle, text, textStyle, imageSource, imageStyle, style, onPress, ...rest} = props;
  // The first one given wins, so an icon hides a text passed along with it. An empty text counts
  // as absent and lets the picture through.
  const face = () => {
    if (iconName) return <Icon name={iconName} style={[s.f2, iconStyle]} />;
    if (text) return <Text style={[s.white, s.f4, s.tc, textStyle]}>{text}</Text>;
    if (imageSource) return <Image source={imageSource} style={[s.w2, s.h2, s.rm_contain, imageStyle]} />;
    return null;
  };
  // A press while `moves` is held is dropped, not kept for later. Without `onPress` the button
  // gets no handler at all.
  return (
    <Button hitSlop={8} {...rest} onPress={onPress && (() => moves.isHeld() || onPress())} style={[s.aic, style]}>
      {face()}
    </Button>
  );
}
