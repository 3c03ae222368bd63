/*
 * Opens a tel link, provided that dialable finds a number in the text.
 */
import {dialable} from './addresses';
import {links} from './links';
import type {Phone} from './phone.types';

export const phone: Phone = {
  call: number => {
    const plain = dialable(number);
    if (plain) links.open(`tel:${plain}`);
  },
};
