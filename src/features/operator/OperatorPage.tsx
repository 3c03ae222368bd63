/*
 * Gives the steps of an operator's payment a common frame: title and balance in the bar, then the
 * product, the caller's content and the button. It holds no entry of its own, so checking and
 * moving on are left to the caller's `onNext`. The ring around the mark is exported too, for the
 * operator's menu, which draws it larger.
 */
import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {BottomGradientButton} from '@/components/BottomGradientButton';
import {FittedText} from '@/components/FittedText';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {type LocaleKey, LocaleKeys} from '@/i18n/localeKeys';
import {type PictureName, pictures} from '@/img/pictures';
import {useBalance} from '@/shared/account/useBalance';
import {Colors} from '@/theme/colors';
import {navbar, s} from '@/theme/styles';
import {formatComma} from '@/util/formatter';

/** An operator's mark in its ring. */
export function Logo({picture, size = 72}: {picture: PictureName; size?: number}) {
  // Half the size as radius makes the square a circle, and the picture takes 0.7 of it to stay
  // clear of the ring: a size of 96 gives a radius of 48 and a picture of about 67.
  return (
    <View style={[styles.ring, {width: size, height: size, borderRadius: size / 2}]}>
      <Image source={pictures[picture]} style={[s.rm_contain, {width: 0.7 * size, height: 0.7 * size}]} />
    </View>
  );
}

interface OperatorPageProps {
  title: LocaleKey;
  logo: PictureName;
  /** What is bought, as the operator's menu calls it. */
  menuTitle: string;
  /** The number that it is for, once that is known. */
  account?: string;
  /**
   * Called at every press, as the button is never disabled here: the caller has to refuse input
   * that is missing or wrong.
   */
  onNext: () => void;
  /**
   * Stands between the product and the button. Content that may outgrow this room has to bring its
   * own scrolling.
   */
  children: ReactNode;
}

/** The page of each step in which the user says what to pay for: the balance above, the way on below. */
export function OperatorPage({title, logo, menuTitle, account, onNext, children}: OperatorPageProps) {
  const balance = useBalance(amount => `THB ${formatComma(amount)}`);
  return (
    <View style={[s.flx_i, s.bg_white]}>
      <GradientNavBar
        styleLongTitle={[s.pt_statusbar, s.pb2]}
        renderLongTitle={
          <View style={s.ass}>
            <View style={[s.jcc, {height: navbar}]}>
              <Text role="heading" style={[s.f3, s.white, s.tc]}>
                {translate(title)}
              </Text>
            </View>
            <Text style={[s.f5, s.white, s.tc]}>{translate(LocaleKeys.label.often.balance_pattern_1)}</Text>
            <FittedText style={[s.f2, s.white, s.tc]}>{balance}</FittedText>
          </View>
        }
      />
      <View style={[s.aic, s.ph3, s.pt2, styles.product]}>
        <Text style={[s.f4, s.fw6, s.tc]}>{menuTitle}</Text>
        <Logo picture={logo} />
        {account !== undefined && <Text style={[s.f3, s.fw6, s.accent]}>{account}</Text>}
      </View>
      {children}
      <BottomGradientButton text={translate(LocaleKeys.button.next1)} onPress={onNext} style={[s.mh3, s.mt2, s.mb3]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderColor: Colors.gray},
  product: {gap: 6},
});
