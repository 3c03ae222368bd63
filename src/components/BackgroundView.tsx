/*
 * Lays a page over a two-part backdrop, with an optional button beneath the content. The same
 * content goes into a picture background when `source` is given, and into a plain view otherwise.
 */
import type {ImageSourcePropType} from 'react-native';
import {View, type ViewProps} from 'react-native';
import {s} from '@/theme/styles';
import {BottomGradientButton} from './BottomGradientButton';
import {ImageBackground} from './ImageBackground';

interface BackgroundViewProps extends ViewProps {
  source?: ImageSourcePropType;
  /** The lower half of the screen is white. */
  halfPrimary?: boolean;
  /**
   * Without this, the button's text and handler have no effect.
   */
  showBottomButton?: boolean;
  bottomButtonText?: string;
  bottomButtonOnPress?: () => void;
}

export function BackgroundView({
  source,
  style,
  children,
  halfPrimary = true,
  showBottomButton = false,
  bottomButtonText,
  bottomButtonOnPress,
  ...rest
}: BackgroundViewProps) {
  // The backdrop comes first, so it is painted behind the children, and it lets touches through.
  // With `halfPrimary` false its lower half stays clear and the surface shows.
  const content = (
    <>
      <View style={[s.absolute_fill, {pointerEvents: 'none'}]}>
        <View style={s.flx_i} />
        <View style={[s.flx_i, halfPrimary && s.bg_white]} />
      </View>
      <View style={[s.flx_i, s.pt2]}>{children}</View>
      {showBottomButton && (
        <BottomGradientButton text={bottomButtonText} onPress={bottomButtonOnPress} style={[s.ml3, s.mr3, s.mb3]} />
      )}
    </>
  );
  // The caller's style comes last and can replace the dark colour.
  const surface = [s.flx_i, s.bg_primary_dark, style];
  return source ? (
    <ImageBackground source={source} style={surface}>
      {content}
    </ImageBackground>
  ) : (
    <View {...rest} style={surface}>
      {content}
    </View>
  );
}
