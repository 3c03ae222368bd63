import type {Screens} from '@/navigation/sceneTable';

export const screens = {
  main: async () => {
    // Home is what it shows first: both are fetched at once.
    const [{Main}] = await Promise.all([import('./Main'), import('../home/HomeWallet')]);
    return Main;
  },
} satisfies Screens;
