/*
 * Turns a press callback into keyboard props for chosen keys, or passes the missing callback
 * through when there is none.
 */
import type {KeyboardEvent} from 'react';

const pressBy = (keys: readonly string[]) => (press?: () => void) =>
  press && {
    onKeyDown: (event: KeyboardEvent) => {
      if (!keys.includes(event.key)) return;
      // Repeats of a held key are stopped here too, or holding Space would scroll the page.
      event.preventDefault();
      if (!event.repeat) press();
    },
  };

export const pressKeys = pressBy(['Enter', ' ']);

export const spaceKey = pressBy([' ']);
