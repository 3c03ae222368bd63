/*
 * Plays the push service for tests: messages are handed in by receive and reach the subscribed
 * listeners at once, while permission and token come from fields that a test sets. Pressed
 * notifications are not played: none is ever waiting, and a listener for them is never called.
 */
import type {Push, PushMessage} from './push.types';

export type {PushMessage} from './push.types';

const listeners = new Set<(message: PushMessage) => void>();

export const pushFake = {
  hasPermission: true,
  /** Makes the questions about the permission fail. */
  fails: false,
  token: 'push-token' as string | undefined,
  receive(message: PushMessage) {
    for (const listener of listeners) listener(message);
  },
};

/**
 * Both permission questions go through here; the token fails separately, when it is undefined.
 */
const answer = () => {
  if (pushFake.fails) throw new Error('The push service does not answer');
};

export const push: Push = {
  hasPermission: async () => {
    answer();
    return pushFake.hasPermission;
  },
  requestPermission: async () => answer(),
  getToken: async () => {
    if (pushFake.token === undefined) throw new Error('No token');
    return pushFake.token;
  },
  subscribe: listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  takePressed: () => undefined,
  onPress: () => () => {},
};
