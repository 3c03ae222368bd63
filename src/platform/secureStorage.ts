import {applicationName} from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import {secretKeeper} from './secretKeeper';
import {storage} from './storage';

const options: SecureStore.SecureStoreOptions = {
  requireAuthentication: true,
  authenticationPrompt: applicationName ?? 'Velune',
  keychainAccessible: SecureStore.WHEN_PASSCODE_SET_THIS_DEVICE_ONLY,
};

export const {secureStorage, releaseSecret} = secretKeeper(
  {
    read: name => SecureStore.getItemAsync(name, options),
    write: (name, text) => SecureStore.setItemAsync(name, text, options),
    remove: name => SecureStore.deleteItemAsync(name, options),
  },
  storage,
);
