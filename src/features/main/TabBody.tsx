import {type ComponentType, useEffect, useState} from 'react';
import {View} from 'react-native';
import {Placeholder} from '@/navigation/Placeholder';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s} from '@/theme/styles';
import {bodies, type TabId} from './tabs';

/** The body of a tab. Once drawn it stays as it is while other tabs are shown. */
export function TabBody({tab, shown}: {tab: TabId; shown: boolean}) {
  const load = bodies[tab];
  const [Body, setBody] = useState<ComponentType>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (!load || failed) return;
    load().then(
      body => setBody(() => body),
      // Only a browser can fail here: it fetches the code when the tab is first opened.
      () => setFailed(true),
    );
  }, [load, failed]);

  return (
    <View style={[s.flx_i, !shown && {display: 'none'}]}>
      {Body && <Body />}
      {(failed || !load) && <Placeholder sceneKey={SceneKeys.main} retry={load && (() => setFailed(false))} />}
    </View>
  );
}
