import {Image, type ImageSourcePropType, View} from 'react-native';
import {GradientButton} from '@/components/GradientButton';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import type {LocaleKey} from '@/i18n/localeKeys';
import {window} from '@/platform/window';
import {Metrics, s, sizes} from '@/theme/styles';

interface HomeButtonProps {
  picture: ImageSourcePropType;
  /** One line each; one that has no words in the current language is left out. */
  texts: LocaleKey[];
  small?: boolean;
  onPress: () => void;
}

export function HomeButton({picture, texts, small = false, onPress}: HomeButtonProps) {
  const {width, height} = Metrics.screen;
  const side = width / 4;
  // Long phones and their users may have larger letters, but no larger buttons.
  const fontSize = Math.min(small ? sizes.f6 : sizes.f5, (side * (small ? 0.165 : 0.19)) / window.textScale());
  return (
    <GradientButton onPress={onPress} style={[s.aic, s.br3, {width: side, height: side, paddingVertical: side * 0.06}]}>
      <Image source={picture} style={[s.rm_contain, {width: width / 10, height: Math.min(height / 15, side * 0.42)}]} />
      {/* However many lines there are, the pictures of all buttons stand at the same height. */}
      <View style={[s.flx_i, s.jcc]}>
        {texts.map(translate).map(
          line =>
            line && (
              <Text key={line} style={[s.white, s.tc, {fontSize, lineHeight: fontSize * 1.1}]}>
                {line}
              </Text>
            ),
        )}
      </View>
    </GradientButton>
  );
}
