/*
 * Shows one of two views, depending on the currency in the settings. While there is none, the user
 * gets a button for each entry of `CurrencyList`, and a press dispatches its code. Once the store
 * holds a currency, the selector renders the page anew with `LinkAccountView` in place of the
 * list.
 */
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Button} from '@/components/Button';
import {CardView} from '@/components/CardView';
import {LinkAccountView} from '@/components/LinkAccountView';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {mapCurrencyType} from '@/i18n/localeKeys';
import type {RootState} from '@/state/root';
import {SettingsActions} from '@/state/settings';
import {s} from '@/theme/styles';
import {CurrencyList, type CurrencyType} from '@/util/constants';

/** The linked bank account: an invitation to link one, or the currencies to choose from while none is set. */
export function ProfileSettingsCurrency() {
  const currency = useSelector((state: RootState) => state.settings.currency);
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <View style={[s.h_navbar, s.bg_primary]} />
      <CardView style={[s.flx_i, s.mh3, s.mt3, s.br__top]}>{currency ? <LinkAccountView /> : <Currencies />}</CardView>
    </View>
  );
}

/**
 * Choosing is a dispatch and no more: no request is sent from here and no scene is opened. The
 * change of view is left to the parent, which watches the same setting.
 */
function Currencies() {
  const dispatch = useDispatch();
  return (
    <View style={s.pa3}>
      {CurrencyList.map(code => (
        <ProfileSettingsCurrencyItem
          key={code}
          code={code}
          onPress={() => dispatch(SettingsActions.settingsSetCurrency(code))}
        />
      ))}
      <Text style={[s.tr, s.primary_red]}>ยกเลิกการผูกบัญชี</Text>
    </View>
  );
}

/**
 * Knows nothing of the store: `code` serves for the label that a screen reader speaks, and what a
 * press does is the caller's business.
 */
function ProfileSettingsCurrencyItem({code, onPress}: {code: CurrencyType; onPress: () => void}) {
  return (
    <Button
      aria-label={translate(mapCurrencyType(code))}
      onPress={onPress}
      style={[s.pa3, s.mb3, s.br3, {backgroundColor: 'rgba(220,220,220, 0.5)'}]}
    >
      <Text style={s.f4}>xxx-x-xxxxx-x</Text>
      <Text>Bravik</Text>
    </Button>
  );
}
