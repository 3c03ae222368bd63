import {Children, createContext, type ReactNode, useContext} from 'react';
import {Text as PlatformText, type TextProps as PlatformTextProps} from 'react-native';
import {secondTaps} from '@/platform/secondTaps';
import {fonts} from '@/theme/fonts';
import {sizes} from '@/theme/styles';
import {tamed} from '@/util/displayText';
import {lettering} from './lettering';
import {pressKeys} from './pressKeys';

export interface TextProps extends Omit<PlatformTextProps, 'onPress'> {
  onPress?: () => void;
}

/** Blanks beside a line's end would push a centred line aside. */
const drawn = (text: string) => tamed(text).replace(/ *\n */g, '\n');

const drawnAll = (children: ReactNode) =>
  Children.map(children, child => (typeof child === 'string' ? drawn(child) : child));

/** Room for a finger around a line that can be pressed. */
const finger = {minWidth: 44, paddingVertical: 10};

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
        onPress={secondTaps.guard(onPress)}
        numberOfLines={numberOfLines}
        style={lettering([basic, onPress && !continues && finger, style], numberOfLines !== undefined)}
      >
        {drawnAll(children)}
      </PlatformText>
    </InText.Provider>
  );
}
