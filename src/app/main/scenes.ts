import type {Screens} from '@/navigation/sceneTable';
import {fetchBody} from './tabBodies';

export const screens = {
  main: async () => {
    // Home is what it shows first: the two come together.
    const [{Main}] = await Promise.all([import('./Main'), fetchBody('home')]);
    return Main;
  },
} satisfies Screens;
