/*
 * Draws the picture, the logo and two buttons, and leaves both decisions to its caller. A nearly
 * opaque white layer lies over the background, so the picture shows through only faintly.
 */
import {Image, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {ImageBackground} from '@/components/ImageBackground';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';

/**
 * Only the keys are picked when the module loads; the texts are translated at each render, in the
 * locale of that moment.
 */
const {login, signup} = LocaleKeys.containers.tutorial.button;
const margins = {marginHorizontal: 16, marginBottom: 16};

/** What somebody new sees: whose wallet this is, and the two ways in. */
export function Welcome({onLogin, onSignUp}: {onLogin: () => void; onSignUp: () => void}) {
  // The logo's box follows the screen: on one of 420 by 840 it is 300 wide and 280 high.
  const {width, height} = Metrics.screen;
  return (
    <ImageBackground source={pictures.bgBravik} style={[s.flx_i, {backgroundColor: Colors.bravik}]}>
      <View style={[s.flx_i, {backgroundColor: 'rgba(255, 255, 255, 0.9)'}]}>
        <View style={[s.flx_i, s.aic, s.jcc]}>
          <Image source={pictures.logoVelune} style={[s.rm_contain, {width: width / 1.4, height: height / 3}]} />
        </View>
        <BottomGradientButton text={translate(login)} onPress={onLogin} style={margins} />
        <BottomGradientButton
          text={translate(signup)}
          color={[Colors.fadeORANGE, Colors.orange]}
          onPress={onSignUp}
          style={margins}
        />
      </View>
    </ImageBackground>
  );
}
