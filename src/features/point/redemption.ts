/*
 * Describes the redemption of points as a movement: which scene asks for the PIN, which action
 * pays and what the slip shows.
 */
import {TransactionTypes} from '@/api/transactionKinds';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {SceneProps} from '@/navigation/sceneProps';
import type {Movement} from '@/shared/payment/movement';
import {slipTime} from '@/slips/slipDetail';
import {RedeemActions} from '@/state/redeem';

/** Points that the user gives for money back. The page of the campaign leads to the PIN. */
export const redemption = {
  pin: {scene: SceneKeys.point.confirm, texts: 'points'},
  pay: {
    // The reference is the one PointDetail passes when it opens the PIN scene; it ties the payment
    // to the inquiry.
    request: (pin, _, {reference}) => RedeemActions.redeemPointRequestConfirm(pin, reference),
    clear: RedeemActions.redeemClearSuccess,
  },
  slip: {
    scene: SceneKeys.point.slip,
    // Reads the redeem state, so the confirmation must be stored before the slip is built.
    show: ({redeem}) => ({
      slip: {
        type: TransactionTypes.REDEEM_POINT,
        ...slipTime(redeem.transaction_datetime),
        payerId: redeem.payer_wallet,
        payerName: redeem.payer_name,
        referenceNo: redeem.reference,
        total: redeem.point,
        note: redeem.note,
      },
      clear: [],
    }),
  },
} satisfies Movement<SceneProps['pointConfirm']>;
