/*
 * Lists three settings, of which two open scenes of their own and one switches the language on the
 * spot. That switch goes in a fixed order: load the texts, ask the server, store the locale. A
 * step that fails keeps the later ones from running, so the page stays in its present language.
 */
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ProfileSettingsHomeButton} from '@/components/ProfileSettingsHomeButton';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {getLocale, SettingsActions} from '@/state/settings';
import {s} from '@/theme/styles';
import {useRequest} from '@/workflow/useRequest';
import {useTexts} from './useTexts';

const {title, button} = LocaleKeys.containers.settings.home;

/** Changes the PIN and the language, and tells how to close the account. */
export function ProfileSettingsHome() {
  const dispatch = useDispatch();
  // Two languages are taken for granted: whatever isn't 'TH' counts as English, and a press then
  // asks for 'TH'.
  const isThai = useSelector(getLocale) === 'TH';
  const {ask} = useRequest(SettingsActions.settingsClearSuccess, {stay: true});
  const withTexts = useTexts();

  const changeLanguage = () => {
    const other = isThai ? 'EN' : 'TH';
    // Runs only as the callback of `ask`. Dispatched any earlier, it would leave the client in a
    // language that the server may have refused.
    const speak = () => dispatch(SettingsActions.settingsSetLocale(other));
    // When the user leaves while the texts load, `useTexts` doesn't go on, and the server is never
    // asked. `void` marks that nobody waits for the promise.
    void withTexts(other, () => ask(SettingsActions.settingsChangeLanguageRequest(other), speak));
  };
  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <GradientNavBar leftButton textTitle={translate(title)} />
      <View style={[s.pt3, {gap: 12}]}>
        <ProfileSettingsHomeButton
          text={translate(button.change_pin)}
          onPress={() => router.open(SceneKeys.changePIN.root)}
        />
        <ProfileSettingsHomeButton
          text={translate(button.language)}
          language={isThai ? 'ไทย' : 'Eng'}
          onPress={changeLanguage}
        />
        <ProfileSettingsHomeButton
          text={translate(button.delete_account)}
          onPress={() => router.open(SceneKeys.accountDeletion.root)}
        />
      </View>
    </View>
  );
}
