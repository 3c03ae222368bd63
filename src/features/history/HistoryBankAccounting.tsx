/*
 * Lists the months of the statement held in the history slice, or a notice when there are none. It
 * sends no request itself: the statement button of HistoryMain fetches the months and then opens
 * this page.
 */
import {ScrollView, View} from 'react-native';
import {useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {HistoryBankAccountingListItem} from '@/slips/HistoryBankAccountingListItem';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

const {statement, label} = LocaleKeys.containers.history;

/** The monthly statement that was fetched last. */
export function HistoryBankAccounting() {
  // An empty list brings up the notice. The rows are drawn in the order of the slice and keep no
  // state here, so their place can serve as the key.
  const months = useSelector((state: RootState) => state.history.sumStatement);
  return (
    <View style={[s.flx_i, s.bg_gray_light]}>
      <GradientNavBar leftButton textTitle={translate(statement.title)} />
      {months.length === 0 ? (
        <View style={[s.flx_i, s.jcc, s.pa3]}>
          <Text role="status" style={[s.f4, s.b, s.tc, s.primary]}>
            {translate(label.no_history)}
          </Text>
        </View>
      ) : (
        <ScrollView tabIndex={0} style={s.flx_i}>
          {months.map((month, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same month comes again after a year
            <View key={place} style={{borderBottomWidth: 1, borderColor: 'rgba(0, 0, 0, 0.5)'}}>
              <HistoryBankAccountingListItem statement={month} />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}
