/** The places that messages lead to, by the server's codes. They are texts: "001" is not 1. */
export const NotificationScreenMapType = {
  TRANSFER_INFOS: '101',
  TRANSFER_SCAN: '201',
  BILL_PAY: '301',
  REQUEST_TO_PAY_WAIT_LIST: '302',
  BILL_PAY_BRAVIK: '303',
  BILL_PAY_MEA: '304',
  BILL_PAY_PEA: '305',
  BILL_PAY_AIS: '306',
  BILL_PAY_DTAC: '307',
  BILL_PAY_TRUE: '308',
  LOAN: '401',
  HISTORY: '501',
  BOOKKEEPING: '601',
  MY_QR: '001',
  INPUT_AMOUNT: '002',
  REQUEST_TO_PAY: '003',
  MERCHANT_MAIN: '701',
  MERCHANT_REGISTER: '702',
} as const;

/** The scenes of those that open without further steps. */
export const NotificationScreenMaster = {
  '101': 'transferInfos',
  '304': 'BillPaymentMEAMain',
  '305': 'BillPaymentPEAMain',
  '001': 'MyQR',
  '002': 'InputAmount',
  '003': 'requestToPayMain',
} as const;
