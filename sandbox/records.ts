import type {Reply} from './reply';

export interface Address {
  addressDetail: string;
  street: string;
  subdistrict: string;
  district: string;
  alley: string;
  province: string;
  postal_code: string;
}

export interface Favourite {
  id: number;
  favoriteName: string;
  favoriteNumber: string;
  typeId: number;
}

export interface Notification {
  id: string;
  title: string;
  message: string;
  /** The same for whoever reads Thai. */
  thai: {title: string; message: string};
  notificationType: string;
  notificationGroup: 'TRANSACTION' | 'PROMOTION' | 'ALERT';
  timeStamp: string;
  notificationIcon: string;
  redirectType: string;
  redirectUri: string;
  isRead: boolean;
}

/** A credit line of the bank; amounts in satang. */
export interface Loan {
  accountNo: string;
  accountRef: string;
  bound: boolean;
  /** Names the code that was sent last for this account. */
  pac_code?: string;
  limit: number;
  used: number;
}

export interface User {
  phone: string;
  pin: string;
  user_id: string;
  wallet_id: string;
  citizen_id: string;
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
  email: string;
  dateofbirth: string;
  image: string;
  /** In satang. */
  balance: number;
  point: number;
  address: Address;
  isAgent: boolean;
  isMerchant: boolean;
  isMerchantStatusMock: boolean;
  /** The shop's name, "" until it was given one. */
  shop: string;
  /** The bank has seen the identity papers. */
  isConfirmed: boolean;
  /** False for an agent that has yet to choose a PIN. */
  is_register: boolean;
  /** The device the account is bound to; "" = the next one that logs in. */
  device: string;
  /** What keeps the user from a plain login. */
  hurdle: '' | 'locked' | 'too many codes' | 'forgot PIN';
  fingerprint: string;
  /** The card of the linked bank account, "" without one. */
  card_atm: string;
  favourites: Favourite[];
  notifications: Notification[];
  /** New notifications that the user has not looked at. */
  badges: Record<Notification['notificationGroup'], number>;
  loans: Loan[];
  /** The documents accepted, by group or id. */
  consents: Record<string, boolean>;
  /** Groups of terms with a new version that the user has not answered. */
  changedTerms: string[];
}

export interface Party {
  name: string;
  /** The number that the movement names: a wallet, a mobile number, an account, a biller. */
  wallet: string;
  /** Absent for parties outside the service, who have no balance here. */
  user?: User;
}

/** Money that goes from one party to another; amounts in satang. The fee is the payer's. */
export interface Movement {
  /** The kind of movement in the payer's history, and in the payee's. */
  subType: string;
  payeeSubType: string;
  payer: Party;
  payee: Party;
  amount: number;
  fee: number;
  note: string;
  ref_no1?: string;
  ref_no2?: string;
  ref_no3?: string;
  /** What a bill is made of, as its slip lists it. */
  details?: object[];
  notes?: string[];
}

export interface BookedMovement extends Movement {
  at: Date;
  reference: string;
}

export interface PendingOrder {
  user: User;
  kind: string;
  order: Movement & {onPaid?: () => void};
  details: object;
  paid?: {key: string; reply: Reply};
}

export interface PaymentRequest {
  requestId: string;
  at: Date;
  expiryDate: string;
  amount: number;
  status: 'PENDING' | 'PAID' | 'EXPIRED';
  /** Who asks for the money, and who is to pay. */
  from: Party;
  to: Party;
  note: string;
  editable: boolean;
}

/** What somebody who signs up has told so far. */
export type Draft = Partial<User> & {phone: string; verify_token: string; reference: string};

/** Points turned into money; `at` is absent until the PIN was given. */
export interface Redemption {
  user: User;
  reference: string;
  point: number;
  cashBack: number;
  at?: Date;
}
