import {touch} from './phoneRoot';
import {SECOND_TAP, type SecondTaps} from './secondTaps.types';

let end = 0;

// A view that took such touches for itself would keep those beneath it from scrolling. So each control asks.
export const secondTaps: SecondTaps = {
  ignore: () => {
    end = performance.now() + SECOND_TAP;
  },
  guard: press =>
    press &&
    (() => {
      // A screen reader presses without a touch.
      if (touch.began === undefined || touch.began >= end) press();
    }),
};
