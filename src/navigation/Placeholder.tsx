import {useState} from 'react';
import {View} from 'react-native';
import {controlName} from '@/components/controlNames';
import {GradientNavBar} from '@/components/GradientNavBar';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {codeFiles} from '@/platform/codeFiles';
import {s} from '@/theme/styles';
import {Notice} from './Notice';
import {barOf, openScenes} from './router';
import type {SceneKey} from './sceneKeys';

type PlaceholderProps = {sceneKey: SceneKey} & (
  | {
      /** The screen's code could not be fetched, which only happens in a browser. */
      retry: () => Promise<unknown>;
      leave?: never;
    }
  | {
      /** The screen failed while it was drawn: leads on. */
      leave: () => void;
      retry?: never;
    }
);

/** Stands in for a screen that can't be shown. */
export function Placeholder({sceneKey, retry, leave}: PlaceholderProps) {
  const [triedAgain, setTriedAgain] = useState(false);
  const hasBar = barOf({sceneKey, attributes: {}}) !== undefined;
  const {network_error, server_error} = LocaleKeys.error.api.app;
  const draw = () => {
    if (leave) return <Notice message={translate(server_error)} onPress={leave} />;
    const message = translate(network_error);
    // The host may have a newer build by now, in which the file has another name.
    if (triedAgain) return <Notice message={message} button={controlName('reload')} onPress={codeFiles.reload} />;
    return <Notice message={message} onPress={() => retry().catch(() => setTriedAgain(true))} />;
  };
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton={!hasBar && openScenes().length > 1} />
      {draw()}
    </View>
  );
}
