import {SECOND_TAP, type SecondTaps} from './secondTaps.types';

// Swipes go on to what lies around the controls, and scroll it.
const STYLE = `
[data-second-taps] :is(a, button, input, textarea, iframe, [role=button], [role=tab], [role=radio], [role=checkbox],
  [role=switch], [role=option]) {pointer-events: none !important}
`;

const page = document.documentElement;
const style = document.createElement('style');
style.textContent = STYLE;
document.head.append(style);

let end: ReturnType<typeof setTimeout>;
let isIgnored = false;
let isTouched = false;

addEventListener(
  'pointerdown',
  () => {
    isTouched = true;
    isIgnored = 'secondTaps' in page.dataset;
  },
  true,
);
// The finger may have been lifted when the controls could be pressed again. Keys click without a pointer.
addEventListener(
  'click',
  event => {
    if (!isIgnored || event.detail === 0) return;
    event.preventDefault();
    event.stopImmediatePropagation();
  },
  true,
);

export const secondTaps: SecondTaps = {
  ignore: () => {
    // Before a first tap there is no second one, and the start keeps nobody waiting.
    if (!isTouched) return;
    clearTimeout(end);
    page.dataset.secondTaps = 'ignored';
    end = setTimeout(() => delete page.dataset.secondTaps, SECOND_TAP);
  },
  guard: press => press,
};
