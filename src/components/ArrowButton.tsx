/*
 * Draws a pressable row with an optional round picture and up to two lines of text at the left,
 * and an arrow at the right.
 */
import {Image, type ImageSourcePropType, View} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {cardLook} from './cardLook';
import {NormalText} from './NormalText';

interface ArrowButtonProps extends Omit<ButtonProps, 'children'> {
  text?: string;
  subtitleText?: string;
  /**
   * The subtitle needs this flag as well as its text; the text alone shows nothing.
   */
  showSubtitleText?: boolean;
  image?: ImageSourcePropType;
  /**
   * Likewise, `image` is drawn only when this is set.
   */
  showImage?: boolean;
}

export function ArrowButton(props: ArrowButtonProps) {
  const {text, subtitleText, showSubtitleText, image, showImage, style, ...rest} = props;
  // The caller's style stands before the row's own, so white background, border and padding win
  // over it.
  return (
    <Button {...rest} style={[s.h_button, style, cardLook(), s.bg_white, s.ba, s.flx_row, s.aic, s.jcsb, s.pa3]}>
      <View style={[s.flx_row, s.aic]}>
        {showImage && <Image source={image} style={{width: 48, height: 48, borderRadius: 24, resizeMode: 'contain'}} />}
        <View>
          <NormalText style={s.black_50}>{text}</NormalText>
          {showSubtitleText && <NormalText style={s.black_80}>{subtitleText}</NormalText>}
        </View>
      </View>
      <Image source={pictures.arrowRight} />
    </Button>
  );
}
