import {Children, createContext, type ReactNode, useContext} from 'react';
import {Text as PlatformText, type TextProps as PlatformTextProps} from 'react-native';
import {fonts} from '@/theme/fonts';
import {sizes} from '@/theme/styles';
import {lettering} from './lettering';
import {pressKeys} from './pressKeys';

export interface TextProps extends Omit<PlatformTextProps, 'onPress'> {
  onPress?: () => void;
}

// Names come from other people. Marks of the writing direction could reorder the digits that stand after one, and a
// pile of accents on one letter would cover the rows around it.
const directionMarks = /[\u061C\u200E\u200F\u202A-\u202E\u2066-\u2069]/g;
const piledMarks = /(\p{Mark}{4})\p{Mark}+/gu;
const tamed = (children: ReactNode) =>
  Children.map(children, child =>
    typeof child === 'string' ? child.replace(directionMarks, '').replace(piledMarks, '$1') : child,
  );

const InText = createContext(false);

/** A text; a `Text` inside another continues it, taking over what its own style leaves open. */
export function Text({style, onPress, numberOfLines, children, ...rest}: TextProps) {
  const continues = useContext(InText);
  const basic = !continues && {fontFamily: fonts.default, fontSize: sizes.f5, color: 'black'};
  return (
    <InText.Provider value={true}>
      <PlatformText
        role={onPress && 'button'}
        {...rest}
        {...pressKeys(onPress)}
        onPress={onPress}
        numberOfLines={numberOfLines}
        style={lettering([basic, style], numberOfLines !== undefined)}
      >
        {tamed(children)}
      </PlatformText>
    </InText.Provider>
  );
}
