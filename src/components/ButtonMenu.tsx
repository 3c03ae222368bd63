import {Image, type ImageSourcePropType, StyleSheet, View} from 'react-native';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {Text} from './Text';

interface ButtonMenuProps extends Omit<ButtonProps, 'style' | 'children'> {
  text?: string;
  imageSource?: ImageSourcePropType;
}

/** A row of a menu: picture and text in a frame, covered in grey while it is not offered. */
export function ButtonMenu({text, imageSource, disabled = false, ...rest}: ButtonMenuProps) {
  return (
    <Button {...rest} disabled={disabled} style={s.mt2}>
      <View style={[s.flx_row, s.aic, s.bg_white, styles.row, {borderColor: disabled ? '#B9B9B9' : '#013CA6'}]}>
        <Image source={imageSource} style={styles.picture} />
        <Text style={[s.b, s.f3, s.flx_i, styles.text, {color: disabled ? '#737373' : '#013CA6'}]}>{text}</Text>
        {disabled && <View style={styles.cover} />}
      </View>
    </Button>
  );
}

const styles = StyleSheet.create({
  row: {marginHorizontal: 10, paddingVertical: 10, borderRadius: 10, borderWidth: 2},
  picture: {width: 30, height: 30, marginLeft: 10, resizeMode: 'stretch'},
  text: {marginLeft: 20},
  cover: {...StyleSheet.absoluteFill, borderRadius: 8, backgroundColor: '#DEDEDE', opacity: 0.6},
});
