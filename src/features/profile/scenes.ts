import type {Screens} from '@/navigation/sceneTable';

export const screens = {} satisfies Screens;
