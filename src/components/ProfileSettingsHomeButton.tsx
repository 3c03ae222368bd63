/*
 * Draws a settings row in one of two shapes, built from the same label and dividing line. With
 * `showSwitch` it is a plain view whose switch calls `callbackAsync`; otherwise the whole row is a
 * button that ends in an arrow. In both, `style` goes to the inner row and not to the outer box.
 */
import {Image, type StyleProp, View, type ViewStyle} from 'react-native';
import {pictures} from '@/img/pictures';
import {s} from '@/theme/styles';
import {Button, type ButtonProps} from './Button';
import {Switch} from './Switch';
import {Text} from './Text';

interface ProfileSettingsHomeButtonProps extends Omit<ButtonProps, 'children' | 'style'> {
  text: string;
  /** What is chosen, beside the arrow. */
  language?: string;
  /** A switch takes the place of the arrow, and the row itself can't be pressed. */
  showSwitch?: boolean;
  switchValue?: boolean;
  callbackAsync?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A row of the settings. */
export function ProfileSettingsHomeButton(props: ProfileSettingsHomeButtonProps) {
  const {text, language, showSwitch, switchValue = false, callbackAsync, style, ...rest} = props;
  const label = <Text style={[s.f4, s.flx_i, s.pv2]}>{text}</Text>;
  const line = <View style={styles.line} />;
  // Neither `language` nor the button props in `rest` are used in this shape, so an `onPress`
  // given to the row does nothing here.
  if (showSwitch) {
    return (
      <View style={s.bg_white}>
        <View style={[s.flx_row, s.aic, s.ph3, styles.row, style]}>
          {label}
          <Switch aria-label={text} isOn={switchValue} onPress={callbackAsync} />
        </View>
        {line}
      </View>
    );
  }
  return (
    <Button {...rest} style={s.bg_white}>
      <View style={[s.flx_row, s.aic, s.ph3, styles.row, style]}>
        {label}
        {language ? <Text style={[s.f4, s.black_60, s.mr3]}>{language}</Text> : null}
        <Image source={pictures.arrowRight} style={[s.rm_contain, {width: 16, height: 16}]} />
      </View>
      {line}
    </Button>
  );
}

const styles = {
  row: {minHeight: 56},
  line: {height: 2, marginLeft: 16, backgroundColor: '#EEEEEE'},
} as const;
