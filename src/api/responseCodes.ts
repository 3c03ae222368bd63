/** The codes that the wallet server answers with. Some codes have two names: one for bank links, one for the bank's own system. */
export const RESPONSE_CODE = {
  success: '0000',
  success_: '000',
  version: {
    new_more: '0002',
    less_current: '0003',
    not_force: '0004',
  },
  address: '0241',
  balance_over: '0219',
  authen: {
    expiredToken: '0301',
    userNotFound: '0401',
    wrongPincodeOrPhoneNumber: '0203',
    notVerifyOrResetPin: '0213',
  },
  device: {
    anotherDevice: '0406',
    deviceNotActive: '0240',
    wrongOTP: '0208',
    outOfUpdateApp: 'X04',
    forgotPin: 'X30',
  },
  fingerprint: {
    expiredToken: '0302',
  },
  user: {
    linkAccount: '0422',
    lock: '0223',
  },
  membership: {
    existing: '200',
    new: '400',
  },
  otp: '0247',
  billpay: {
    billerID: '0248',
  },
  transaction: {
    transactionDuplicate: '1058',
    transactionPromptPayConfirmTimeOut: '9805',
  },
  binding_loan: {
    not_registered_loans: '1100',
    request_opt_over_limit: '9006',
    wrong_entry_otp: '9007',
    account_error: '9003',
  },
  wrong_pin: '1042',
  pin: {
    count_wrong: {
      one: 'wp1',
      two: 'wp2',
      three: 'wp3',
      four: 'wp4',
    },
  },
  not_activate: '8000',
  third_party: {
    system_error: '9000',
    system_not_ready: '9001',
    can_not_trasaction_try_again: '9002',
    can_not_connect_account: '9003',
    can_not_trasaction_contact_bank: '9004',
    token_expiry: '9005',
    over_transaction: '9006',
    transaction_void: '9007',
    bill_payment: {
      transaction_already_approved: '40029',
    },
  },
  third_party_error: '9800',
  server_error: '9999',
  too_many_requests: '429',
} as const;

/** What can go wrong with a request before the server's own codes count. */
export const PROBLEM = {
  client: 'CLIENT_ERROR',
  server: 'SERVER_ERROR',
  network: 'NETWORK_ERROR',
  timeout: 'TIMEOUT_ERROR',
  /** The answer belongs to a session that has ended since the request was sent. */
  sessionEnded: 'SESSION_ENDED',
} as const;

/**
 * Builds a test for exact, case-sensitive matches. An absent code matches nothing, so a reply
 * without `res_code` is neither a success nor a known failure.
 */
const anyOf =
  (...codes: string[]) =>
  (code?: string) =>
    code !== undefined && codes.includes(code);

/**
 * The client takes a new token from a reply that passes this test, so a code added here also
 * renews tokens.
 */
export const isSuccess = anyOf(RESPONSE_CODE.success, RESPONSE_CODE.success_);
/**
 * Takes a reply's code as well as a request's `problem`: an HTTP 403 gives CLIENT_ERROR and
 * counts, and so does a 500. Timeouts and network failures don't. A locked user's 0223 passes here
 * too, so callers that tell the two apart must ask `isUserStatusLock` first.
 */
export const isExpiredToken = anyOf(
  RESPONSE_CODE.authen.expiredToken,
  RESPONSE_CODE.user.lock,
  PROBLEM.server,
  PROBLEM.client,
);
export const isUserNotFound = anyOf(RESPONSE_CODE.authen.userNotFound);
export const isAnotherDevice = anyOf(RESPONSE_CODE.device.anotherDevice);
export const isDeviceNotActive = anyOf(RESPONSE_CODE.device.deviceNotActive);
export const isExpiredFingerprintToken = anyOf(RESPONSE_CODE.fingerprint.expiredToken);
export const isWrongPincodeOrPhoneNo = anyOf(RESPONSE_CODE.authen.wrongPincodeOrPhoneNumber);
export const isWrongOTP = anyOf(RESPONSE_CODE.device.wrongOTP);
export const isNotVeifyOrResetPin = anyOf(RESPONSE_CODE.authen.notVerifyOrResetPin);
export const isOutOfUpdateApp = anyOf(RESPONSE_CODE.device.outOfUpdateApp);
/**
 * Besides success, this is the other answer whose token the client takes over.
 */
