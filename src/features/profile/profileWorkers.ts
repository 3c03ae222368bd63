import {delay, race, select, take} from 'typed-redux-saga';
import {PROBLEM} from '@/api/responseCodes';
import type {profileApi} from '@/api/services/profile';
import {LocaleKeys} from '@/i18n/localeKeys';
import {router} from '@/navigation/router';
import {addressOf, storeAccount} from '@/shared/account/account';
import {allTerms, storeTerms} from '@/shared/account/terms';
import {AuthenActions} from '@/state/authen';
import {BillpaymentActions} from '@/state/billpayment';
import type {Action} from '@/state/defineSlice';
import {getWalletId, isBalanceInDoubt, ProfileActions} from '@/state/profile';
import type {RootState} from '@/state/root';
import {RoutesTypes} from '@/state/routes';
import {TermandconditionActions} from '@/state/termandcondition';
import {isNull} from '@/util/objectUtils';
import {isRequest} from '@/workflow/outcomes';
import {worker} from '@/workflow/worker';

type Api = typeof profileApi;
type Of<Creator extends keyof typeof ProfileActions> = ReturnType<(typeof ProfileActions)[Creator]>;

const {client_error, server_error} = LocaleKeys.error.api.app;

const result = {success: ProfileActions.profileSuccess, error: ProfileActions.profileError};

/** Brings the account up to date, and with it what the user still has to accept. */
export function* profile(api: Api, action: Of<'profileRequest'>) {
  yield* worker(action, {
    send: state => api.profile(getWalletId(state)),
    openIfAny: ['citizen_id'],
    store: (reply, state) => [
      TermandconditionActions.termAndConStore.from(reply),
      BillpaymentActions.billpaymentSetActivationBillpayment.from(reply),
      ...storeTerms(allTerms(reply.term_con)),
      ...storeAccount({citizen_id: state.profile.citizen_id, ...reply}, reply.account),
      ProfileActions.tokenStore.from(reply),
      AuthenActions.authenStoreProfile(reply.first_name, reply.last_name, reply.email),
    ],
    ...result,
  });
}

/** A server that fails to answer ends no session of somebody who has asked for nothing. */
const byItself = {problems: {[PROBLEM.client]: client_error, [PROBLEM.server]: server_error}};

/** Asks whether the user may pay bills: a login by finger need not tell it. */
export function* billActivation(api: Api, action: Action) {
  yield* worker(action, {
    ...(isRequest(action) ? {} : {...byItself, quiet: true}),
    send: state => api.profile(getWalletId(state)),
    store: reply => BillpaymentActions.billpaymentSetActivationBillpayment(reply.activation_billpayment ?? false),
    error: () => [],
  });
}

/** Brings the balance up to date while the user goes on. */
export function* balance(api: Api, action: Of<'balanceRequest' | 'profileDoubtBalance'>) {
  let asked: RootState | undefined;
  yield* worker(action, {
    ...(isRequest(action) ? {} : byItself),
    quiet: true,
    send: state => {
      asked = state;
      return api.balance(getWalletId(state));
    },
    store: (reply, {profile: now}) => [
      // A payment that has ended since then told a newer one, or has left it in doubt.
      ...(now.balance === asked?.profile.balance && now.doubts === asked.profile.doubts
        ? [ProfileActions.profileSetBalance.from(reply)]
        : []),
      ...(isNull(reply.badge_count) ? [] : [ProfileActions.profileUpdateBadge(reply.badge_count)]),
    ],
    ...result,
  });
}

/** Between two questions, where the first one got no answer. */
const PAUSE = 5000;

/**
 * Asks for the balance that a payment has left in doubt, until the server has told it. That begins when the user has
 * left the payment's page: before, the server may still be at it, and an alert there has more to say. Nothing is asked
 * beside what holds the user on a page, such as another payment or signing out.
 */
export function* settleBalance(api: Api, action: Of<'profileDoubtBalance'>) {
  const paidOn = router.isHeld() && router.focused()?.key;
  while (yield* select((state: RootState) => isBalanceInDoubt(state) && !state.authen.logoutPending)) {
    if (!router.isHeld() && router.focused()?.key !== paidOn) yield* balance(api, action);
    yield* race([delay(PAUSE), take(RoutesTypes.ROUTES_FOCUS)]);
  }
}

/** The new name is seen with the next refresh of the profile. */
export function* profileEdit(api: Api, action: Of<'profileEditRequest'>) {
  yield* worker(action, {send: () => api.edit(action.first_name, action.last_name), ...result});
}

export function* changeProfileImage(api: Api, action: Of<'profileChangeImageRequest'>) {
  yield* worker(action, {
    send: () => api.changeProfileImage(action.image),
    store: ProfileActions.profileEditImage.from,
    ...result,
  });
}

export function* profileEditAddress(api: Api, action: Of<'profileEditAddressRequest'>) {
  yield* worker(action, {
    send: () => api.editAddress({...action.address, postalCode: action.address?.postal_code}),
    // What the server has accepted is what was sent, whether or not it repeats it.
    store: ({postalCode = action.address?.postal_code, ...told}) =>
      ProfileActions.profileStoreAddressProfile(addressOf({...action.address, ...told, postal_code: postalCode})),
    ...result,
  });
}
