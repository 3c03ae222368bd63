import {Children, createContext, type ReactNode, useContext} from 'react';
import {Text as PlatformText, type TextProps as PlatformTextProps} from 'react-native';
import {fonts} from '@/theme/fonts';
import {sizes} from '@/theme/styles';
import {lettering} from './lettering';
import {pressKeys} from './pressKeys';

export interface TextProps extends Omit<PlatformTextProps, 'onPress'> {
  onPress?: () => void;
}

// A name that holds marks of the writing direction could reorder the digits that stand after it.
const directionMarks = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;
const withoutDirectionMarks = (children: ReactNode) =>
  Children.map(children, child => (typeof child === 'string' ? child.replace(directionMarks, '') : child));

const InText = createContext(false);

/** A text; a `Text` inside another continues it, taking over what its own style leaves open. */
export function Text({style, onPress, children, ...rest}: TextProps) {
  const continues = useContext(InText);
  const basic = !continues && {fontFamily: fonts.default, fontSize: sizes.f5, color: 'black'};
  return (
    <InText.Provider value={true}>
      <PlatformText
        role={onPress && 'button'}
        {...rest}
        {...pressKeys(onPress)}
        onPress={onPress}
        style={lettering([basic, style])}
      >
        {withoutDirectionMarks(children)}
      </PlatformText>
    </InText.Provider>
  );
}
