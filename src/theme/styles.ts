import {statusBar} from '@/platform/statusBar';
import {system} from '@/platform/system';
import {window} from '@/platform/window';
import {buildTheme} from './classes';

const current = () => buildTheme({...window.size(), os: system.os, statusbar: statusBar.height()});

/**
 * The style classes, sizes and heights for the window as it is now. They change when the window does: read them while
 * rendering (`s.flx_i`, `sizes.h3`), never keep them in a constant of a module.
 */
export let {s, sizes, Metrics, statusbar, navbar, tabbar, button} = current();

const listeners = new Set<() => void>();

export const subscribeTheme = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

window.subscribe(() => {
  ({s, sizes, Metrics, statusbar, navbar, tabbar, button} = current());
  for (const listener of listeners) listener();
});
