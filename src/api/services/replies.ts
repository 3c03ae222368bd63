/** An argument that may be missing; its field is then left out of the request. */
export type Text = string | undefined;

/** What a pending verification of this device goes by. */
export type DeviceToken = {
  user_id: string;
  phone_no: string;
  verify_token: string;
  reference: string;
  is_agent: boolean;
  is_register: boolean;
};

export type ForcedUpdate = {
  force: boolean;
  /** Where the newer version is to be had. */
  force_url: string;
};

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
};

export type Address = {
  addressDetail: string;
  street: string;
  subdistrict: string;
  district: string;
  alley: string;
  province: string;
  postal_code: string;
};

/** The customer's account as login, registration and the profile tell it. */
export type Account = Address & {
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
  banner: unknown[];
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
  favoriteType: unknown[];
  term_con: TermCon;
};
