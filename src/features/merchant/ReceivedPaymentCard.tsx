/*
 * Draws one payment as a card that can be pressed: the payer and the net amount above, the time
 * and the reference below. The fields are first turned into display text, and a press hands the
 * reference, not the whole payment, to the caller, who decides what to open.
 */
import {View} from 'react-native';
import {Button} from '@/components/Button';
import {FittedText} from '@/components/FittedText';
import {Text} from '@/components/Text';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {slipTime} from '@/slips/slipDetail';
import type {MerchantPaymentEntry} from '@/state/merchant';
import {Colors} from '@/theme/colors';
import {s} from '@/theme/styles';
import {toText} from '@/util/formatter';
import {showAmount} from '@/util/money';

const {receive_payment, ref} = LocaleKeys.containers.merchant.main.label;

interface ReceivedPaymentCardProps {
  payment: MerchantPaymentEntry;
  /** Not called for a payment that has no reference to ask by. */
  onOpen: (reference: string) => void;
}

/** A payment in the list of a day. */
export function ReceivedPaymentCard({payment, onOpen}: ReceivedPaymentCardProps) {
  // One timestamp gives both the date and the time of the lower row.
  const {transactionDate, transactionTime} = slipTime(payment.createAt);
  const payer = toText(payment.PayerwalletId);
  // The empty text marks a missing reference and disables the card, so the conversion must come
  // before the test. A payment with the reference R1 calls onOpen with 'R1'.
  const reference = toText(payment.referenceNo);
  return (
    <Button disabled={reference === ''} onPress={() => onOpen(reference)} style={[s.bg_white, s.pa3, styles.card]}>
      <View style={[s.flx_row, s.jcsb, {gap: 12}]}>
        <View style={s.flx_i}>
          <Text style={[s.f6, styles.muted]}>{translate(receive_payment)}</Text>
          <FittedText style={s.f5}>{payer}</FittedText>
        </View>
        <Text style={[s.f4, s.b, {color: Colors.bravik}]}>{`+${showAmount(payment.net)}`}</Text>
      </View>
      <View style={styles.bottom}>
        <Text style={[s.f6, styles.muted]}>{`${transactionDate} ${transactionTime}`}</Text>
        <Text style={[s.f6, styles.muted]}>{`${translate(ref)} : ${reference}`}</Text>
      </View>
    </Button>
  );
}

/**
 * The lower row wraps: when time and reference do not fit side by side, the reference moves to a
 * line of its own instead of being squeezed. On one line they keep at least 12 between them.
 */
const styles = {
  card: {borderRadius: 10, gap: 8},
  muted: {color: Colors.muted},
  bottom: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 12},
} as const;
