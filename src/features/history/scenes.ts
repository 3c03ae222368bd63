import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  historyDetail: async () => (await import('./HistoryDetail')).HistoryDetail,
} satisfies Screens;
