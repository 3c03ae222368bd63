import {favouriteKinds} from './favouriteKinds';
import {baht} from './money';
import type {User} from './records';
import {secret} from './secrets';
import {termCon} from './terms';

/** The account as login, profile and PIN creation send it. */
export const account = (user: User) => ({
  user_id: user.user_id,
  phone_no: user.phone,
  wallet_id: secret(user.wallet_id),
  citizen_id: secret(user.citizen_id),
  first_name: user.first_name,
  last_name: user.last_name,
  first_name_en: user.first_name_en,
  last_name_en: user.last_name_en,
  image: user.image,
  email: user.email,
  updateAt: '2024-01-05T10:00:00',
  balance: baht(user.balance),
  point: String(user.point),
  point_url: '',
  account: [],
  banner: ['1', '2', '3'].map(bannerId => ({
    bannerId,
    image: `/mobile/views/img/banner/${bannerId}`,
    url: `https://example.com/promotion/${bannerId}`,
  })),
  dateofbirth: user.dateofbirth,
  cashcard_number: user.isAgent ? '12500.00' : '',
  card_atm: user.card_atm,
  card_atm_status: '',
  card_atm_activate: user.card_atm ? '1' : '0',
  status: user.isConfirmed ? 'APPROVED' : 'WAITING',
  urlTerm: '/mobile/terms/app',
  badge: String(user.badges.TRANSACTION),
  badge_promotion: String(user.badges.PROMOTION),
  badge_alert: String(user.badges.ALERT),
  isAgent: user.isAgent,
  isMerchant: user.isMerchant,
  isMerchantStatusMock: user.isMerchantStatusMock,
  ...user.address,
  term_con: termCon(user.changedTerms),
  force_term_cons: [],
  activation_billpayment: true,
  favoriteType: favouriteKinds,
});
