import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {GradientNavBar} from '@/components/GradientNavBar';
import {bankGradient} from '@/components/gradients';
import {TabView} from '@/components/TabView';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {HistoryCashInListItem, HistoryCashOutListItem} from '@/slips/HistoryListItem';
import {HistoryActions} from '@/state/history';
import {MainActions} from '@/state/main';
import type {RootState} from '@/state/root';
import {s} from '@/theme/styles';

const {main, cash_in, cash_out} = LocaleKeys.containers.loan.loan_history;
const titles = [cash_in.label.title, cash_out.label.title];

/** What was drawn on the credit line on a day, and what was paid back. */
export function LoanHistoryMain() {
  const dispatch = useDispatch();
  const {cashInLoanDetail, cashOutLoanDetail} = useSelector(({history}: RootState) => history);
  const days = useDays({request: HistoryActions.historyLoanRequest, clear: HistoryActions.historyClearSuccess});
  const [index, setIndex] = useState(0);
  useEffect(() => void dispatch(MainActions.mainActionStore('history')), [dispatch]);

  const Row = index === 0 ? HistoryCashInListItem : HistoryCashOutListItem;
  return (
    <LinearGradient {...bankGradient} colors={bankGradient.color} style={s.flx_i}>
      <GradientNavBar textTitle={translate(main.label.title)} />
      <TabView titles={titles.map(title => translate(title))} index={index} onIndexChange={setIndex}>
        <DayList
          days={days}
          items={index === 0 ? cashInLoanDetail : cashOutLoanDetail}
          renderItem={transaction => <Row transaction={transaction} />}
          emptyText={translate(LocaleKeys.containers.history.label.no_history)}
        />
      </TabView>
    </LinearGradient>
  );
}
