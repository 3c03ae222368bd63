import type {ComponentType} from 'react';
import type {BodyId} from './tabs';

/** What a tab shows, fetched when it is first selected. */
const bodies: Record<BodyId, () => Promise<ComponentType>> = {
  home: async () => (await import('@/features/home/HomeWallet')).HomeWallet,
  history: async () => (await import('@/features/history/HistoryMain')).HistoryMain,
  me: async () => (await import('@/features/profile/Me')).Me,
  MerchantMain: async () => (await import('@/features/merchant/MerchantMain')).MerchantMain,
};
const fetched = new Map<BodyId, ComponentType>();

/** The body of a tab, once it has been fetched. */
export const bodyOf = (tab: BodyId) => fetched.get(tab);

export const fetchBody = async (tab: BodyId) => {
  fetched.set(tab, await bodies[tab]());
};
