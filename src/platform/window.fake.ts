import type {ClientWindow, WindowSize} from './window.types';

let size: WindowSize = {width: 360, height: 640};
const listeners = new Set<() => void>();

export const windowFake = {
  resize(next: WindowSize) {
    size = next;
    for (const listener of [...listeners]) listener();
  },
};

export const window: ClientWindow = {
  size: () => size,
  isFramed: () => false,
  subscribe: listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  textScale: () => 1,
  enlarged: letters => letters,
  hairline: 0.5,
  isNotchedIPhone: false,
};
