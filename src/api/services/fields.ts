import type {FavoriteKind} from '@/state/favorite';
import type {Address, HomeBanner} from '@/state/profile';

// What arguments hold. A missing one leaves its field out of the request.
export type Text = string | undefined;
/** An amount, a version or an identifier: some come from replies as texts, some as numbers. */
export type Value = string | number | undefined;
/** An answer: some pages give true and false, some 1 and 0. */
export type Flag = boolean | number | undefined;

type Kinds = {amount: Value; point: Value; id: Value; editable: Flag};

/** What a request takes by name, so that no text gets into another's place. All that is not named stays behind. */
export type Fields<Names extends readonly string[]> = {
  [Name in Names[number]]: Name extends keyof Kinds ? Kinds[Name] : Text;
};

/** What a one-time password is checked against. */
export type OtpToken = {user_id: string; verify_token: string; reference: string};

/** What a pending verification of this device goes by. */
export type DeviceToken = OtpToken & {phone_no: string; is_agent: boolean; is_register: boolean};

export type ForcedUpdate = {
  force: boolean;
  /** Where the newer version is to be had. */
  force_url: string;
};

/** The two sides of a payment. Most replies encrypt the wallet numbers. */
export type Parties = {payer_name: string; payer_wallet: string; payee_name: string; payee_wallet: string};

type Document = {title?: string; label?: string};

export type TermCon = {
  term_app?: Document & {
    urlTermApp?: string;
    versionTermApp?: string;
    versionTermAppUser?: string;
    forceTermApp?: boolean;
  };
  term_user?: Document & {
    urlTermProfile?: string;
    versionTermProfile?: string;
    versionTermProfileUser?: string;
    forceTermProfile?: boolean;
  };
  term_promptpay?: Document & {
    urlTermPromptpay?: string;
    versionTermPromptpay?: string;
    versionTermPromptpayUser?: string;
    forceTermPromptpay?: boolean;
  };
  term_cashcard?: Document & {
    urlTermCashCard?: string;
    versionTermCashCard?: string;
    versionTermCashCardUser?: string;
    forceTermCashCard?: boolean;
  };
  term_product_development?: Document & {
    urlTermProductDevelopment?: string;
    versionTermProductDevelopment?: string;
    groupName?: string;
    groupType?: string;
  };
};

/** The customer's account as login, registration and the profile tell it. */
export type Account = Required<Address> & {
  /** Encrypted. */
  citizen_id: string;
  first_name: string;
  last_name: string;
  first_name_en: string;
  last_name_en: string;
  image: string;
  email: string;
  updateAt: string;
  balance: string | number;
  point: string;
  point_url: string;
  banner: HomeBanner[];
  dateofbirth: string;
  cashcard_number: string;
  card_atm: string;
  card_atm_status: string;
  card_atm_activate: string;
  status: string;
  urlTerm: string;
  badge: string;
  badge_promotion: string;
  badge_alert: string;
  isAgent: boolean;
  isMerchant: boolean;
  isMerchantStatusMock: boolean;
  favoriteType: FavoriteKind[];
  term_con: TermCon;
};
