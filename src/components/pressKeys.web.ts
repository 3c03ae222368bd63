import type {KeyboardEvent} from 'react';

export const pressKeys = (press?: () => void) =>
  press && {
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key !== 'Enter' && event.key !== ' ') return;
      event.preventDefault();
      press();
    },
  };
