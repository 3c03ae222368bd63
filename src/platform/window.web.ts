/*
 * Keeps the last measured frame of the browser window and tells listeners when a resize has
 * changed it.
 */
import {phoneFrame} from './phoneFrame';
import type {ClientWindow} from './window.types';

const measure = () => phoneFrame({width: innerWidth, height: innerHeight});

/** Browsers have a font size to choose, which is this one unless the user has done so. */
const USUAL = 16;
/**
 * A root font of 20px gives 1.25. A size that can't be parsed gives NaN, and so 1.
 */
const textScale = () => Number.parseFloat(getComputedStyle(document.documentElement).fontSize) / USUAL || 1;

let frame = measure();
const listeners = new Set<() => void>();

addEventListener('resize', () => {
  const next = measure();
  if (next.width === frame.width && next.height === frame.height && next.framed === frame.framed) return;
  frame = next;
  // The new frame is stored by now, so listeners read the new size. They are copied first, as one
  // added during the round would be visited too.
  for (const listener of [...listeners]) listener();
});

export const window: ClientWindow = {
  size: () => ({width: frame.width, height: frame.height}),
  isFramed: () => frame.framed,
  coveredBelow: () => 0,
  subscribe: listener => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
  textScale,
  enlarged: letters => letters * textScale(),
  hairline: 1 / Math.max(1, Math.floor(devicePixelRatio)),
  isNotchedIPhone: false,
};
