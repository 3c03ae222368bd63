import {openable} from './addresses';
import type {Links} from './links.types';

export const linksFake = {opened: [] as string[]};

export const links: Links = {
  canOpen: async address => openable(address) !== undefined,
  open: async address => {
    const checked = openable(address);
    if (checked === undefined) return false;
    linksFake.opened.push(checked);
    return true;
  },
};
