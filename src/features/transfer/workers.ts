import {call, put, select} from 'typed-redux-saga';
import {isSuccess} from '@/api/responseCodes';
import type {transferApi} from '@/api/services/transfer';
import {AuthenActions} from '@/state/authen';
import {BillpaymentActions} from '@/state/billpayment';
import {ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {TransferActions} from '@/state/transfer';
import type {Envelope} from '@/workflow/envelope';
import {inquiry, parties, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof transferApi;
type Of<Creator extends keyof typeof TransferActions> = ReturnType<(typeof TransferActions)[Creator]>;

const {transferSuccess: success, transferScanSuccess, transferError: error} = TransferActions;
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** The user may be at another transfer by now. Its PIN must not move the money of this one. */
const refuseLate = ({transfer}: RootState, asked: {payee_wallet?: string}) => {
  if (transfer.payee_wallet !== asked.payee_wallet) throw new Error('Answered too late');
};

/** What every inquiry sends, the numbers of the wallets encrypted. */
const orderOf = (
  {payer_wallet, payee_wallet, amount, note, currency_code, sub_type}: Omit<Of<'transferTestInfo'>, 'type'>,
  {seal, key}: Envelope,
) => ({
  payer_wallet: seal(payer_wallet),
  payee_wallet: seal(payee_wallet),
  amount,
  note,
  currency_code,
  sub_type,
  key,
});

/** Asks who the payee is and prepares the transfer; no money moves yet. */
export function* transferInfoTest(api: Api, action: Of<'transferTestInfo'>) {
  yield* inquiry(action, {
    sealed: true,
    send: (_, envelope) => api.transferTest(orderOf(action, envelope)),
    open: wallets,
    store: (reply, state) => {
      refuseLate(state, action);
      return TransferActions.transferName.from({...reply, approval_code: ''});
    },
    success,
    error,
  });
}

/** Moves the money that the inquiry has prepared. */
export function* transferInfoTestPin(api: Api, action: Of<'transferPin'>) {
  yield* payment(action, {
    sealed: true,
    known: ({transfer}) => transfer,
    send: ({transfer}, {seal, key}) => api.transferPin(seal(action.pin_code), transfer.reference, key),
    open: wallets,
    store: TransferActions.transferName.from,
    success,
    error,
  });
}

/** As `transferInfoTestPin`, for a payee whose code was scanned. */
export function* transferScanPin(api: Api, action: Of<'transferScanPin'>) {
  yield* payment(action, {
    sealed: true,
    known: ({transfer}) => transfer,
    send: ({transfer}, {seal, key}) => api.transferPin(seal(action.pin_code), transfer.reference, key),
    open: wallets,
    store: reply => TransferActions.transferName.from({...reply, transaction_id: ''}),
    success: transferScanSuccess,
    error,
  });
}

/** Asks who a PromptPay number belongs to. The payee type "BILLERID" makes it a bill, with the references of its slice. */
export function* transferInfoPromptpay(api: Api, action: Of<'transferInfoPromptpay'>) {
  const isBill = action.payee_type === 'BILLERID';
  yield* inquiry(action, {
    sealed: true,
    send: ({transfer: {sender_type}, billpayment}, envelope) => {
      const {payee_type, channel} = action;
      const order = {...orderOf(action, envelope), payee_type, channel, sender_type};
      if (!isBill) return api.transferInfoPromptPay(order);
      const {ref_no1: ref1, ref_no2: ref2, terminal_id} = billpayment;
      return api.transferInfoPromptPayBillPayment({...order, ref1, ref2, terminal_id});
    },
    ...parties,
    store: (reply, state) => {
      refuseLate(state, action);
      const told = TransferActions.transferInfoPromptPayName.from({...reply, approval_code: ''});
      if (!isBill) return told;
      const {biller_id, ref_no1, ref_no2} = state.billpayment;
      const bill = {...reply, amount: action.amount, biller_id, ref_no1, ref_no2};
      return [told, BillpaymentActions.BillpaymentStore.from(bill)];
    },
    success,
    error,
  });
}

/** Moves the money through PromptPay. Both PIN pages, the typed transfer's and the scanned one's, wait for it. */
export function* transferInfoPromptPayPin(api: Api, action: Of<'transferPromptPayPin'>) {
  yield* payment(action, {
    sealed: true,
    known: ({transfer}) => transfer,
    send: ({transfer}, {seal, key}) => {
      const {payee_type, reference, sender_type} = transfer;
      const pay = payee_type === 'BILLERID' ? api.transferPromptPayTag30Pin : api.transferPromptPayPin;
      return pay(seal(action.pin_code), reference, sender_type, key);
    },
    open: wallets,
    store: reply => [TransferActions.transferInfoPromptPayName.from(reply), transferScanSuccess()],
    success,
    error,
  });
}

/** Asks for the banks that a wallet may send money to. */
export function* listBanks(api: Api, action: Of<'transferBulkPaymentListBank'>) {
  yield* worker(action, {
    send: ({authen}) => api.transferBulkPaymentListBank(authen.wallet_id),
    store: ({listbank = []}) => {
      if (listbank.length === 0) throw new Error('No banks');
      return TransferActions.transferBulkPaymentStoreListBank(listbank);
    },
    success,
    error,
  });
}

/** Asks what a transfer to an account at a bank costs; no money moves yet. */
export function* transferBulkPaymentInfo(api: Api, action: Of<'transferBulkPaymentRequest'>) {
  const {transfer: asked} = yield* select((state: RootState) => state);
  yield* inquiry(action, {
    sealed: true,
    send: (_, {seal, key}) =>
      api.transferBulkPaymenInfo({
        wallet_id: seal(action.payer_wallet),
        bank_code: action.bulkBankCode,
        payee_wallet: seal(action.payee_wallet),
        payee_name: action.payee_name,
        amount: action.amount,
        note: action.note,
        key,
      }),
    ...parties,
    store: (reply, state) => {
      refuseLate(state, asked);
      return TransferActions.transferBulkPaymentStoreRequest.from({...reply, net: ''});
    },
    success,
    error,
  });
}

/** Moves the money to the account. */
export function* transferBulkPaymentConfirmPin(api: Api, action: Of<'transferBulkPaymentConfirmPinRequest'>) {
  yield* payment(action, {
    sealed: true,
    known: ({transfer}) => ({...transfer, tax_invoice: {}, net: transfer.amount}),
    send: (_, {seal, key}) =>
      api.transferBulkPaymenConfirm(seal(action.payer_wallet), action.reference, seal(action.pin_code), key),
    open: wallets,
    store: reply => [
      TransferActions.transferBulkPaymentStoreRequest.from(reply),
      TransferActions.transferTaxInvoiceStore(reply.tax_invoice),
    ],
    success,
    error,
  });
}

/** Asks whether money may go to somebody of this name. */
export function* transferValidateFullname(api: Api, action: Of<'checkSanctionsRequest'>) {
  yield* worker(action, {
    send: () => api.checkSanctions(action.payee_name),
    store: TransferActions.checkSanctionsStoreRequest.from,
    success: TransferActions.checkSanctionsSuccess,
    error,
  });
}

/**
 * Asks how the wallet numbers of this service begin: by that the scanner knows them from those of others. Whoever scans
 * at once has left before the answer is there; it is kept for the next scan.
 */
export function* getPrefixes(api: Api, action: Of<'transferRequestGetPrefixes'>) {
  const answer = api.getPrefixes();
  const {kind} = yield* worker(action, {
    send: () => answer,
    store: AuthenActions.authenStorePrefixes.from,
    error: (message, code) => [
      ProfileActions.profileError(message, code),
      AuthenActions.authenStorePrefixes(''),
      error(message, code),
    ],
    quiet: true,
  });
  if (kind !== 'replaced') return;
  const {ok, data} = yield* call(() => answer);
  if (ok && isSuccess(data.res_code)) yield* put(AuthenActions.authenStorePrefixes.from(data));
}

/** The older way of preparing a transfer, to a phone number. */
export function* transfer(api: Api, action: Of<'transferRequest'>) {
  yield* worker(action, {
    send: () => api.transfer(action.mobileNo, action.amount, action.note),
    store: ({transaction_detail = {}}) => TransferActions.transferStoreDetail.from(transaction_detail),
    success,
    error,
  });
}

/** Moves the money that `transfer` has prepared. */
export function* transferVerify(api: Api, action: Of<'transferVerifyRequest'> & {pin_code?: string}) {
  yield* payment(action, {
    known: ({transfer}) => transfer,
    send: () => api.verify(action.id, action.reference_no, action.pin_code),
    store: TransferActions.transferStoreSuccess.from,
    success,
    error,
  });
}