export const isNotUserLinkAccountBank = anyOf(RESPONSE_CODE.user.linkAccount);
export const isCheckAddress = anyOf(RESPONSE_CODE.address);
export const isCheckBalance = anyOf(RESPONSE_CODE.balance_over);
export const isForgot = anyOf(RESPONSE_CODE.device.forgotPin);
/**
 * Goes by the code 0247; 0223 is the one that `isUserStatusLock` knows.
 */
export const isUserLock = anyOf(RESPONSE_CODE.otp);
export const isUserStatusLock = anyOf(RESPONSE_CODE.user.lock);
export const isBillerID = anyOf(RESPONSE_CODE.billpay.billerID);
export const isCheckTransactionDuplicate = anyOf(RESPONSE_CODE.transaction.transactionDuplicate);
export const isCheckTransactionPromptPayConfirmTimeOut = anyOf(
  RESPONSE_CODE.transaction.transactionPromptPayConfirmTimeOut,
);
export const isNotRegisterLoan = anyOf(RESPONSE_CODE.binding_loan.not_registered_loans);
/**
 * This code and the two below, 9007 and 9003, also pass `isThirdPartyForceBackMain`. Which meaning
 * holds depends on the operation that was called, so the order of the checks matters.
 */
export const isRequestOverLimit = anyOf(RESPONSE_CODE.binding_loan.request_opt_over_limit);
export const isWorngEntryOTP = anyOf(RESPONSE_CODE.binding_loan.wrong_entry_otp);
export const isAccountError = anyOf(RESPONSE_CODE.binding_loan.account_error);
export const isThirdPartyError = anyOf(RESPONSE_CODE.third_party_error);
/**
 * The server's own code 9999 in a reply; an HTTP status from 500 to 599 is told by `serverError`
 * instead.
 */
export const isServerError = anyOf(RESPONSE_CODE.server_error);
/**
 * Compares the reply's code, not the HTTP status: a status of 429 alone comes as CLIENT_ERROR.
 */
export const isTooManyRequests = anyOf(RESPONSE_CODE.too_many_requests);
export const isWrongPin = anyOf(RESPONSE_CODE.wrong_pin);
/**
 * A further count added to the record is recognised here without a change.
 */
export const isCountWrongPin = anyOf(...Object.values(RESPONSE_CODE.pin.count_wrong));
export const isNotActivity = anyOf(RESPONSE_CODE.not_activate);
/**
 * 200 and 400 are codes in the reply's body here, not HTTP statuses.
 */
export const isMembership = anyOf(RESPONSE_CODE.membership.existing);
export const isNotMembership = anyOf(RESPONSE_CODE.membership.new);
export const isCheckVersionNewMore = anyOf(RESPONSE_CODE.version.new_more);
export const isCheckVersionLessCurrent = anyOf(RESPONSE_CODE.version.less_current);
export const isCheckVersionNotForce = anyOf(RESPONSE_CODE.version.not_force);
/**
 * The nested record is taken out first, since `anyOf` needs plain codes. What remains is 9000 to
 * 9007, and a code added beside them joins the test below by itself.
 */
const {bill_payment: thirdPartyBillPayment, ...thirdParty} = RESPONSE_CODE.third_party;
export const isThirdPartyForceBackMain = anyOf(...Object.values(thirdParty));
export const isThirdPartyBillPaymentTransactionAlreadyApproved = anyOf(
  thirdPartyBillPayment.transaction_already_approved,
);
/**
 * From here on the tests are for a failed request's `problem`. SESSION_ENDED, ADDRESS_ERROR and
 * UNKNOWN_ERROR pass none of them, so callers need a branch for the rest.
 */
export const clientError = anyOf(PROBLEM.client);
export const serverError = anyOf(PROBLEM.server);
export const validateProblemClient = anyOf(PROBLEM.server, PROBLEM.client);
/**
 * A redirect ends here as well, because the client has fetch reject it.
 */
export const networkError = anyOf(PROBLEM.network);
/**
 * The client gives this when its own timer has aborted the exchange, even if part of the answer
 * had arrived.
 */
export const timeoutError = anyOf(PROBLEM.timeout);
