import {Image, ScrollView, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {LoginActions} from '@/state/login';
import {s, sizes} from '@/theme/styles';

/** The end of the registration. The customer is logged in, and the only way leads on. */
export function RegisterSuccess() {
  const dispatch = useDispatch();
  const enter = () => {
    dispatch(LoginActions.loginSuccess());
    router.open(SceneKeys.main, {type: 'reset'});
  };

  const texts = LocaleKeys.containers.register.register_success;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <ScrollView contentContainerStyle={[s.flx_grow, s.aic, s.jcc, s.pa3]}>
        <Image source={pictures.iconAcceptOrg} style={[s.rm_contain, {width: sizes.w4, height: sizes.h4}]} />
        <Text role="heading" style={[s.f3, s.b, s.tc, s.mv3]}>
          {translate(texts.register_success)}
        </Text>
        <Image source={pictures.line} style={[s.rm_stretch, {width: '80%', height: 2}]} />
        <View style={s.mt3}>
          {[texts.sub_title1, texts.sub_title2, texts.sub_title3].map(line => (
            <Text key={line} style={[s.tc, s.black_80]}>
              {translate(line)}
            </Text>
          ))}
        </View>
      </ScrollView>
      <BottomGradientButton style={s.ma3} text={translate(texts.button_main)} onPress={enter} />
    </View>
  );
}
