/*
 * Keeps the focus in a panel by making what lies around it inert, and undoes that on release. The
 * list is gathered before anything changes and leaves out what is inert already, so a release
 * wakes just what its own hold put to sleep. Panels held one above the other therefore let go in
 * reverse order.
 */
import type {ModalFocus} from './modalFocus.types';

// Alerts and toasts stand above every panel.
const ABOVE = 'dialog, [role=status]';

/** All elements beside the way from the panel up to the page. */
function surroundings(panel: HTMLElement): HTMLElement[] {
  const found: HTMLElement[] = [];
  for (let inner: HTMLElement = panel; inner.parentElement && inner !== document.body; inner = inner.parentElement) {
    for (const each of inner.parentElement.children) {
      if (each !== inner && each instanceof HTMLElement && !each.inert && !each.matches(ABOVE)) found.push(each);
    }
  }
  return found;
}

export const modalFocus: ModalFocus = {
  hold: ({current}, dismiss) => {
    const panel: unknown = current;
    if (!(panel instanceof HTMLElement)) return () => {};
    // Read before anything turns inert, because a focused element that does so loses the focus.
    const before = document.activeElement;
    const outside = surroundings(panel);
    for (const each of outside) each.inert = true;
    // Lets a script focus the panel without making it a stop of the Tab key.
    panel.tabIndex = -1;
    const answerEscape = (event: KeyboardEvent) => event.key === 'Escape' && dismiss?.();
    panel.addEventListener('keydown', answerEscape);
    if (!panel.contains(before)) panel.focus({preventScroll: true});
    return () => {
      panel.removeEventListener('keydown', answerEscape);
      for (const each of outside) each.inert = false;
      if (before instanceof HTMLElement && before.isConnected) before.focus({preventScroll: true});
    };
  },
};
