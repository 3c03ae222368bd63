import {StyleSheet, View} from 'react-native';
import {fitting} from '@/components/fitting';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import type {StatementMonth} from '@/state/history';
import {Metrics, s, sizes} from '@/theme/styles';
import {convertLanguageMonth} from '@/util/dates';
import {showAmount} from '@/util/money';

const {fund_in, fund_out, prompt_pay, orvane, adjust_ment, total} = LocaleKeys.containers.history.statement.lable;

/** The sums of a month, by the channels that the money took. */
export function HistoryBankAccountingListItem({statement}: {statement: StatementMonth}) {
  const lines = [
    [prompt_pay, statement.promptpay_cash_in, statement.promptpay_cash_out],
    [orvane, statement.wallet_cash_in, statement.wallet_cash_out],
    [adjust_ment, statement.adjust_cash_in, statement.adjust_cash_out],
    [total, statement.sum_cash_in, statement.sum_cash_out],
  ] as const;
  const amounts = lines.map(([, ...sums]) => sums.map(showAmount));
  const column = (Metrics.screen.width - 2 * sizes.ph3) / 3 - GAP;
  const fontSize = Math.min(...amounts.flat().map(text => fitting(text, column, sizes.f4)));
  const cell = [s.flx_i, s.f4];
  return (
    <View style={[s.ph3, s.pv2]}>
      <View style={styles.line}>
        <Text role="heading" style={[cell, s.b, s.primary]}>
          {convertLanguageMonth(getCurrentLocale(), statement.month)}
        </Text>
        <Text style={[cell, s.b, s.tr, s.primary]}>{translate(fund_in)}</Text>
        <Text style={[cell, s.b, s.tr, {color: '#FFC039'}]}>{translate(fund_out)}</Text>
      </View>
      {lines.map(([caption], place) => {
        const weight = caption === total && s.b;
        const [cashIn, cashOut] = amounts[place] ?? [];
        return (
          <View key={caption} style={styles.line}>
            <Text style={[cell, weight]}>{translate(caption)}</Text>
            <Text style={[cell, s.tr, weight, {fontSize}]}>{cashIn}</Text>
            <Text style={[cell, s.tr, weight, {fontSize}]}>{cashOut}</Text>
          </View>
        );
      })}
    </View>
  );
}

const GAP = 8;
const styles = StyleSheet.create({line: {flexDirection: 'row', alignItems: 'baseline', gap: GAP}});
