import {View} from 'react-native';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {s} from '@/theme/styles';
import {Text} from './Text';

interface HistoryStatusViewProps {
  count: string | number;
  sumNet: string;
  balanceWithCurrency: string;
}

/** A shop's day in three figures. */
export function HistoryStatusView({count, sumNet, balanceWithCurrency}: HistoryStatusViewProps) {
  const {today_list, today_count, balance} = LocaleKeys.containers.home.merchant.history.label;
  const columns = [
    [count, today_list],
    [sumNet, today_count],
    [balanceWithCurrency, balance],
  ] as const;
  return (
    <View style={[s.flx_row, s.pv2, {backgroundColor: '#F6F6F6'}]}>
      {columns.map(([value, label]) => (
        <View key={label} style={[s.flx_i, s.aic]}>
          <Text style={s.primary}>{value}</Text>
          <Text style={[s.b, s.f6, s.tc]}>{translate(label)}</Text>
        </View>
      ))}
    </View>
  );
}
