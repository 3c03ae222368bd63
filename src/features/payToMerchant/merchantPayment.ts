/*
 * Describes a merchant payment as data for the shared payment pages: what the confirmation shows,
 * which scene asks for the PIN, what is dispatched to pay, and what the slip tells. All of it is
 * read from the payToMerchant slice, which the inquiry has to fill beforehand.
 */
import {isCheckTransactionDuplicate} from '@/api/responseCodes';
import {FavoriteTypeMaster, TransactionTypes} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {slipHead} from '@/slips/slipDetail';
import {PayToMerchantActions} from '@/state/payToMerchant';
import {getWalletId} from '@/state/profile';
import {formatNoComma, formatWalletID} from '@/util/formatter';
import {showAmount} from '@/util/money';

/** Money to the wallet of a merchant. */
export const merchantPayment = {
  // The payer's wallet comes from the profile, not from the slice like the rest.
  sheet: state => ({
    type: 'PAYMENT',
    payer_name: state.payToMerchant.payer_name,
    payer_wallet: getWalletId(state),
    payee_name: state.payToMerchant.payee_name,
    payee_wallet: state.payToMerchant.payee_wallet,
    total: showAmount(state.payToMerchant.amount),
  }),
  pin: {scene: SceneKeys.payToMerchant.payToMerchantPin, texts: 'merchant'},
  pay: {
    // The request action carries no values: payToMerchantVerify builds its parameters from the
    // store, so the PIN and currency must be put there first. The spread stands first so that the
    // four keys after it win over what the slice held.
    prepare: (pin_code, {payToMerchant, settings}) => [
      PayToMerchantActions.payToMerchantStoreVerifyResponse.from({
        ...payToMerchant,
        pin_code,
        amount: formatNoComma(payToMerchant.amount),
        currency_code: settings.currency,
        approval_code: '',
      }),
    ],
    request: PayToMerchantActions.payToMerchantVerifyRequest,
    clear: PayToMerchantActions.paymentClearSuccess,
    // The page of the PIN has no arrow, and no receipt follows any more.
    refusals: [{codes: isCheckTransactionDuplicate, leave: () => router.open(SceneKeys.main, {type: 'reset'})}],
  },
  slip: {
    scene: SceneKeys.payToMerchant.slip,
    // Total and note follow slipHead, so they win over fields of the same name in it.
    show: ({payToMerchant}) => ({
      slip: {
        type: TransactionTypes.TRANSFER,
        ...slipHead(payToMerchant),
        total: payToMerchant.amount,
        note: payToMerchant.note,
      },
      favorite: {
        favorite_wallet: payToMerchant.payee_wallet,
        favorite_name: payToMerchant.payee_name,
        wallet_id: payToMerchant.payer_wallet,
        favorite_type: FavoriteTypeMaster.ORVANE,
        notice: {texts: 'scanned', number: formatWalletID(payToMerchant.payee_wallet)},
      },
      clear: [PayToMerchantActions.payToMerchantClear()],
    }),
  },
} satisfies Movement;
