import {lastTap} from './lastTap';
import {touch} from './phoneRoot';
import type {SecondTaps} from './secondTaps.types';

// A view that took such touches for itself would keep those beneath it from scrolling. So each control asks.
export const secondTaps: SecondTaps = {
  ignore: lastTap.bring,
  guard: press =>
    press &&
    (() => {
      // A screen reader presses without a touch.
      if (!touch.isDown || !lastTap.hasBrought()) press();
    }),
};
