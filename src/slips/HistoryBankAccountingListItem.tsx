/*
 * Draws one month of a statement as a table of three columns: caption, money in, money out. The
 * sums are formatted first, since their printed length decides the size of the letters. One size
 * is then found for the captions and another for both columns of sums, and every line is drawn
 * with these two.
 */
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
  // The total is read from the statement like the channels, not added up here.
  const lines = [
    [prompt_pay, statement.promptpay_cash_in, statement.promptpay_cash_out],
    [orvane, statement.wallet_cash_in, statement.wallet_cash_out],
    [adjust_ment, statement.adjust_cash_in, statement.adjust_cash_out],
    [total, statement.sum_cash_in, statement.sum_cash_out],
  ] as const;
  // Keeps the order of `lines`, so the same index finds a line and its formatted sums.
  const amounts = lines.map(([, ...sums]) => sums.map(showAmount));
  const month = convertLanguageMonth(getCurrentLocale(), statement.month);
  // A third of what the side margins and two gaps leave: with a width of 360 and margins of 16,
  // (360 - 32 - 16) / 3 = 104.
  const column = (Metrics.screen.width - 2 * sizes.ph3 - 2 * GAP) / 3;
  // The smallest size wins, so one long text shrinks its whole group and the lines stay alike. The
  // list must not be empty, as `Math.min()` without arguments is Infinity.
  const fitted = (texts: readonly string[]) => ({
    fontSize: Math.min(...texts.map(text => fitting(text, column, sizes.f4))),
  });
  const caption = [s.flx_i, fitted([month, ...lines.map(([key]) => translate(key))])];
  const sum = [s.flx_i, s.tr, fitted([translate(fund_in), translate(fund_out), ...amounts.flat()])];
  return (
    <View style={[s.ph3, s.pv2]}>
      <View style={styles.line}>
        <Text role="heading" style={[caption, s.b, s.primary]}>
          {month}
        </Text>
        <Text style={[sum, s.b, s.primary]}>{translate(fund_in)}</Text>
        <Text style={[sum, s.b, {color: '#FFC039'}]}>{translate(fund_out)}</Text>
      </View>
      {lines.map(([key], place) => {
        const weight = key === total && s.b;
        const [cashIn, cashOut] = amounts[place] ?? [];
        return (
          <View key={key} style={styles.line}>
            <Text style={[caption, weight]}>{translate(key)}</Text>
            <Text style={[sum, weight]}>{cashIn}</Text>
            <Text style={[sum, weight]}>{cashOut}</Text>
          </View>
        );
      })}
    </View>
  );
}

/**
 * Counts in the column width as well as in the drawn line; both must use the same gap.
 */
const GAP = 8;
const styles = StyleSheet.create({line: {flexDirection: 'row', alignItems: 'baseline', gap: GAP}});
