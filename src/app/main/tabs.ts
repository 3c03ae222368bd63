import {LocaleKeys} from '@/i18n/localeKeys';
import {pictures} from '@/img/pictures';

const titles = LocaleKeys.navigation.tabbar;

/** The tabs of the main screen, in their order. */
export const tabs = [
  {id: 'home', title: titles.wallet_home, icon: pictures.homeIcon},
  {id: 'MerchantMain', title: titles.merchant, icon: pictures.merchantIcon},
  {id: 'history', title: titles.wallet_history, icon: pictures.historyIcon},
  {id: 'bookkeeping', title: titles.wallet_bookkeeping, icon: pictures.bookKeeping},
  {id: 'me', title: titles.wallet_me, icon: pictures.meIcon},
] as const;

export type TabId = (typeof tabs)[number]['id'];

/** Bookkeeping is a scene of its own. */
export type BodyId = Exclude<TabId, 'bookkeeping'>;
