/*
 * Maps the history scenes to loaders that import a page when called; HistoryDetail comes from the
 * slips.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  historyTransaction: async () => (await import('./HistoryMain')).HistoryPage,
  historyDetail: async () => (await import('@/slips/HistoryDetail')).HistoryDetail,
  historyBankAccounting: async () => (await import('./HistoryBankAccounting')).HistoryBankAccounting,
} satisfies Screens;
