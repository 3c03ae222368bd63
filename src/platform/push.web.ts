import type {Push} from './push.types';

export type {PushMessage} from './push.types';

// No push service knows a page, and asking for a permission that nothing uses would only disturb.
export const push: Push = {
  hasPermission: async () => false,
  requestPermission: async () => {},
  getToken: async () => {
    throw new Error('A browser has no push token');
  },
  subscribe: () => () => {},
};
