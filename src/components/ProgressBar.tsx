/*
 * Shows a turning picture while `progressing` is true, either alone or centred on a dark cover.
 * `style` reaches the picture in both sizes, after the size's own styles, and never the cover.
 */
import {type ImageStyle, type StyleProp, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {controlName} from './controlNames';
import {RotateImage} from './RotateImage';

export interface ProgressBarProps {
  progressing?: boolean;
  /** "fill" covers its surroundings and keeps every touch from them; "small" is the turning picture alone. */
  size?: 'fill' | 'small';
  style?: StyleProp<ImageStyle>;
}

export function ProgressBar({progressing = false, size = 'fill', style}: ProgressBarProps) {
  // This unmounts the picture, so its turning starts from the beginning the next time.
  if (!progressing) return null;
  const look = size === 'fill' ? [s.h3, s.w3, s.rm_contain] : [s.h1, s.w1, s.rm_cover];
  const picture = <RotateImage source={pictures.progress} style={[look, style]} autoStart loop />;
  return size === 'fill' ? (
    <View role="progressbar" aria-label={controlName('loading')} style={[s.absolute_fill, s.aic, s.jcc, s.bg_black_50]}>
      {picture}
    </View>
  ) : (
    picture
  );
}
