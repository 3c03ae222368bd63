import {storage} from '@/platform/storage';

/** For values that the client can do without: nothing here ever rejects. */
export const StorageUtils = {
  _storeData: (key: string, text: string): Promise<void> => storage.setItem(key, text).catch(() => {}),
  /** Undefined when nothing is stored, "" when the storage can't be read. */
  _retrieveData: async (key: string): Promise<string | undefined> => {
    try {
      return (await storage.getItem(key)) ?? undefined;
    } catch {
      return '';
    }
  },
};
