/*
 * Draws the receipt of a past movement on a ReceiptCard, whose title and rows are both worked out
 * from the same detail. Style and children are taken out first, so the row builders get the slip's
 * own fields without them.
 */
import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import {historyRows, historyTitle} from './historyRows';
import type {HistorySlip} from './historySlip';
import {ReceiptCard} from './ReceiptCard';
import {TaxInvoice} from './TaxInvoice';

interface SlipProps extends HistorySlip {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The receipt of a movement in the history: `<Slip {...historySlip(transaction)} />`. */
export function Slip({style, children, ...detail}: SlipProps) {
  return (
    <ReceiptCard
      title={historyTitle(detail)}
      referenceNo={detail.referenceNo}
      tax={detail.tax}
      rows={historyRows(detail)}
      style={style}
    >
      {children}
      <TaxInvoice invoice={detail.taxInvoice} />
    </ReceiptCard>
  );
}
