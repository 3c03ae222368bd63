/*
 * Lists the monthly totals of a shop as cards, one for each entry in the merchant state. The first
 * request is made by MerchantMain, which opens this scene from the callback of that request; here
 * the same request is sent only on refresh. The cards follow the state, so a new reply redraws
 * them.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {CardList} from '@/components/CardList';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {getCurrentLocale, translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {MerchantActions, type MerchantStatementEntry} from '@/state/merchant';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {convertLanguageMonth} from '@/util/dates';
import {toText} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {useRequest} from '@/workflow/useRequest';

const {statement} = LocaleKeys.containers.history;
const {label} = LocaleKeys.containers.merchant.history_statement;

/** What the shop received month by month, as the page before has asked for it. */
export function MerchantHistoryStatement() {
  const months = useSelector((state: RootState) => state.merchant.history_statement);
  const {ask} = useRequest();
  return (
    <View style={[s.flx_i, s.bg_gray]}>
      <GradientNavBar textTitle={translate(statement.title)} />
      <CardList
        items={months}
        renderItem={month => <Month month={month} />}
        emptyText={translate(LocaleKeys.containers.merchant.main.label.no_history)}
        onRefresh={() => ask(MerchantActions.merchantRequestHistoryStatement())}
      />
    </View>
  );
}

/**
 * Draws one card: the month and a heading on top, then three amounts, the last being the total.
 * The total comes with the entry and is not added up here.
 */
function Month({month: {month, orvane, another_bank, total}}: {month: MerchantStatementEntry}) {
  const blue = [s.f4, s.b, {color: Colors.bravik}];
  // The label key in each pair does three jobs: it is translated for display, serves as the React
  // key, and marks the total row for its line and bold type. The three keys must therefore differ.
  const rows = [
    [label.orvane, orvane],
    [label.another_bank, another_bank],
    [label.total, total],
  ] as const;
  return (
    <View style={[s.bg_white, s.pa3, {borderRadius: 10, gap: 6}]}>
      <View style={[s.flx_row, s.jcsb]}>
        <Text style={blue}>{convertLanguageMonth(getCurrentLocale(), toText(month))}</Text>
        <Text style={blue}>{translate(statement.lable.fund_in)}</Text>
      </View>
      {rows.map(([name, amount]) => (
        <View key={name} style={[s.flx_row, s.jcsb, name === label.total && styles.sum]}>
          <Text style={s.f5}>{translate(name)}</Text>
          <Text style={[s.f5, name === label.total && s.b]}>{showAmount(amount)}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = {sum: {borderTopWidth: 1, borderColor: Colors.line, paddingTop: 6}} as const;
