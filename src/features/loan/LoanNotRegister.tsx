/*
 * Explains to somebody without a credit line how to get one, with a picture, fixed texts and a
 * button that opens the loan page named in the settings. It sends no request, reads no store and
 * keeps no state. With an empty address in the settings the button is left out, and the texts
 * stand alone.
 */
import {Image, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {GradientNavBar} from '@/components/GradientNavBar';
import {ScrollBody} from '@/components/ScrollBody';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {links} from '@/platform/links';
import {settings} from '@/platform/settings';
import {s} from '@/theme/styles';

const {label, button} = LocaleKeys.containers.loan.loan_no_register;

/** Tells somebody without a credit line where to apply for one. */
export function LoanNotRegister() {
  // Only the scroll body scrolls. The small print and the button come after it as siblings, so
  // they stay in view when long translations or large letters make the texts overflow.
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar textTitle={translate(label.title)} />
      <ScrollBody contentContainerStyle={[s.flx_grow, s.aic, s.jcc, s.ph3, s.pv3, {gap: 16}]}>
        <Image source={pictures.loan} style={[s.rm_contain, {width: 90, height: 90}]} />
        <View>
          <Text style={[s.f4, s.fw6, s.tc]}>{translate(label.detail_1)}</Text>
          <Text style={[s.f4, s.fw6, s.tc]}>{translate(label.detail_2)}</Text>
        </View>
        <View>
          <Text style={s.tc}>{translate(label.detail_3)}</Text>
          <Text style={s.tc}>{translate(label.detail_4)}</Text>
          <Text style={s.tc}>{translate(label.detail_5)}</Text>
        </View>
      </ScrollBody>
      <Text style={[s.f6, s.tc, s.black_60, s.ph3]}>{translate(label.detail_6)}</Text>
      {settings.loanPage !== '' && (
        <BottomGradientButton
          text={translate(button.request_detail_loan)}
          onPress={() => links.open(settings.loanPage)}
          style={[s.mh3, s.mt2, s.mb3]}
        />
      )}
    </View>
  );
}
