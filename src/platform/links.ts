import {Linking} from 'react-native';
import {openable} from './addresses';
import type {Links} from './links.types';

export const links: Links = {
  canOpen: async address => {
    const checked = openable(address);
    return checked !== undefined && (await Linking.canOpenURL(checked).catch(() => false));
  },
  open: async address => {
    const checked = openable(address);
    if (checked === undefined) return false;
    return Linking.openURL(checked).then(
      () => true,
      () => false,
    );
  },
};
