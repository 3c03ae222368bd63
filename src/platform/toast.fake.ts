/*
 * Swallows the text, so callers run without anything to show it.
 */
import type {Toast} from './toast.types';

export const toast: Toast = {short: () => {}};
