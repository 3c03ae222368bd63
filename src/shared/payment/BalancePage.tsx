/*
 * Draws a caption and the user's balance on the gradient, with the content of the page below. The
 * balance comes from a shared hook, and this page only decides how its amount is written.
 */
import type {ReactNode} from 'react';
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {FittedText} from '@/components/FittedText';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {useBalance} from '@/shared/account/useBalance';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';
import {formatCurrency, formatNoComma} from '@/util/formatter';

/**
 * An empty caption stays empty: only a missing one gives way to the usual text.
 */
export interface BalancePageProps {
  /** Stands over the balance; "Balance" when absent. */
  caption?: string;
  /**
   * Stands beside the padded block of the balance, not inside it, so the content sets its own side
   * margins.
   */
  children: ReactNode;
}

/** A page under the balance, which stands on the gradient of the scene's bar. */
export function BalancePage({caption, children}: BalancePageProps) {
  // Selected from the store, so that a change of currency writes the balance anew.
  const currency = useSelector((state: RootState) => state.settings.currency);
  const balance = useBalance(amount => formatCurrency(formatNoComma(amount), currency));
  return (
    <BankGradient style={[s.flx_i, s.pt_navbar]}>
      <View style={[s.ph3, s.pb2]}>
        <Text style={[s.f5, s.white_80]}>
          {caption ?? translate(LocaleKeys.containers.home.wallet.transfer.amount)}
        </Text>
        <FittedText style={[s.f2, s.white]}>{balance}</FittedText>
      </View>
      {children}
    </BankGradient>
  );
}
