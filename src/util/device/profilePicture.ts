import {DefaultProfileImage} from './defaultProfileImage';
import {StorageUtils} from './storageUtils';

const keyOf = (walletId: string) => `WALLET_${walletId}`;

/** The user's picture, a data URI. It stays on this device, one for each wallet. */
export const profile = {
  _getImageProfile: async (walletId: string | undefined): Promise<string> =>
    (walletId && (await StorageUtils._retrieveData(keyOf(walletId)))) || DefaultProfileImage,
  /** An empty picture brings the default one back. What can't be stored is dropped: the former picture stays. */
  _setImageProfile: async (walletId: string | undefined, picture: string | undefined): Promise<void> => {
    if (walletId) await StorageUtils._storeData(keyOf(walletId), picture || '');
  },
};
