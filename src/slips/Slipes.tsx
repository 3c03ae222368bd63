import type {ReactNode} from 'react';
import type {StyleProp, ViewStyle} from 'react-native';
import type {AddFavorite} from './FavoriteBox';
import {ReceiptCard} from './ReceiptCard';
import {receiptRows, receiptTitle} from './receiptRows';
import type {SlipDetail} from './slipDetail';
import {TaxInvoice} from './TaxInvoice';

interface SlipesProps extends SlipDetail {
  /** Adds the payee to the favourites, on the kinds that offer it. */
  onClickSaveImage?: AddFavorite;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** The receipt of a movement that has just been made. */
export function Slipes({onClickSaveImage, style, children, ...detail}: SlipesProps) {
  return (
    <ReceiptCard
      title={receiptTitle(detail)}
      referenceNo={detail.referenceNo}
      tax={detail.tax}
      rows={receiptRows(detail)}
      onAddFavorite={onClickSaveImage}
      style={style}
    >
      {children}
      <TaxInvoice invoice={detail.taxInvoice} />
    </ReceiptCard>
  );
}
