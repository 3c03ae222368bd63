/*
 * Takes a customer from a phone number to an account, one saga for each request. Each saga
 * describes its step to `worker`: `send` builds the call from the state, and `store` turns the
 * reply into actions. The steps are linked through the store, where `storeToken` puts the
 * `verify_token` and `reference` that a later step sends back. The number is verified first, then
 * the profile brings the `user_id`, and the PIN needs that id. `register` does the work of profile
 * and PIN in one request.
 */
import {select} from 'typed-redux-saga';
import {isMembership, isNotMembership} from '@/api/responseCodes';
import type {ForcedUpdate, OtpToken, TermCon} from '@/api/services/fields';
import type {NewAccount, registerApi} from '@/api/services/register';
import {storeAccount} from '@/shared/account/account';
import {otherVersion} from '@/shared/account/appVersion';
import {storeDocuments} from '@/shared/account/terms';
import {AuthenActions} from '@/state/authen';
import {BillpaymentActions} from '@/state/billpayment';
import {FavoriteActions} from '@/state/favorite';
import {getNotificationToken} from '@/state/notification';
import {
  getIsExisting,
  getIsSkip,
  getMemberId,
  getMobileNo,
  getRegisterAddressVerifyParams,
  getRegisterCreatePin,
  getRegisterParams,
  getRegisterVerifyParams,
  getUserID,
  type Occupation,
  type Place,
  RegisterActions,
} from '@/state/register';
import type {RootState} from '@/state/root';
import {TermandconditionActions} from '@/state/termandcondition';
import {isNull} from '@/util/objectUtils';
import {worker} from '@/workflow/worker';

/**
 * Just the type is imported, so the service itself comes in as an argument.
 */
export type Api = typeof registerApi;
/**
 * The action that a creator returns: `Of<'registerVerifyRequest'>` has the `otp` that
 * `registerVerify` reads.
 */
export type Of<Creator extends keyof typeof RegisterActions> = ReturnType<(typeof RegisterActions)[Creator]>;

/**
 * Spread into each worker below, so that all steps report success and failure with the same two
 * actions.
 */
export const result = {success: RegisterActions.registerSuccess, error: RegisterActions.registerError};

/** What the next step proves itself with. */
export const storeToken = (reply: Partial<OtpToken>) => RegisterActions.registerStoreRegisterToken.from(reply);

/** Begins a registration: the server sends a one-time password to the number. */
export function* registerVerifyMobileRequest(api: Api, action: Of<'registerVerifyMobileRequest'>) {
  yield* worker<OtpToken & ForcedUpdate>(action, {
    send: state => api.registerVerifyMobile(getMobileNo(state)),
    store: storeToken,
    answers: [otherVersion],
    ...result,
  });
}

export function* registerResendOtpRequest(api: Api, action: Of<'registerResendOtpRequest'>) {
  yield* worker(action, {
    send: state => {
      // The token comes from the reply to the step before, and the reply to this request goes
      // through `storeToken` in turn, so that the next step proves itself with the newest one.
      const {verify_token, reference} = getRegisterVerifyParams(state);
      return api.resendOTP(getMobileNo(state), verify_token, reference);
    },
    store: storeToken,
    ...result,
  });
}

interface Choices {
  list_occupation: Occupation[];
  provinces: Place[];
}

/**
 * The store has its own names for these lists, hence the renaming: `list_occupation` becomes
 * `occupation`. Either list may be absent from the reply.
 */
const storeChoices = ({list_occupation, provinces}: Partial<Choices>) => [
  RegisterActions.registerStoreOccupation.from({occupation: list_occupation}),
  RegisterActions.registerProvinceListStore.from({provinceList: provinces}),
];

/** Proves the number, and brings the lists that the forms choose from. */
export function* registerVerify(api: Api, action: Of<'registerVerifyRequest'>) {
  yield* worker<Choices>(action, {
    send: state => {
      const {verify_token, reference} = getRegisterVerifyParams(state);
      return api.verify(action.otp, getMobileNo(state), verify_token, reference);
    },
    store: storeChoices,
    // Nobody's number yet, which leads on as well: without occupations the next form could not be sent.
    answers: [{codes: isNotMembership, store: reply => (reply.list_occupation ? storeChoices(reply) : [])}],
    ...result,
  });
}

/** The customer could not read, and so not accept, a document that is missing. The other two are never shown. */
const storeTermCon = (terms: TermCon = {}) => {
  // A reply without `term_con` arrives here as the default `{}` and fails the check below as well.
  const {term_app, term_user, term_promptpay, term_product_development: product} = terms;
  // Thrown while the actions are still being collected, so the step fails before one of them is
  // dispatched. The product document is not checked, which is why it is read with `?.` further
  // down.
  if (!term_app || !term_user || !term_promptpay) throw new Error('A document is missing');
  return [
    storeDocuments(terms),
    TermandconditionActions.termAndConRegisterProductDevelopment.from({
      ...product,
      titleTermProductDevelopment: product?.title,
      groupNameProductDevelopment: product?.groupName,
      typeProductDevelopment: product?.groupType,
    }),
  ];
};

