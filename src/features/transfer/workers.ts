import type {transferApi} from '@/api/services/transfer';
import {AuthenActions} from '@/state/authen';
import {ProfileActions} from '@/state/profile';
import {TransferActions} from '@/state/transfer';
import {inquiry, payment} from '@/workflow/payment';
import {worker} from '@/workflow/worker';

type Api = typeof transferApi;
type Of<Creator extends keyof typeof TransferActions> = ReturnType<(typeof TransferActions)[Creator]>;

const {transferSuccess: success, transferScanSuccess, transferError: error} = TransferActions;
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** Asks who the payee is and prepares the transfer; no money moves yet. */
export function* transferInfoTest(api: Api, action: Of<'transferTestInfo'>) {
  yield* inquiry(action, {
    sealed: true,
    send: (_, {seal, key}) => {
      const {payer_wallet, payee_wallet, amount, note, currency_code, sub_type} = action;
      return api.transferTest(seal(payer_wallet), seal(payee_wallet), amount, note, currency_code, sub_type, key);
    },
    open: wallets,
    store: (reply, {transfer}) => {
      // The user is at another transfer by now. Its PIN must not move the money of this one.
      if (transfer.payee_wallet !== action.payee_wallet) throw new Error('Answered too late');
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

/** Asks how the wallet numbers of this service begin: by that the scanner knows them from those of others. */
export function* getPrefixes(api: Api, action: Of<'transferRequestGetPrefixes'>) {
  yield* worker(action, {
    send: () => api.getPrefixes(),
    store: AuthenActions.authenStorePrefixes.from,
    error: (message, code) => [
      ProfileActions.profileError(message, code),
      AuthenActions.authenStorePrefixes(''),
      error(message, code),
    ],
  });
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
