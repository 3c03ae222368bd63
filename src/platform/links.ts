import {Linking} from 'react-native';
import {openable} from './addresses';
import type {Links} from './links.types';

export const links: Links = {
  // The systems answer this only for schemes that an app has declared beforehand; a failed `open` says as much.
  canOpen: async address => openable(address) !== undefined,
  open: async address => {
    const checked = openable(address);
    if (checked === undefined) return false;
    return Linking.openURL(checked).then(
      () => true,
      () => false,
    );
  },
};
