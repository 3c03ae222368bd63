/*
 * Opens nothing, and only tells whether `openable` accepts the address.
 */
import {openable} from './addresses';
import type {Links} from './links.types';

export const links: Links = {open: async address => openable(address) !== undefined};
