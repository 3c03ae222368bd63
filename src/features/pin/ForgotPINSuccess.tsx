import {Image, View} from 'react-native';
import {BottomButton} from '@/components/BottomButton';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s, sizes} from '@/theme/styles';

export function ForgotPINSuccess() {
  const {title, button} = LocaleKeys.containers.forgotPin.success;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <View style={[s.flx_i, s.aic, s.jcc, s.pa3]}>
        <Image source={pictures.iconAcceptOrg} style={[s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
        <Text role="heading" style={[s.f3, s.tc, s.mv3]}>
          {translate(title)}
        </Text>
        <Image source={pictures.line} style={[s.rm_stretch, {width: '80%', height: 2}]} />
      </View>
      <BottomButton
        text={translate(button.login)}
        style={s.ma3}
        onPress={() => router.open(SceneKeys.tutorial, {type: 'reset'})}
      />
    </View>
  );
}
