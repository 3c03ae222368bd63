import type {ComponentType} from 'react';
import type {TabId} from './tabs';

/** What a tab shows, fetched when it is first selected. Bookkeeping is a scene of its own. */
const bodies: {[Tab in TabId]?: () => Promise<ComponentType>} = {
  home: async () => (await import('@/features/home/HomeWallet')).HomeWallet,
  history: async () => (await import('@/features/history/HistoryMain')).HistoryMain,
  me: async () => (await import('@/features/profile/Me')).Me,
  MerchantMain: async () => (await import('@/features/merchant/MerchantMain')).MerchantMain,
};
const fetched = new Map<TabId, ComponentType>();

export const hasBody = (tab: TabId) => tab in bodies;

/** The body of a tab, once it has been fetched. */
export const bodyOf = (tab: TabId) => fetched.get(tab);

export const fetchBody = async (tab: TabId) => {
  const body = await bodies[tab]?.();
  if (body) fetched.set(tab, body);
};
