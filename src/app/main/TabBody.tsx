import {useEffect, useReducer, useState} from 'react';
import {View} from 'react-native';
import {BusyOverlay} from '@/components/BusyOverlay';
import {Catching} from '@/navigation/Catching';
import {Placeholder} from '@/navigation/Placeholder';
import {SceneKeys} from '@/navigation/sceneKeys';
import {s} from '@/theme/styles';
import {bodyOf, fetchBody} from './tabBodies';
import type {BodyId} from './tabs';

/** The body of a tab. Once drawn it stays as it is while other tabs are shown. */
export function TabBody({tab, shown}: {tab: BodyId; shown: boolean}) {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const [failed, setFailed] = useState(false);
  const Body = bodyOf(tab);

  useEffect(() => {
    // Only a browser can fail here: it fetches the code when the tab is first opened.
    if (!bodyOf(tab)) fetchBody(tab).then(redraw, () => setFailed(true));
  }, [tab]);
  const fetchAgain = () => fetchBody(tab).then(() => setFailed(false));

  return (
    <View style={[s.flx_i, !shown && {display: 'none'}]}>
      <BusyOverlay busy={shown && !Body && !failed}>
        {Body && (
          <Catching instead={redrawBody => <Placeholder sceneKey={SceneKeys.main} leave={redrawBody} />}>
            <Body />
          </Catching>
        )}
        {failed && <Placeholder sceneKey={SceneKeys.main} retry={fetchAgain} />}
      </BusyOverlay>
    </View>
  );
}
