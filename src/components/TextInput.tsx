import type {ReactNode, Ref} from 'react';
import {
  Image,
  type ImageSourcePropType,
  TextInput as PlatformTextInput,
  type TextInputProps as PlatformTextInputProps,
  type StyleProp,
  View,
  type ViewStyle,
} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {fonts} from '@/theme/fonts';
import {s, sizes} from '@/theme/styles';
import {Button} from './Button';
import {lettering} from './lettering';

export type TextInputHandle = PlatformTextInput;

export interface TextInputProps extends PlatformTextInputProps {
  ref?: Ref<TextInputHandle>;
  leftImage?: ImageSourcePropType;
  /** A picture at the right end; with `clearnumber` it is a button. */
  rightImage?: ImageSourcePropType;
  /** What the right picture's button does, in a word. The forms' buttons there open the favourites. */
  rightImageLabel?: string;
  clearnumber?: () => void;
  /** Stands last in the row. */
  renderRight?: () => ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The plain row of an input, with room for pictures beside it. */
export function TextInput(props: TextInputProps) {
  const {leftImage, rightImage, rightImageLabel, clearnumber, renderRight, containerStyle, style, ...rest} = props;
  const picture = [s.h1, s.w1, s.rm_contain];
  const side = [s.aic, s.jcc, {width: Math.max(44, sizes.w2)}];
  return (
    <View style={[s.flx_row, containerStyle]}>
      {leftImage && (
        <View style={side}>
          <Image source={leftImage} style={picture} />
        </View>
      )}
      <PlatformTextInput
        autoCapitalize="none"
        autoComplete="off"
        placeholderTextColor="#767676"
        {...rest}
        style={[s.flx_i, {minWidth: 0, padding: 0}, lettering([s.f4, {fontFamily: fonts.default}, style])]}
      />
      {rightImage && !clearnumber && (
        <View style={side}>
          <Image source={rightImage} style={picture} />
        </View>
      )}
      {rightImage && clearnumber && (
        <Button
          aria-label={rightImageLabel ?? translate(LocaleKeys.containers.favorite.favorite)}
          style={side}
          onPress={clearnumber}
        >
          <Image source={rightImage} style={picture} />
        </Button>
      )}
      {renderRight?.()}
    </View>
  );
}
