/*
 * Draws a movement of a history as a card with a coloured strip, its label, amount and time. The
 * two exported components fix the direction and leave the drawing to one shared item, which takes
 * sign and colours from a table. Only outgoing movements have their status compared with CANCEL,
 * in any case of letters, and may show the badge. A press goes through the Redux store: the
 * receipt reads its movement from there, not from a parameter of the scene.
 */
import {StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import {Button} from '@/components/Button';
import {CardViewBorderTransparent} from '@/components/CardViewBorderTransparent';
import {Text} from '@/components/Text';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import {HistoryActions, type HistoryTransaction} from '@/state/history';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {toText} from '@/util/formatter';
import {showAmount} from '@/util/money';
import {historyLabel} from './historyLabels';
import {slipTime} from './slipDetail';

/**
 * The sign follows from the direction, not from the value of `total`.
 */
const looks = {
  in: {sign: '+', strip: Colors.history.item.borderLeftPrimary, amount: Colors.bravik},
  out: {sign: '-', strip: Colors.history.item.borderLeftPrimaryOrange, amount: Colors.history.text.orange},
};

interface ItemProps {
  transaction: HistoryTransaction;
}

/** Money that came in. */
export const HistoryCashInListItem = ({transaction}: ItemProps) => <Item direction="in" transaction={transaction} />;

/** Money that went out. */
export const HistoryCashOutListItem = ({transaction}: ItemProps) => (
  <Item direction="out" transaction={transaction} isCancelled={toText(transaction.status).toUpperCase() === 'CANCEL'} />
);

/** A movement of a history. Pressed, it shows its receipt. */
function Item({direction, transaction, isCancelled}: ItemProps & {direction: 'in' | 'out'; isCancelled?: boolean}) {
  const dispatch = useDispatch();
  const {sign, strip, amount} = looks[direction];
  const {transactionDate, transactionTime} = slipTime(transaction.createAt);
  // Undefined for a subtype without a label: the item then reads "Other" and its button is
  // disabled, so no receipt opens from it.
  const label = historyLabel(direction, transaction.transactionSubTypeId);
  // The movement is dispatched before the scene opens, so that the receipt finds this one chosen
  // and not the one before.
  const open = () => {
    dispatch(HistoryActions.historyTransactionInfo(transaction));
    router.open(SceneKeys.history.detail);
  };
  // The strip stands beside the button, not in it, and so takes no presses.
  return (
    <CardViewBorderTransparent style={styles.card}>
      <View style={[styles.strip, {backgroundColor: strip}]} />
      <Button disabled={label === undefined} onPress={open} style={[s.flx_i, s.pa3]}>
        <View style={[s.flx_row, styles.apart]}>
          <Text style={[s.f4, s.b, s.flx_i]}>{label ?? 'Other'}</Text>
          <Text style={[s.f4, s.b, styles.whole, {color: amount}]}>{`${sign} ${showAmount(transaction.total)}`}</Text>
        </View>
        <View style={[s.flx_row, s.aic, styles.apart]}>
          <Text style={[s.f6, s.black_60, s.flx_i]}>{`${transactionDate} ${transactionTime}`}</Text>
          {isCancelled && (
            <View style={styles.badge}>
              <Text style={[s.f6, s.white]}>CANCEL</Text>
            </View>
          )}
        </View>
      </Button>
    </CardViewBorderTransparent>
  );
}

/**
 * `whole` keeps the amount at its full width, and the label gets what remains of the line.
 * `overflow` on the card cuts the square strip to the card's outline.
 */
const styles = StyleSheet.create({
  card: {flexDirection: 'row', overflow: 'hidden'},
  strip: {width: 6},
  apart: {gap: 12},
  whole: {flexShrink: 0},
  badge: {borderRadius: 4, paddingHorizontal: 8, backgroundColor: '#D60202'},
});
