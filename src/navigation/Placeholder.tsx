import {useState} from 'react';
import {View} from 'react-native';
import {BusyOverlay} from '@/components/BusyOverlay';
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
  const hasBar = barOf({sceneKey, attributes: {}}) !== undefined;
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar leftButton={!hasBar && openScenes().length > 1} />
      {leave ? (
        <Notice message={translate(LocaleKeys.error.api.app.server_error)} onPress={leave} />
      ) : (
        <NotFetched retry={retry} />
      )}
    </View>
  );
}

function NotFetched({retry}: {retry: () => Promise<unknown>}) {
  const [trying, setTrying] = useState(false);
  const [canReload, setCanReload] = useState(false);
  const message = translate(LocaleKeys.error.api.app.network_error);

  const checkHost = async () => {
    const isThere = await codeFiles.canReload();
    setCanReload(isThere);
    return isThere;
  };
  const tryAgain = async () => {
    setTrying(true);
    // A host that answers without the file may have a newer build by now, in which the file has another name.
    await retry().catch(checkHost);
    setTrying(false);
  };
  const reload = async () => {
    if (await checkHost()) codeFiles.reload();
  };
  return (
    <View style={s.flx_i}>
      <BusyOverlay busy={trying}>
        {canReload ? (
          <Notice message={message} button={controlName('reload')} onPress={reload} />
        ) : (
          <Notice message={message} button={controlName('tryAgain')} onPress={tryAgain} />
        )}
      </BusyOverlay>
    </View>
  );
}
