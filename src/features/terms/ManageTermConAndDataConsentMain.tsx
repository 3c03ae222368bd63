/*
 * Draws one button for each entry of `data_consent` in the store, and each button opens the list
 * of consents. The page asks the server for nothing, so it stays empty until something else has
 * filled the store.
 */
import {ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ProfileSettingsHomeButton} from '@/components/ProfileSettingsHomeButton';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

const {list} = SceneKeys.settings.manageTermconAndDataconsent;

/** The consents in groups, each with a list of its own. No page leads here. */
export function ManageTermConAndDataConsentMain() {
  const groups = useSelector((state: RootState) => state.termandcondition.data_consent) ?? [];
  // `label_type` falls back to `label` only when it is undefined. The text of the button is also
  // the title of the list it opens, which is always opened for the user and not for a shop.
  // `group_name` is the key, so it has to differ between entries.
  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <GradientNavBar textTitle={translate(LocaleKeys.containers.me.termcon.manage.title)} />
      <ScrollView>
        {groups.map(({group_name, label, label_type = label}) => (
          <ProfileSettingsHomeButton
            key={group_name}
            text={label_type}
            onPress={() => router.open(list, {titleHearder: label_type, isMerchant: false})}
          />
        ))}
      </ScrollView>
    </View>
  );
}
