/*
 * Lists the instructions for a deposit at an ATM, with the wallet's number from the store in a
 * coloured box between the fifth and the sixth. One local helper draws the instruction lines, and
 * the page keeps no state of its own.
 */
import {ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {FittedText} from '@/components/FittedText';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {getWalletId} from '@/state/profile';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {formatWalletID} from '@/util/formatter';

const texts = LocaleKeys.containers.topup.atm;

/** Tells how to put money into the wallet at an ATM. */
export function TopUpATM() {
  const walletId = useSelector(getWalletId);
  // The text's key doubles as the React key, so no text may occur twice in one list. Thai is set
  // in f5, other languages in f6.
  const step = (text: LocaleKey) => (
    <Text key={text} style={[s.mb2, getCurrentLocale() === 'TH' ? s.f5 : s.f6]}>
      {translate(text)}
    </Text>
  );
  // The instructions are split into two lists because the number and its lead-in must stand
  // between detail5 and detail6.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(texts.title)} />
      <ScrollView contentContainerStyle={s.pa3}>
        {[texts.detail1, texts.detail2, texts.detail3, texts.detail4, texts.detail5].map(step)}
        <Text style={[s.tc, s.mt2]}>{translate(texts.detail5_6)}</Text>
        <View style={[s.pa3, s.mv3, {backgroundColor: Colors.bravik, borderRadius: 8}]}>
          <FittedText style={[s.f4, s.b, s.white, s.tc]}>{formatWalletID(walletId)}</FittedText>
        </View>
        {[texts.detail6, texts.detail7].map(step)}
      </ScrollView>
    </View>
  );
}
