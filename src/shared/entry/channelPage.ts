import {getCurrentLocale} from '@/i18n/locale';
import type {BillpayChannel} from '@/state/billpayment';
import {listed} from '@/util/objectUtils';

/** What the page of a biller is told when it opens: whether the biller takes payments now, why not, and for what. */
export const channelPage = ({isActive, reasonTH, reasonEN, service}: BillpayChannel) => ({
  is_active: isActive,
  warning_message: (getCurrentLocale() === 'TH' ? reasonTH : reasonEN) ?? '',
  menus: listed(service),
});
