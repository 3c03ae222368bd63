/*
 * Opens an accepted address by clicking a link that is never added to the page.
 */
import {openable} from './addresses';
import type {Links} from './links.types';

export const links: Links = {
  open: async address => {
    const checked = openable(address);
    if (checked === undefined) return false;
    const link = document.createElement('a');
    link.href = checked;
    // Web pages get a tab of their own, so the client stays open.
    if (/^https?:/.test(checked)) link.target = '_blank';
    link.rel = 'noopener noreferrer';
    link.click();
    return true;
  },
};
