import {timeoutError} from '@/api/responseCodes';
import {FavoriteTypeMaster, type SlipType, TransactionSubTypeId} from '@/api/transactionKinds';
import {router} from '@/navigation/router';
import {SceneKeys} from '@/navigation/sceneKeys';
import type {Movement} from '@/shared/payment/movement';
import {payByPromptPay, promptPayBill} from '@/shared/payment/promptPay';
import {tryAgain} from '@/shared/payment/tryAgain';
import type {FavoriteNotice} from '@/slips/FavoriteNoticePanel';
import type {SlipFavorite, SlipScreenProps} from '@/slips/SlipScreen';
import {slipHead} from '@/slips/slipDetail';
import {pick} from '@/state/pick';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import {formatNoComma, formatWalletID} from '@/util/formatter';
import {addAmounts, compareAmounts, showAmount} from '@/util/money';

const {CASH_OUT_WALLET, CASH_OUT_PROMPTPAY, CASH_OUT_BULK_PAYMENT, TOP_UP_WALLET} = TransactionSubTypeId;

/** What an agent does with a scanned wallet is a top-up of it. */
export const subTypeOf = (isAgent: boolean) => (isAgent ? TOP_UP_WALLET : CASH_OUT_WALLET);

const checked = ({transfer}: RootState) => ({
  ...pick(transfer, 'payer_name', 'payer_wallet', 'payee_name', 'payee_wallet'),
  total: showAmount(transfer.amount),
});

const receipt = (type: SlipType, {transfer}: RootState) => ({
  type,
  ...slipHead(transfer),
  total: transfer.amount,
  note: transfer.note,
});

const favorite = (
  {transfer}: RootState,
  kind: 'ORVANE' | 'PROMPT_PAY',
  texts: FavoriteNotice['texts'],
): SlipFavorite => ({
  favorite_wallet: transfer.payee_wallet,
  favorite_name: transfer.payee_name,
  wallet_id: transfer.payer_wallet,
  favorite_type: FavoriteTypeMaster[kind],
  notice: {texts, number: texts === 'promptPay' ? transfer.payee_wallet : formatWalletID(transfer.payee_wallet)},
});

/** What leaves the wallet for a bank account. A total that is not told, or can't be true, is amount and fee together. */
const withFee = ({transfer: {amount, fee, total}}: RootState) =>
  (compareAmounts(total, amount) ?? -1) < 0 ? addAmounts(amount, fee || 0) : total;

const clear = [TransferActions.transferClear()];

/** An agent keeps no favourites, and stays until the picture of the receipt is saved. */
const scanned = (state: RootState, kind: 'ORVANE' | 'PROMPT_PAY'): Omit<SlipScreenProps, 'slip'> =>
  state.profile.isAgent ? {clear} : {clear, favorite: favorite(state, kind, 'scanned'), leaveAtOnce: true};

/** To a wallet of the service, from its code. */
const scannedWallet = {
  sheet: state => ({type: 'EWALLET', ...checked(state)}),
  pin: {scene: SceneKeys.transfer.transferScanPin},
  pay: {
    request: pin => TransferActions.transferScanPin(pin),
    clear: TransferActions.transferClearSuccess,
  },
  slip: {
    scene: SceneKeys.transfer.transferScanSlip,
    show: state => ({slip: receipt(subTypeOf(state.profile.isAgent), state), ...scanned(state, 'ORVANE')}),
  },
} satisfies Movement;

/** The movements out of the wallet to somebody else. */
export const movements = {
  /** To another wallet of the service, typed in. */
  wallet: {
    sheet: state => ({type: 'EWALLET', ...checked(state)}),
    pin: {scene: SceneKeys.transfer.ewalletpin},
    pay: {
      request: (pin, {transfer}) => TransferActions.transferPin(pin, formatNoComma(transfer.amount)),
      clear: TransferActions.transferClearSuccess,
      refusals: [{codes: timeoutError, text: tryAgain, leave: router.back}],
    },
    slip: {
      scene: SceneKeys.transfer.ewalletslip,
      show: state => ({
        slip: receipt(CASH_OUT_WALLET, state),
        favorite: favorite(state, 'ORVANE', 'wallet'),
        clear,
      }),
    },
  },

  /** To a mobile or identity number, typed in. Bills end on a receipt of their own. */
  promptPay: {
    sheet: state => ({type: 'PROMPTPAY', ...checked(state)}),
    pin: {scene: SceneKeys.transfer.promptpaypin},
    pay: promptPayBill.pay,
    slip: ({transfer}) =>
      transfer.payee_type === 'BILLERID'
        ? promptPayBill.slip
        : {
            scene: SceneKeys.transfer.promptpayslip,
            show: state => ({
              slip: receipt(CASH_OUT_PROMPTPAY, state),
              favorite: favorite(state, 'PROMPT_PAY', 'promptPay'),
              clear,
            }),
          },
  },

  /** To an account at a bank. */
  bank: {
    sheet: state => ({
      type: 'BULKPAYMENT',
      ...checked(state),
      fee: showAmount(state.transfer.fee),
      total: showAmount(withFee(state)),
    }),
    pin: {scene: SceneKeys.transfer.transferBulkPaymentPin},
    pay: {
      request: (pin, {authen, transfer}) =>
        TransferActions.transferBulkPaymentConfirmPinRequest(authen.wallet_id, pin, transfer.reference),
      clear: TransferActions.transferClearSuccess,
    },
    slip: {
      scene: SceneKeys.transfer.transferBulkPaymentSlip,
      show: state => {
        const {net, fee, tax_invoice: taxInvoice} = state.transfer;
        return {
          slip: {...receipt(CASH_OUT_BULK_PAYMENT, state), net, fee, total: withFee(state), taxInvoice},
          clear: [...clear, TransferActions.transferTaxInvoiceClear()],
        };
      },
    },
  },

  scannedWallet,
  /** The same, where the code also says how much. */
  scannedPayment: {...scannedWallet, sheet: state => ({type: 'PAYMENT', ...checked(state)})},

  /** To whoever else a scanned code names. */
  scannedPromptPay: {
    sheet: state => ({type: 'PROMPTPAY', ...checked(state)}),
    pin: {scene: SceneKeys.transfer.transferScanPromptPayPin},
    pay: payByPromptPay,
    slip: {
      scene: SceneKeys.transfer.transferScanPromptPaySlip,
      show: state => {
        const {payer_wallet, payee_wallet} = state.transfer;
        const numbers = {payerId: formatWalletID(payer_wallet), payeeId: formatWalletID(payee_wallet)};
        return {slip: {...receipt(CASH_OUT_PROMPTPAY, state), ...numbers}, ...scanned(state, 'PROMPT_PAY')};
      },
    },
  },
} satisfies Record<string, Movement>;
