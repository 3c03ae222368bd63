/*
 * Shows the money that came in and went out on one chosen day, with the balance on top and a
 * button to the monthly statement. useDays gets the request, the action that chooses a day and two
 * selectors, and DayList draws the rows held in the history slice. Both directions lie in that
 * slice, so a change of tab only swaps the rows and the component that draws them. The statement
 * button runs a request of its own and opens its page from the callback.
 */
import {useEffect, useState} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {BackItem} from '@/components/BackItem';
import {BankGradient} from '@/components/BankGradient';
import {Button} from '@/components/Button';
import {FittedText} from '@/components/FittedText';
import {TabView} from '@/components/TabView';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {deferred} from '@/platform/deferred';
import {useBalance} from '@/shared/account/useBalance';
import {DayList} from '@/shared/days/DayList';
import {useDays} from '@/shared/days/useDays';
import {HistoryCashInListItem, HistoryCashOutListItem} from '@/slips/HistoryListItem';
import {HistoryActions} from '@/state/history';
import {MainActions} from '@/state/main';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {Metrics, s} from '@/theme/styles';
import {formatCurrency, formatNoComma} from '@/util/formatter';
import {useRequest} from '@/workflow/useRequest';

const {main, label} = LocaleKeys.containers.history;

/** The history as a page of its own, which needs a way back. */
export const HistoryPage = () => <HistoryMain leftButton />;

/** The money that came in and went out, day by day. */
export function HistoryMain({leftButton = false}: {leftButton?: boolean}) {
  const dispatch = useDispatch();
  const currency = useSelector((state: RootState) => state.settings.currency);
  const {cashInDetail, cashOutDetail, sumCashIn, sumCashOut} = useSelector((state: RootState) => state.history);
  // 0 is money in and 1 is money out, in the order of the tab titles.
  const [index, setIndex] = useState(0);
  const days = useDays({
    request: HistoryActions.historyRequest,
    choose: HistoryActions.historySetSelectDate,
    // The slice keeps the chosen day apart from the loaded one, so the two can differ. Until
    // days.isLoaded holds, the tabs show '-' in place of a sum.
    chosen: ({history}) => history.selectedDate,
    loaded: ({history}) => history.loadedDate,
  });

  useEffect(() => {
    dispatch(MainActions.mainActionStore('history'));
  }, [dispatch]);

  // Shared by the day's sums and the balance, so they follow the same currency setting.
  // formatNoComma comes first, and formatCurrency works on its result.
  const money = (amount: string | number) => formatCurrency(formatNoComma(amount), currency);
  const balance = useBalance(money);
  /** Its second line is the day's sum, once that is known. */
  const titleOf = (title: string, sum: string | number) =>
    `${title}\n${days.isLoaded ? `${money(sum)} ${translate(main.lable.bath)}` : '-'}`;
  // Shrinks the text as the balance gets longer: on a screen 420 wide, 8 characters give 200 / 2.8
  // - 4, about 67, and 10 characters give 200 / 3.5 - 4, about 53.
  const fontSize = Metrics.screen.width / 2.1 / (0.35 * balance.length) - 4;
  // Must switch on the same index as the items of DayList, or the rows of one direction would be
  // drawn by the component of the other.
  const Item = index === 0 ? HistoryCashInListItem : HistoryCashOutListItem;

  return (
    <BankGradient level style={[s.flx_i, s.pt_statusbar]}>
      <View style={[s.flx_row, s.aic, s.ph3, s.pv2]}>
        {leftButton && <BackItem />}
        <View style={styles.balance}>
          <Text style={[s.f5, s.white_80]}>{translate(main.lable.balance)}</Text>
          <FittedText style={[s.white, {fontSize}]}>{balance}</FittedText>
        </View>
        <StatementButton />
      </View>
      <TabView
        titles={[
          titleOf(translate(main.title.fund_in), sumCashIn),
          titleOf(translate(main.title.fund_out), sumCashOut),
        ]}
        index={index}
        onIndexChange={setIndex}
        indicatorStyle={s.bg_white}
      >
        <DayList
          days={days}
          items={index === 0 ? cashInDetail : cashOutDetail}
          renderItem={transaction => <Item transaction={transaction} />}
          emptyText={translate(label.no_history)}
        />
      </TabView>
    </BankGradient>
  );
}

/** Fetches the monthly statement, and leads to it. */
function StatementButton() {
  const {ask} = useRequest(HistoryActions.historyClearStatement);
  // The statement page fetches nothing itself, so it is opened only from the callback of the
  // request, and then not before running animations have ended.
  const open = () =>
    ask(HistoryActions.historyStatementRequest(), () =>
      deferred.afterAnimations(() => router.open(SceneKeys.historyBankAccounting.root)),
    );
  return (
    <Button onPress={open} style={[s.flx_row, s.aic, s.ph1, styles.statement]}>
      <Text style={[s.f5, s.white, s.tc]}>{translate(main.title.statement)}</Text>
      <Image source={pictures.icoUpload} style={styles.icon} />
    </Button>
  );
}

const styles = StyleSheet.create({
  balance: {flex: 1, marginRight: 8},
  statement: {gap: 4, borderWidth: 3, borderColor: Colors.orange, borderRadius: 6},
  icon: {width: 24, height: 24, resizeMode: 'contain'},
});