const personOf = (state: RootState) => {
  // Takes the names out of the rest because they go out under other keys. Both ids stay separate
  // fields of the result, so that callers can split them off and seal them.
  const {citizenId, passportId, firstName, lastName, firstNameEN, lastNameEN, ...person} = getRegisterParams(state);
  return {
    ...person,
    citizenId,
    passportId,
    first_name: firstName,
    last_name: lastName,
    first_nameEN: firstNameEN,
    last_nameEN: lastNameEN,
    phone_no: person.mobileNo,
    notification_token: getNotificationToken(state),
    birth_date: person.birthdayDate,
    national: person.nationality,
    occupation_id: person.occupationId,
    occupation: person.occupationId,
    user_id: getUserID(state),
  };
};

/** Tells who the customer is. */
export function* registerProfile(api: Api, action: Of<'registerProfile'>) {
  yield* worker(action, {
    sealed: true,
    send: (state, {seal, key}) => {
      // Splitting the raw ids off keeps them out of `person`, so they do not travel beside the
      // sealed one. One id is sent: the passport where `isNull` holds for the citizen id,
      // otherwise the citizen id.
      const {citizenId, passportId, ...person} = personOf(state);
      return isNull(citizenId)
        ? api.registerNoThailand({...person, passport: seal(passportId), key})
        : api.registerProfile({...person, citizen_id: seal(citizenId), key});
    },
    open: ['user_id'],
    // The array is complete before it is returned, so a missing document also keeps back the
    // address and the token of this reply.
    store: reply => [
      ...storeTermCon(reply.term_con),
      RegisterActions.registerStoreAddress.from(reply),
      storeToken(reply),
    ],
    ...result,
  });
}

const storeNewAccount = (reply: Partial<NewAccount>) => [
  ...storeAccount(reply),
  BillpaymentActions.billpaymentSetActivationBillpayment.from(reply),
  storeToken(reply),
];

/** Sets the first PIN, which makes the registration an account: the customer is logged in. */
export function* registerCreatePin(api: Api, action: Of<'registerSetPin'>) {
  // The pages of the PIN empty its place in the store when they go.
  const {pin, user_id, version, verify_token} = yield* select(getRegisterCreatePin);
  // The four values were read before the request, so they stay available whatever happens to the
  // store while it runs; `user_id` is needed again once the reply is there.
  yield* worker(action, {
    sealed: true,
    send: (_, {seal, key}) => api.createPin(seal(pin), user_id, version, key, verify_token),
    open: ['wallet_id'],
    openIfAny: ['citizen_id'],
    // The mobile number comes from the state and the user id from the values read at the start, as
    // the reply is not the source of either. The PIN leaves the store here, once the account
    // exists.
    store: (reply, state) => [
      ...storeNewAccount(reply),
      FavoriteActions.favoriteStoreFavoriteType.from({favoriteTypes: reply.favoriteType}),
      RegisterActions.registerStorePin(''),
      AuthenActions.authenActivate(getMobileNo(state)),
      AuthenActions.authenStoreUserId(user_id),
      AuthenActions.authenStoreWalletId.from(reply),
    ],
    ...result,
  });
}

/** Registers with a single request. No page asks for all of this at once. */
export function* register(api: Api, action: Of<'registerRequest'>) {
  yield* worker(action, {
    sealed: true,
    send: (state, {seal, key}) => {
      const {citizenId, passportId, pin, ...person} = personOf(state);
      const {address} = getRegisterAddressVerifyParams(state);
      // The order of the spreads decides: where both have a field, the address wins over the
      // person, and the keys written out below win over both.
      const customer = {
        ...person,
        ...address,
        postalCode: address.postal_code,
        // The server expects it so.
        pin_code: pin,
        tm_refcode: getMemberId(state),
        is_existing: getIsExisting(state),
        is_skip: getIsSkip(state),
        key,
      };
      // The same fork as in `registerProfile`, except that `key` is already part of `customer`.
      return isNull(citizenId)
        ? api.registerNoThailand({...customer, passport: seal(passportId)})
        : api.register({...customer, citizen_id: seal(citizenId)});
    },
    open: ['user_id'],
    // The wallet id of this reply is not sealed, so `open` names just `user_id`; in
    // `registerCreatePin` it has to be opened first.
    store: reply => [...storeNewAccount(reply), AuthenActions.authenStoreWalletId.from(reply)],
    ...result,
  });
}

/** Fills the personal data in from a membership. */
export function* registerVerifyMember(api: Api, action: Of<'registerVerifyMemberRequest'>) {
  yield* worker(action, {
    send: state => api.verifyMember(getMemberId(state), getMobileNo(state)),
    accept: isMembership,
    // The values are taken by position. Each `undefined` holds the place of something that is not
    // filled from a membership, so a parameter added to `registerStoreInfo` or moved within it
    // must be followed here.
    store: reply =>
      RegisterActions.registerStoreInfo(
        reply.tm_idcard,
        reply.tm_firstname,
        reply.tm_lastname,
        undefined,
        undefined,
        reply.tm_email,
        reply.tm_birthdate,
        undefined,
        undefined,
        undefined,
        undefined,
      ),
    ...result,
  });
}
