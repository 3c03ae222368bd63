/*
 * Lists the point movements held in the redeem state, each as a card with day, time, a sentence
 * and its reference number. The sentence follows from the kind of transaction. Loading is left to
 * the caller, who hands in the refresh and the text for an empty list.
 */
import {View} from 'react-native';
import {useSelector} from 'react-redux';
import {TransactionSubTypeId} from '@/api/transactionKinds';
import {CardList, type CardListProps} from '@/components/CardList';
import {cardLook} from '@/components/cardLook';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {arrival} from '@/shared/days/arrival';
import type {PointHistoryEntry} from '@/state/redeem';
import type {RootState} from '@/state/root';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';

const {transaction_id, redeem, adjust_in, adjust_out, point: points, other} = LocaleKeys.containers.point.history.label;
const {LAK_LUN_RUB, CASH_BACK, CASH_IN_ADJUST_POINT, CASH_OUT_ADJUST_POINT} = TransactionSubTypeId;

/**
 * Keyed by transaction kind. A new kind needs an entry here, or its movements are shown with the
 * general text and without their points.
 */
const sentences = {
  [LAK_LUN_RUB]: redeem,
  [CASH_BACK]: redeem,
  [CASH_IN_ADJUST_POINT]: adjust_in,
  [CASH_OUT_ADJUST_POINT]: adjust_out,
};

const sentenceOf = ({transactionSubTypeId, point}: PointHistoryEntry) => {
  // Object.entries gives the keys as strings, and the comparison is strict, so the id has to be a
  // string as well. For CASH_BACK this finds `redeem`, and 50 points read as that text, then 50,
  // then the word for points.
  const sentence = Object.entries(sentences).find(([kind]) => kind === transactionSubTypeId)?.[1];
  return sentence ? `${translate(sentence)} ${point} ${translate(points)}` : translate(other);
};

/** What has become of the user's points. */
export function PointHistory(list: Pick<CardListProps<unknown>, 'emptyText' | 'onRefresh'>) {
  const history = useSelector((state: RootState) => state.redeem.history_point);
  return (
    <CardList
      items={history}
      renderItem={movement => {
        // Day and time both come from updateAt, split once for the two ends of the top line.
        const {day, time} = arrival(movement.updateAt);
        return (
          <View style={[s.bg_white, s.pa2, cardLook(), {borderWidth: 1, gap: 4}]}>
            <View style={[s.flx_row, {justifyContent: 'space-between'}]}>
              <Text style={[s.f6, grey]}>{day}</Text>
              <Text style={[s.f6, grey]}>{time}</Text>
            </View>
            <Text style={s.f5}>{sentenceOf(movement)}</Text>
            <Text style={[s.f6, grey]}>{`${translate(transaction_id)} ${movement.referenceNoPoint}`}</Text>
          </View>
        );
      }}
      {...list}
    />
  );
}

const grey = {color: Colors.muted};
