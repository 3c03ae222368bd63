/*
 * Arrow keys move the focus among the tabs and radio buttons inside the element that carries the
 * handler.
 */
import type {KeyboardEvent} from 'react';

const steps: Record<string, number> = {ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1};

export const arrowKeys = {
  onKeyDown: (event: KeyboardEvent<HTMLElement>) => {
    const step = steps[event.key];
    const choices = [...event.currentTarget.querySelectorAll<HTMLElement>('[role=tab], [role=radio]')];
    const at = choices.indexOf(event.target as HTMLElement);
    if (step === undefined || at < 0) return;
    event.preventDefault();
    // Back from the first gives at(-1), the last; % leads from the last to 0.
    choices.at((at + step) % choices.length)?.focus();
  },
};
