import type {Storage} from './storage.types';

// Async functions, because even naming `localStorage` throws where the browser denies it: callers see a rejection.
export const storage: Storage = {
  getItem: async key => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async key => localStorage.removeItem(key),
};
