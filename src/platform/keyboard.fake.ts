/*
 * Reports an on-screen keyboard, while dismissing and covering change nothing.
 */
import type {Keyboard} from './keyboard.types';

export const keyboard: Keyboard = {dismiss: () => {}, isOnScreen: () => true, cover: () => () => {}};
