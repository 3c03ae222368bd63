/*
 * Dismisses the keyboard through React Native; covering a view has no effect here.
 */
import {Keyboard as NativeKeyboard} from 'react-native';
import type {Keyboard} from './keyboard.types';

export const keyboard: Keyboard = {
  dismiss: () => NativeKeyboard.dismiss(),
  isOnScreen: () => true,
  cover: () => () => {},
};
