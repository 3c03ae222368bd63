import type {ComponentType} from 'react';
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

/** What a tab shows, fetched when it is first selected. Bookkeeping is a scene of its own. */
const bodies: {[Tab in TabId]?: () => Promise<ComponentType>} = {
  home: async () => (await import('../home/HomeWallet')).HomeWallet,
};
const fetched = new Map<TabId, ComponentType>();

export const hasBody = (tab: TabId) => tab in bodies;

/** The body of a tab, once it has been fetched. */
export const bodyOf = (tab: TabId) => fetched.get(tab);

export const fetchBody = async (tab: TabId) => {
  const body = await bodies[tab]?.();
  if (body) fetched.set(tab, body);
};
