import {lockAsync, OrientationLock} from 'expo-screen-orientation';
import type {Orientation} from './orientation.types';

export const orientation: Orientation = {
  lockToPortrait: () => {
    // Some tablets refuse; the layouts then make do with the room there is.
    lockAsync(OrientationLock.PORTRAIT_UP).catch(() => {});
  },
};
