import {timeoutError} from '@/api/responseCodes';
import {translate} from '@/i18n/locale';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {slipTime} from '@/slips/slipDetail';
import {FavoriteTypeMaster, TransactionSubTypeId} from '@/slips/transactionKinds';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {formatNoComma, formatWalletID} from '@/util/formatter';

/** What all receipts of transfers show. */
const receipt = ({transfer}: RootState) => ({
  ...slipTime(transfer.transaction_datetime),
  referenceNo: transfer.reference,
  payerName: transfer.payer_name,
  payerId: transfer.payer_wallet,
  payeeName: transfer.payee_name,
  payeeId: transfer.payee_wallet,
  total: transfer.amount,
  note: transfer.note,
});

/** The movements out of the wallet to somebody else. */
export const movements = {
  /** To another wallet of the service, typed in. */
  wallet: {
    sheet: ({transfer}) => ({
      type: 'EWALLET',
      payer_name: transfer.payer_name,
      payer_wallet: transfer.payer_wallet,
      payee_name: transfer.payee_name,
      payee_wallet: transfer.payee_wallet,
      total: transfer.amount,
    }),
    pin: {scene: SceneKeys.transfer.ewalletpin},
    pay: {
      request: (pin, {transfer}) => TransferActions.transferPin(pin, formatNoComma(transfer.amount)),
      clear: TransferActions.transferClearSuccess,
      refusals: [{codes: timeoutError, text: () => translate(LocaleKeys.error.api.timeout), leave: router.back}],
    },
    slip: {
      scene: SceneKeys.transfer.ewalletslip,
      show: state => {
        const {payee_wallet, payee_name, payer_wallet} = state.transfer;
        return {
          slip: {type: TransactionSubTypeId.CASH_OUT_WALLET, ...receipt(state)},
          favorite: {
            favorite_wallet: payee_wallet,
            favorite_name: payee_name,
            wallet_id: payer_wallet,
            favorite_type: FavoriteTypeMaster.ORVANE,
            notice: {texts: 'wallet', number: formatWalletID(payee_wallet)},
          },
          clear: [TransferActions.transferClear()],
        };
      },
    },
  },
} satisfies Record<string, Movement>;
