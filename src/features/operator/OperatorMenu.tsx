/*
 * Lists the services of a mobile operator as rows and opens the scene of the one pressed. The rows
 * come from the server by way of the scene's props, while `operator` tells which keys have a scene
 * and a logo. Touching a row moves the highlight and may change the logo above. If there is a
 * reason not to sell, an alert gives it after the opening animation and then leads back.
 */
import {useEffect, useState} from 'react';
import {Image, ScrollView, View} from 'react-native';
import {serverAddress} from '@/api/client';
import {Button} from '@/components/Button';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene, router} from '@/navigation/router';
import type {SceneProps} from '@/navigation/sceneProps';
import {deferred} from '@/platform/deferred';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {listed} from '@/util/objectUtils';
import {Logo} from './OperatorPage';
import type {Operator} from './operators';

type OperatorMenuProps = SceneProps['BillPaymentAisMain'] & {operator: Operator};

/** What an operator offers at the moment. Whoever comes when it is closed is told why, and led back. */
export function OperatorMenu({operator, is_active, warning_message, menus}: OperatorMenuProps) {
  const services = listed(menus);
  // The highlight goes by index, as a key may come twice, and the logo goes by key.
  const [touched, setTouched] = useState({index: 0, key: ''});
  const closed = translate(LocaleKeys.label.warning.out_of_service);
  // The warning of an inactive operator comes before the general text for an empty menu. The
  // reason is fixed at the first render, so new props raise no second alert.
  const [reason] = useState((!is_active && warning_message) || (services.length === 0 && closed));
  useEffect(() => {
    if (reason) return deferred.afterAnimations(() => AlertUtils.alertWithoutCancel(reason, router.back));
  }, [reason]);

  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(operator.title)} />
      <View style={[s.aic, s.pv3]}>
        <Logo picture={operator.services[touched.key]?.logo ?? operator.logo} size={96} />
      </View>
      <ScrollView style={s.flx_i} contentContainerStyle={s.flx_grow}>
        {services.map(({key, nameTH, nameEN, status}, index) => {
          // Every locale but TH gets the English name, which also becomes the title of the next
          // page.
          const name = getCurrentLocale() === 'TH' ? nameTH : nameEN;
          const highlight = {backgroundColor: operator.highlight};
          const touch = () => setTouched({index, key});
          return (
            <Button
              // biome-ignore lint/suspicious/noArrayIndexKey: the server may name a service twice
              key={index}
              onPressIn={touch}
              onPress={() => {
                // Repeats what the press-in did, for presses that are reported without one.
                touch();
                const service = operator.services[key];
                // A key that the operator's table does not know only moves the highlight. The
                // `status` of a row dims its name but does not stop the press.
                if (service) openScene(service.scene, {menu_title: name});
              }}
              pressedStyle={highlight}
              style={[s.ph3, s.pv2, s.bb, {borderColor: Colors.line}, index === touched.index && highlight]}
            >
              <Text style={[s.f4, status ? s.black : s.black_50]}>{name}</Text>
            </Button>
          );
        })}
        {services.length === 0 && (
          <View style={[s.flx_i, s.jcc]}>
            <Text role="status" style={[s.f4, s.b, s.tc]}>
              {closed}
            </Text>
          </View>
        )}
      </ScrollView>
      <Image
        source={{uri: serverAddress(`${operator.banner}/${getCurrentLocale()}`)}}
        style={[s.rm_contain, s.ma3, {height: Metrics.screen.height / 5}]}
      />
    </View>
  );
}
