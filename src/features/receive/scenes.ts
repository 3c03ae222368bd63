/*
 * Ties each scene for receiving money to a loader that imports its screen when called.
 */
import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  MyQR: async () => (await import('./MyQR')).MyQR,
  InputAmount: async () => (await import('./InputAmount')).InputAmount,
  TopupAgentShowMyQR: async () => (await import('./TopupAgentShowMyQR')).TopupAgentShowMyQR,
} satisfies Screens;
