import type {Keyboard} from './keyboard.types';

export const keyboard: Keyboard = {
  // Only a field brings up a keyboard; a focused button keeps its place for whoever goes on by keys.
  dismiss: () => {
    const focused = document.activeElement;
    if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur();
  },
};
