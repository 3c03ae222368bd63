import type {Push, PushData} from './push.types';
import {settings} from './settings';

export type {PushMessage} from './push.types';

const PRESS = 'push-press';
let pressed: PushData | undefined;

// Browser tests play the system, in whose list a message is pressed.
if (settings.testHooks) {
  addEventListener(PRESS, event => {
    pressed = (event as CustomEvent<PushData>).detail;
  });
}

// No push service knows a page, and asking for a permission that nothing uses would only disturb.
export const push: Push = {
  hasPermission: async () => false,
  requestPermission: async () => {},
  getToken: async () => {
    throw new Error('A browser has no push token');
  },
  subscribe: () => () => {},
  takePressed: () => {
    const data = pressed;
    pressed = undefined;
    return data;
  },
  onPress: listener => {
    addEventListener(PRESS, listener);
    return () => removeEventListener(PRESS, listener);
  },
};
