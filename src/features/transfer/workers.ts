import type {Confirmation, transferApi} from '@/api/services/transfer';
import {AuthenActions} from '@/state/authen';
import {ProfileActions} from '@/state/profile';
import {gettransferPin, TransferActions} from '@/state/transfer';
import {type Operation, worker} from '@/workflow/worker';

type Api = typeof transferApi;
type Of<Creator extends keyof typeof TransferActions> = ReturnType<(typeof TransferActions)[Creator]>;

const {transferSuccess: success, transferScanSuccess, transferError: error} = TransferActions;
const wallets = ['payer_wallet', 'payee_wallet'] as const;

/** Asks who the payee is and prepares the transfer; no money moves yet. */
export function* transferInfoTest(api: Api, action: Of<'transferTestInfo'>) {
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) => {
      const {payer_wallet, payee_wallet, amount, note, currency_code, sub_type} = action;
      return api.transferTest(seal(payer_wallet), seal(payee_wallet), amount, note, currency_code, sub_type, key);
    },
    open: wallets,
    store: (reply, {transfer}) => {
      // The user is at another transfer by now. Its PIN must not move the money of this one.
      if (transfer.payee_wallet !== action.payee_wallet) throw new Error('Answered too late');
      return TransferActions.transferName.from({amount: action.amount, ...reply, approval_code: ''});
    },
    success,
    error,
  });
}

/** Moves the money that the inquiry has prepared. */
const confirmation = (api: Api): Operation<Confirmation> => ({
  sealed: true,
  send: (state, {seal, key}) => {
    const {pin_code, reference} = gettransferPin(state);
    return api.transferPin(seal(pin_code), reference, key);
  },
  open: wallets,
  unopened: 'omit',
  store: (reply, {transfer}) => [
    // The money has moved: what the reply does not tell is as the inquiry told it.
    TransferActions.transferName.from({...transfer, ...reply}),
    ProfileActions.profileSetBalance(reply.balance),
  ],
  success,
  error,
});

export function* transferInfoTestPin(api: Api, action: Of<'transferPin'>) {
  yield* worker(action, confirmation(api));
}

/** As `transferInfoTestPin`, for a payee whose code was scanned. */
export function* transferScanPin(api: Api, action: Of<'transferScanPin'>) {
  const {store, ...rest} = confirmation(api);
  yield* worker<Confirmation>(action, {
    ...rest,
    store: (reply, state) => store?.({...reply, transaction_id: ''}, state) ?? [],
    success: transferScanSuccess,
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
  yield* worker(action, {
    send: () => api.verify(action.id, action.reference_no, action.pin_code),
    store: TransferActions.transferStoreSuccess.from,
    success,
    error,
  });
}
