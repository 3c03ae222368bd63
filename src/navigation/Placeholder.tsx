import {View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {bankGradient} from '@/components/gradients';
import {NotYet} from '@/components/NotYet';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {barOf, openScenes} from './router';
import type {SceneKey} from './sceneKeys';

interface PlaceholderProps {
  sceneKey: SceneKey;
  /** Given when the screen exists but its code could not be fetched, which only happens in a browser. */
  retry?: () => void;
}

/** Stands in for a screen that is not there. */
export function Placeholder({sceneKey, retry}: PlaceholderProps) {
  const hasBar = barOf({sceneKey, attributes: {}}) !== undefined;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton={!hasBar && openScenes().length > 1} />
      {retry ? (
        <>
          <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
            <Text role="alert" style={s.tc}>
              {translate(LocaleKeys.error.api.app.network_error)}
            </Text>
          </View>
          <BottomGradientButton
            {...bankGradient}
            text={translate(LocaleKeys.components.alert.button.ok)}
            textStyle={s.white}
            style={{margin: 16}}
            onPress={retry}
          />
        </>
      ) : (
        <NotYet />
      )}
    </View>
  );
}
