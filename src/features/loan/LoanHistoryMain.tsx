/*
 * Shows one day's movements on the credit line under two tabs, cash in and cash out. The day hook
 * is handed the loans' own actions and selectors, and the day list draws from what it returns.
 * Both lists come from the shared history state, and the tab's index alone decides which of them
 * is drawn and with which row.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BankGradient} from '@/components/BankGradient';
import {TabView} from '@/components/TabView';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {HistoryCashInListItem, HistoryCashOutListItem} from '@/slips/HistoryListItem';
import {HistoryActions} from '@/state/history';
import {MainActions} from '@/state/main';
import type {RootState} from '@/state/root';
import {Metrics, s} from '@/theme/styles';

const {main, cash_in, cash_out} = LocaleKeys.containers.loan.loan_history;
/**
 * Place 0 is cash in and place 1 cash out. The tests of the index below rely on this order.
 */
const titles = [cash_in.label.title, cash_out.label.title];

/** What was drawn on the credit line on a day, and what was paid back. */
export function LoanHistoryMain() {
  const dispatch = useDispatch();
  const {cashInLoanDetail, cashOutLoanDetail} = useSelector(({history}: RootState) => history);
  // The chosen day and the loaded day are read from separate fields, so a day can be chosen while
  // the store still holds another one's movements.
  const days = useDays({
    request: HistoryActions.historyLoanRequest,
    clear: HistoryActions.historyClearSuccess,
    choose: HistoryActions.historySetSelectLoanDate,
    chosen: ({history}) => history.selectedLoanDate,
    loaded: ({history}) => history.loadedLoanDate,
  });
  const [index, setIndex] = useState(0);
  // The void keeps the effect from returning the dispatched action, which React would take for a
  // cleanup.
  useEffect(() => void dispatch(MainActions.mainActionStore('history')), [dispatch]);

  // Has to switch on the same index as the items below, or one kind of movement would be drawn by
  // the other's row. The capital letter makes JSX treat it as a component.
  const Row = index === 0 ? HistoryCashInListItem : HistoryCashOutListItem;
  return (
    <BankGradient level style={[s.flx_i, s.pt_statusbar]}>
      <View style={[s.aic, s.jcc, {minHeight: Metrics.navbar.height, paddingHorizontal: '16%'}]}>
        <Text role="heading" style={[s.f4, s.tc, s.white]}>
          {translate(main.label.title)}
        </Text>
      </View>
      <TabView
        titles={titles.map(title => translate(title))}
        index={index}
        onIndexChange={setIndex}
        indicatorStyle={s.bg_white}
      >
        <DayList
          days={days}
          items={index === 0 ? cashInLoanDetail : cashOutLoanDetail}
          renderItem={transaction => <Row transaction={transaction} />}
          emptyText={translate(LocaleKeys.containers.history.label.no_history)}
        />
      </TabView>
    </BankGradient>
  );
}
