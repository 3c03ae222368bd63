import {type ComponentType, useEffect, useState} from 'react';
import {View} from 'react-native';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {bodies, type TabId} from './tabs';

/** The body of a tab. Once drawn it stays as it is while other tabs are shown. */
export function TabBody({tab, shown}: {tab: TabId; shown: boolean}) {
  const body = bodies[tab];
  const [Body, setBody] = useState<ComponentType>();
  const [failed, setFailed] = useState(false);

  useEffect(() => {
    if (!body || failed) return;
    body().then(
      loaded => setBody(() => loaded),
      // Only a browser can fail here: it fetches the code when the tab is first opened.
      () => setFailed(true),
    );
  }, [body, failed]);

  return (
    <View style={[s.flx_i, !shown && {display: 'none'}]}>
      {Body && <Body />}
      {failed && (
        <Text role="alert" style={[s.tc, s.pa4, s.mt6]} onPress={() => setFailed(false)}>
          {translate(LocaleKeys.error.api.app.network_error)}
        </Text>
      )}
    </View>
  );
}
