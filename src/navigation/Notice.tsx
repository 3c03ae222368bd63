/*
 * Draws a message with an optional picture and a single button below, which hands the press to the
 * caller. It keeps no state of its own.
 */
import {Image, type ImageSourcePropType, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {bankGradient} from '@/components/gradients';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';

interface NoticeProps {
  /** Stands above the message. */
  picture?: ImageSourcePropType;
  /**
   * Shown as given, so the caller has to translate it.
   */
  message: string;
  /** "OK" when missing. */
  button?: string;
  onPress: () => void;
}

/** What a page says that has nothing else to show, and the way on. */
export function Notice({
  picture,
  message,
  button = translate(LocaleKeys.components.alert.button.ok),
  onPress,
}: NoticeProps) {
  // The default label is looked up at each drawing and follows the language. Only `undefined`
  // brings it in; an empty string stays empty.
  return (
    <>
      <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
        {picture && <Image source={picture} style={[s.w3, s.h3, s.rm_contain, s.mb3]} />}
        <Text role="alert" style={[s.f4, s.tc]}>
          {message}
        </Text>
      </View>
      <BottomGradientButton
        {...bankGradient}
        text={button}
        textStyle={s.white}
        style={[s.mh3, s.mt2, s.mb3]}
        onPress={onPress}
      />
    </>
  );
}
