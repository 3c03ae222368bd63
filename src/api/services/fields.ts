// What arguments hold. A missing one leaves its field out of the request.
export type Text = string | undefined;
/** An amount, a version or an identifier: some come from replies as texts, some as numbers. */
export type Value = string | number | undefined;
/** An answer: some pages give true and false, some 1 and 0. */
export type Flag = boolean | number | undefined;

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

export type TaxInvoice = {
  tax_invoice_header?: string;
  tax_invoice_address?: string;
  tax_invoice_taxpayer?: string;
  tax_invoice_title?: string;
  taxInvoiceId?: string;
  updateAt?: string;
  tax_invoice_detail?: {desc?: string; unit_price?: string | number; amount?: string | number}[];
  total?: string | number;
  tax_invoice_vat?: string | number;
  tax_invoice_total_vat?: string | number;
  unitPrice?: string | number;
  tax_invoice_note?: string;
  quantity?: string | number;
  fee?: string | number;
};

/** A document that the customer can accept. */
export type ConsentGroup = {
  title: string;
  groupName: string;
  version: string;
  isAccept: boolean;
  url: string;
  type: string;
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
  term_product_development?: Document & {
    urlTermProductDevelopment?: string;
    versionTermProductDevelopment?: string;
    groupName?: string;
    groupType?: string;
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
