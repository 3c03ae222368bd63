// What the server sends and more than one slice holds.

export interface Bank {
  bankCode: string;
  bankNameTH: string;
  bankNameEN: string;
  /** Path of the bank's picture on the server. */
  url: string;
}

export interface TaxInvoice {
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
}

/** A document that the user is asked to accept. */
export interface ConsentPage {
  /** Path of the page on the server. */
  url: string;
  title: string;
  version: string;
  /** "PERMISSION", "TERM_CON" or "DATA_CONSENT". */
  type: string;
  /** What an answer refers to: the customer's documents have a group, the merchant's an id. */
  groupName?: string;
  id?: string | number;
}

/** What a page of the points portal or of the merchant registration asks of the client. */
export interface PortalWebMessage {
  type?: string;
  transaction_id?: string;
  request_id?: string;
  callback_url?: string;
  /** Lets the server know its own pages. */
  sign?: string;
}
