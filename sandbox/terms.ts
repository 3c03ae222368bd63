const VERSION = '1.0';

const documents = [
  ['term_app', 'App', 'APP', 'ข้อกำหนดและเงื่อนไขการใช้แอปพลิเคชัน'],
  ['term_user', 'Profile', 'USER', 'ข้อกำหนดและเงื่อนไขการเปิดบัญชี'],
  ['term_promptpay', 'Promptpay', 'PROMPTPAY', 'ข้อกำหนดและเงื่อนไขบริการพร้อมเพย์'],
  ['term_cashcard', 'CashCard', 'CASHCARD', 'ข้อกำหนดและเงื่อนไขบัตรเงินสด'],
] as const;

/** The wallet's terms as a user stands to them: all accepted, but for those of the groups that have changed since. */
export const termCon = (changed: readonly string[] = []) => ({
  ...Object.fromEntries(
    documents.map(([block, name, group, title]) => [
      block,
      {
        title,
        label: title,
        [`urlTerm${name}`]: `/mobile/terms/${group.toLowerCase()}`,
        [`versionTerm${name}`]: VERSION,
        [`versionTerm${name}User`]: changed.includes(group) ? '0.9' : VERSION,
        [`forceTerm${name}`]: changed.includes(group),
      },
    ]),
  ),
  term_product_development: {
    title: 'ความยินยอมเพื่อพัฒนาผลิตภัณฑ์',
    urlTermProductDevelopment: '/mobile/terms/product',
    versionTermProductDevelopment: VERSION,
    groupName: 'PRODUCT_DEVELOPMENT',
    groupType: 'DATA_CONSENT',
  },
});

export interface ConsentPage {
  id: string;
  groupName: string;
  title: string;
  type: 'PERMISSION' | 'TERM_CON' | 'DATA_CONSENT';
}

const consentPage = (id: string, title: string, type: ConsentPage['type']): ConsentPage => ({
  id,
  groupName: id,
  title,
  type,
});

/** What a user may read and change under "terms and consents". */
export const userConsents = [
  consentPage('PRIVATE_CONSUMER', 'นโยบายความเป็นส่วนตัว', 'PERMISSION'),
  consentPage('MARKETING', 'ความยินยอมรับข่าวสารและข้อเสนอ', 'DATA_CONSENT'),
];
/** What a merchant answers before the merchant page opens for the first time. */
export const merchantConsents = [consentPage('MERCHANT', 'ข้อกำหนดและเงื่อนไขร้านค้า', 'TERM_CON')];
/** What a user answers before becoming a merchant. */
export const newMerchantConsents = [consentPage('NEW_MERCHANT', 'เงื่อนไขการสมัครเป็นร้านค้า', 'TERM_CON')];

/** The pages that still wait for an answer. */
export const unanswered = (pages: ConsentPage[], consents: Record<string, boolean>) =>
  pages.filter(({id}) => consents[id] === undefined).map(page => ({...page, ...version(page)}));

export const version = ({id}: ConsentPage) => ({version: VERSION, url: `/mobile/terms/${id.toLowerCase()}`});
