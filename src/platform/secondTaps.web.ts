import {LATEST, lastTap} from './lastTap';
import type {SecondTaps} from './secondTaps.types';

// Frames don't tell of the taps on them, so they get none while there may be a second one.
const style = document.createElement('style');
style.textContent = 'iframe {pointer-events: none !important}';
document.head.append(style);
style.disabled = true;

let end: ReturnType<typeof setTimeout>;
/** What has been put down for the coming click. */
let pointer = '';

addEventListener(
  'pointerdown',
  ({clientX: x, clientY: y, timeStamp: at, pointerType}) => {
    pointer = pointerType;
    lastTap.begin({x, y, at});
  },
  true,
);
addEventListener('pointerup', event => lastTap.end(event.timeStamp), true);

/** Keys and screen readers click without a pointer, and the clicks of a mouse are counted by the browser. */
const isIgnored = ({detail}: MouseEvent) =>
  lastTap.hasBrought() && pointer !== '' && detail > (pointer === 'mouse' ? 1 : 0);

// It would take the focus into a field, and bring the keyboard.
addEventListener('mousedown', event => isIgnored(event) && event.preventDefault(), true);
addEventListener(
  'click',
  event => {
    const isSecond = isIgnored(event);
    pointer = '';
    if (!isSecond) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  },
  true,
);

export const secondTaps: SecondTaps = {
  ignore: () => {
    lastTap.bring();
    // Whoever has tapped in a frame has left the focus there.
    if (document.activeElement instanceof HTMLIFrameElement) lastTap.bringUnheard();
    clearTimeout(end);
    style.disabled = false;
    end = setTimeout(() => {
      style.disabled = true;
    }, LATEST);
  },
  guard: press => press,
};
