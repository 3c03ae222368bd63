import {type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {sizes} from '@/theme/styles';
import {Circle, Path, Svg} from './svg';

const ring = 'M12 2.75a9.25 9.25 0 1 0 0 18.5a9.25 9.25 0 1 0 0-18.5z';
const glyphs = {
  'angle-left': 'M15 4.5 7.5 12l7.5 7.5',
  'angle-right': 'M9 4.5l7.5 7.5L9 19.5',
  bars: 'M3.5 6h17M3.5 12h17M3.5 18h17',
  check: 'M4.5 12.75 9.75 18 19.5 6.75',
  'check-circle': `${ring}M7.75 12.25l3 3 5.5-6`,
  'circle-o': ring,
  'times-circle': `${ring}M9 9l6 6M15 9l-6 6`,
};

export type IconName = keyof typeof glyphs | 'circle';

/** A glyph that takes colour and size from the text style it is given. */
export function Icon({name, style}: {name: IconName; style?: StyleProp<TextStyle>}) {
  const {color = 'black', fontSize = sizes.f4, ...frame} = StyleSheet.flatten(style) ?? {};
  const ink = String(color);
  return (
    <View style={frame} aria-hidden>
      <Svg viewBox="0 0 24 24" width={fontSize} height={fontSize}>
        {name === 'circle' ? (
          <Circle cx={12} cy={12} r={10} fill={ink} />
        ) : (
          <Path
            d={glyphs[name]}
            fill="none"
            stroke={ink}
            strokeWidth={1.75}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        )}
      </Svg>
    </View>
  );
}
