/*
 * Describes the bank top-up as data for the shared payment flow: what the sheet shows, where the
 * PIN is asked, which request pays and what the slip contains. Its functions read the profile and
 * topup slices when they are called, so the amount must be in the topup slice before the sheet
 * opens.
 */
import {TransactionTypes} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {checkFirst} from '@/shared/payment/tryAgain';
import {slipTime} from '@/slips/slipDetail';
import {TopupActions} from '@/state/topup';
import {formatNoComma, formatterMarkCreditCard} from '@/util/formatter';
import {showAmount} from '@/util/money';

/** Money from the linked bank account into the wallet, by the PIN of the account's card. */
export const bankTopup = {
  sheet: ({profile, topup}) => ({
    type: 'TOPUP',
    payer_name: `${profile.first_name} ${profile.last_name}`,
    payer_wallet: formatterMarkCreditCard(profile.card_atm),
    total: topup.amount,
  }),
  pin: {scene: SceneKeys.topup.topupaccbravikpin, texts: 'atm'},
  pay: {
    // Only the PIN is handed in; the amount comes from the slice again, so topup.amount must not
    // change between the sheet and this request.
    request: (pin, {topup}) => TopupActions.topupVerifyRequest(pin, formatNoComma(topup.amount)),
    clear: TopupActions.topupClearSuccess,
    refusals: [checkFirst('checkBalance', () => router.open(SceneKeys.main, {type: 'reset'}))],
  },
  slip: {
    scene: SceneKeys.topup.slip,
    // The clearing action is only created and handed over here; this function changes nothing in
    // the store.
    show: ({topup, profile}) => ({
      slip: {
        type: TransactionTypes.TOPUP,
        ...slipTime(topup.transaction_datetime),
        referenceNo: topup.reference,
        payeeId: formatterMarkCreditCard(profile.card_atm),
        total: showAmount(topup.amount),
      },
      clear: [TopupActions.topupClear()],
    }),
  },
} satisfies Movement;
