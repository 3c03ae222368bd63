import {View} from 'react-native';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {s} from '@/theme/styles';
import {barOf} from './router';
import type {SceneKey} from './sceneKeys';

/** Stands in for a screen that is not built yet. */
export function Placeholder({sceneKey}: {sceneKey: SceneKey}) {
  const hasBar = barOf({sceneKey, attributes: {}});
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton={!hasBar} />
      <View style={[s.flx_i, s.aic, s.jcc, s.pa4]}>
        <Text style={[s.f4, s.accent]}>{sceneKey}</Text>
      </View>
    </View>
  );
}
