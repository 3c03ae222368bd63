import {LATEST, lastTap} from './lastTap';
import type {SecondTaps} from './secondTaps.types';

// While there may be a second tap, frames get none, as they don't tell of them. A mouse gets no control at all: nobody
// aims that quickly with it.
const STYLE = `
[data-second-taps] iframe,
[data-second-taps=mouse] :is(a, button, input, textarea, [role=button], [role=tab], [role=radio], [role=checkbox],
  [role=switch], [role=option]) {pointer-events: none !important}
`;

const page = document.documentElement;
const style = document.createElement('style');
style.textContent = STYLE;
document.head.append(style);

let end: ReturnType<typeof setTimeout>;
let isMouse = false;
/** Whether a finger has come down for the next click. */
let isFinger = false;

addEventListener(
  'pointerdown',
  ({clientX: x, clientY: y, timeStamp: at, pointerType}) => {
    isMouse = pointerType === 'mouse';
    isFinger = !isMouse;
    lastTap.begin({x, y, at});
  },
  true,
);
addEventListener('pointerup', event => lastTap.end(event.timeStamp), true);

/** Keys and screen readers click without a finger. */
const isIgnored = ({detail}: MouseEvent) => isFinger && detail > 0 && lastTap.hasBrought();

// It would take the focus into a field, and bring the keyboard.
addEventListener('mousedown', event => isIgnored(event) && event.preventDefault(), true);
addEventListener(
  'click',
  event => {
    const isSecond = isIgnored(event);
    isFinger = false;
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
    page.dataset.secondTaps = isMouse ? 'mouse' : 'finger';
    end = setTimeout(() => delete page.dataset.secondTaps, LATEST);
  },
  guard: press => press,
};
