/*
 * Shows an explanation and a single button for the citizen id, which opens the info page. The page
 * keeps no state, dispatches nothing and sends no request. The scene is opened without parameters,
 * so a second kind of proof would need its own way to tell the info page what was picked.
 */
import {View} from 'react-native';
import {Button} from '@/components/Button';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

/** Asks what the customer proves the identity with. No page leads here. */
export function RegisterNationality() {
  const {title, detail, button} = LocaleKeys.containers.register.nationality;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton textTitle={translate(title)} />
      <View style={[s.flx_i, s.jcc, s.ph3]}>
        <Text style={[s.f4, s.tc, s.mb3]}>{translate(detail)}</Text>
        <Button
          onPress={() => router.open(SceneKeys.register.info)}
          style={[s.h_button, s.aic, s.jcc, {borderWidth: 2, borderRadius: 10, borderColor: Colors.bravik}]}
        >
          <Text style={[s.f4, s.b, {color: Colors.bravik}]}>{translate(button.citizen_id)}</Text>
        </Button>
      </View>
    </View>
  );
}
