import {useEffect, useReducer, useState} from 'react';
import {View} from 'react-native';
import {Placeholder} from '@/navigation/Placeholder';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s} from '@/theme/styles';
import {bodyOf, fetchBody, hasBody} from './tabBodies';
import type {TabId} from './tabs';

/** The body of a tab. Once drawn it stays as it is while other tabs are shown. */
export function TabBody({tab, shown}: {tab: TabId; shown: boolean}) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [failed, setFailed] = useState(false);
  const Body = bodyOf(tab);

  useEffect(() => {
    if (bodyOf(tab) || failed) return;
    // Only a browser can fail here: it fetches the code when the tab is first opened.
    fetchBody(tab).then(redraw, () => setFailed(true));
  }, [tab, failed]);

  return (
    <View style={[s.flx_i, !shown && {display: 'none'}]}>
      {Body && <Body />}
      {(failed || !hasBody(tab)) && (
        <Placeholder sceneKey={SceneKeys.main} retry={hasBody(tab) ? () => setFailed(false) : undefined} />
      )}
    </View>
  );
}
