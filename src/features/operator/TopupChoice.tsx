/*
 * Lets the user choose the amount of a top-up from the prices that were fetched before this scene
 * opened. The prices are copied from the store into local state, and the grid shows either the
 * short list or the full one. The choice is kept as a position in the list on show, so changing
 * the list has to reset it. Going on sends the inquiry for the chosen amount, and the summary
 * scene opens from the callback of that request.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useStore} from 'react-redux';
import {Button} from '@/components/Button';
import {CardList} from '@/components/CardList';
import {Choice, Choices} from '@/components/Choices';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {openScene} from '@/navigation/router';
import {BillpaymentActions} from '@/state/billpayment';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {AlertUtils} from '@/util/device/alertUtils';
import {cleanAmount, compareAmounts, roundAmount} from '@/util/money';
import {listed} from '@/util/objectUtils';
import {useRequest} from '@/workflow/useRequest';
import {OperatorPage} from './OperatorPage';
import type {Topup} from './products';

/**
 * Both the cutting into rows and the way back from a cell to its position depend on this number.
 */
const IN_ROW = 3;

/**
 * Turns prices into rounded texts and keeps those above zero. The texts also serve as React keys
 * in the grid.
 */
const amounts = (list: readonly number[] | undefined) =>
  listed(list)
    .map(price => String(roundAmount(price)))
    .filter(amount => compareAmounts(amount, 0) === 1);

/**
 * Cuts a flat list into rows, the last of which may be short: 7 cells give Math.ceil(7 / 3) = 3
 * rows, of 3, 3 and 1. An empty list gives no rows. The grid fills a short row with blank views,
 * so that its cells keep the width of the others.
 */
const rowsOf = <Cell,>(cells: readonly Cell[]) =>
  Array.from({length: Math.ceil(cells.length / IN_ROW)}, (_, row) => cells.slice(row * IN_ROW, (row + 1) * IN_ROW));

interface TopupChoiceProps {
  product: Topup;
  menu_title: string;
  account_no: string;
}

/** How much a number is topped up with: the amounts that most people take, and all others behind "More". */
export function TopupChoice({product, menu_title, account_no}: TopupChoiceProps) {
  const {getState} = useStore<RootState>();
  // Reads the store at the moment of the call and does not subscribe to it. React calls it once
  // for the first state, and again when refresh hands it to setPrices.
  const asked = () => getState().billpayment.list_prices;
  // Another operator's prices may still arrive in the same place.
  const [{hotkeys, prices}, setPrices] = useState(asked);
  const {ask} = useRequest(BillpaymentActions.BillpaymentClearSuccess);
  const [showsAll, setShowsAll] = useState(false);
  // A position in the offered amounts, not an amount. Zero means that the first one is chosen from
  // the start.
  const [chosen, setChosen] = useState(0);

  const offered = amounts(showsAll ? prices : hotkeys);
  // The undefined cell at the end becomes the "More" button. It is left out when the full list is
  // on show, and when there is nothing to offer, so that the list stays empty and its empty text
  // can apply.
  const cells = showsAll || offered.length === 0 ? offered : [...offered, undefined];
  // The choice goes back to the first cell, since the same position may hold another amount in the
  // other list.
  const show = (all: boolean) => {
    setShowsAll(all);
    setChosen(0);
  };
  // Asks for the prices again. Only in the callback are they copied from the store, and the grid
  // returns to the short list.
  const refresh = () =>
    ask(product.look(account_no), () => {
      setPrices(asked);
      show(false);
    });
  const goOn = () => {
    // With an empty list there is nothing at this position, so the amount is undefined and the
    // user gets the alert instead of a request.
    const amount = cleanAmount(offered[chosen]);
    if (amount === undefined)
      return AlertUtils.alertWithoutCancel(translate(LocaleKeys.label.warning.please_select_amount));
    // The scene is opened in the callback, not right after the request, because the summary reads
    // the priced bill from the store.
    ask(product.price(account_no, amount), () => openScene(product.scenes.info));
  };

  return (
    <OperatorPage title={product.title} logo={product.logo} menuTitle={menu_title} account={account_no} onNext={goOn}>
      <Text role="heading" style={[s.f5, s.fw6, s.ph3, s.pt2]}>
        {translate(LocaleKeys.containers.bill_pay.mobile_bill.label.select_amount)}
      </Text>
      <Choices role="radiogroup" style={s.flx_i}>
        <CardList
          overButton
          items={rowsOf(cells)}
          emptyText={translate(LocaleKeys.containers.merchant.main.label.no_history)}
          onRefresh={refresh}
          renderItem={(row, place) => (
            <View style={styles.row}>
              {row.map((amount, column) => {
                // The position in the flat list: the third cell of the second row is 1 * 3 + 2 =
                // 5. The "More" cell comes last, so it does not shift the positions of the amounts
                // before it.
                const index = place * IN_ROW + column;
                const isChosen = index === chosen;
                return amount === undefined ? (
                  <Button key="more" onPress={() => show(true)} style={styles.cell}>
                    <Text style={[s.f4, s.tc]}>{translate(LocaleKeys.label.often.more)}</Text>
                  </Button>
                ) : (
                  <Choice
                    key={amount}
                    isChosen={isChosen}
                    onPress={() => setChosen(index)}
                    style={[styles.cell, isChosen && styles.chosen]}
                  >
                    <Text style={[s.f4, s.tc, isChosen && s.white]}>{amount}</Text>
                  </Choice>
                );
              })}
              {Array.from({length: IN_ROW - row.length}, (_, blank) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: they only hold the last row's columns
                <View key={blank} style={s.flx_i} />
              ))}
            </View>
          )}
        />
      </Choices>
    </OperatorPage>
  );
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12},
  cell: {flex: 1, minHeight: 48, borderWidth: 1, borderRadius: 8, borderColor: Colors.bravik},
  chosen: {backgroundColor: Colors.bravik},
});
