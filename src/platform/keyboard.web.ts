import type {Keyboard} from './keyboard.types';

export const keyboard: Keyboard = {
  // Only a field brings up a keyboard; a focused button keeps its place for whoever goes on by keys.
  dismiss: () => {
    const focused = document.activeElement;
    if (focused instanceof HTMLInputElement || focused instanceof HTMLTextAreaElement) focused.blur();
  },
  isOnScreen: () => matchMedia('(any-pointer: coarse)').matches,
  cover: ({current}) => {
    const view: unknown = current;
    const isBeneath = (target: EventTarget | null) => {
      if (!(view instanceof HTMLElement) || !(target instanceof HTMLElement)) return false;
      // What stands later in the page is drawn above it, as dialogs are.
      const place = view.compareDocumentPosition(target);
      return (place & Node.DOCUMENT_POSITION_PRECEDING) !== 0 && (place & Node.DOCUMENT_POSITION_CONTAINS) === 0;
    };
    const stop = (event: UIEvent) => {
      if (!isBeneath(event.target)) return;
      event.stopImmediatePropagation();
      // The browser's own keys go on working.
      const isOurs = !(event instanceof KeyboardEvent) || event.key.length === 1 || event.key === 'Enter';
      if (isOurs && !(event instanceof KeyboardEvent && (event.ctrlKey || event.metaKey))) event.preventDefault();
    };
    // Screen readers press without a key.
    const pressings = ['keydown', 'keyup', 'click'] as const;
    for (const kind of pressings) addEventListener(kind, stop, true);
    return () => {
      for (const kind of pressings) removeEventListener(kind, stop, true);
    };
  },
};
