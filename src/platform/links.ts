/*
 * Hands an address to the system once `openable` has accepted it.
 */
import {Linking} from 'react-native';
import {openable} from './addresses';
import type {Links} from './links.types';

export const links: Links = {
  open: async address => {
    const checked = openable(address);
    if (checked === undefined) return false;
    // A refusal by the system becomes false instead of a rejection.
    return Linking.openURL(checked).then(
      () => true,
      () => false,
    );
  },
};
