/*
 * Offers the languages of `LocaleList` as a radio group with the present one checked. A press
 * loads the texts of that language first and stores its code afterwards, which renders the page
 * anew with the check moved. When the texts can't be had, the old choice stands.
 */
import {useDispatch, useSelector} from 'react-redux';
import {Choice, Choices} from '@/components/Choices';
import {Icon} from '@/components/Icon';
import {ImageBackground} from '@/components/ImageBackground';
import {Text} from '@/components/Text';
import {LocaleList, translate} from '@/i18n/locale';
import {LocaleKeys, mapLocaleType} from '@/i18n/localeKeys';
import {window} from '@/platform/window';
import {getLocale, SettingsActions} from '@/state/settings';
import {s} from '@/theme/styles';
import {useTexts} from './useTexts';

/**
 * These are keys, not finished texts: `translate` turns them into names at each render, so they
 * follow the language. A code added to `LocaleList` needs its entry here too.
 */
const names = {TH: mapLocaleType('th'), EN: mapLocaleType('en')};

/** Chooses the language of the client; the server is not told. */
export function ProfileSettingsLanguage() {
  const dispatch = useDispatch();
  // Pressing the language already chosen isn't held back: it takes the same way and stores the
  // same code again.
  const chosen = useSelector(getLocale);
  const withTexts = useTexts();
  return (
    <ImageBackground style={[s.flx_i, s.pt_navbar]}>
      <Choices role="radiogroup" aria-label={translate(LocaleKeys.containers.settings.home.button.language)}>
        {LocaleList.map(code => (
          <Choice
            key={code}
            isChosen={code === chosen}
            onPress={() => withTexts(code, () => dispatch(SettingsActions.settingsSetLocale(code)))}
            style={[s.flx_row, s.aic, s.jcsb, s.pa3, s.b__black_20, {borderBottomWidth: window.hairline}]}
          >
            <Text style={s.f4}>{translate(names[code])}</Text>
            <Icon
              name={code === chosen ? 'check' : 'circle-o'}
              style={[s.f3, code === chosen ? s.green : s.black_50]}
            />
          </Choice>
        ))}
      </Choices>
    </ImageBackground>
  );
}
