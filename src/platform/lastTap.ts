// A second tap on what has just been tapped comes soon, and in the same place. A quick tap on what the first one has
// brought to the front is as soon, but hardly ever there. Where that takes its time, people tap again while they wait, and
// may do so just as it comes.
export const LATEST = 400;
const FARTHEST = 30;

interface Place {
  x: number;
  y: number;
}

export const isNear = (one: Place, other: Place) => Math.hypot(one.x - other.x, one.y - other.y) < FARTHEST;

let last = {x: 0, y: 0, at: Number.NEGATIVE_INFINITY};
let isSecond = false;
let hasBrought = false;
let broughtAt = Number.NEGATIVE_INFINITY;
let unheardUntil = Number.NEGATIVE_INFINITY;

export const lastTap = {
  /**
   * A finger has come down. `at` is when it did: a slow phone hears of a second tap only after it has drawn what the first
   * one has brought.
   */
  begin: (touch: Place & {at: number}) => {
    const isSoon = touch.at - last.at < LATEST || performance.now() - broughtAt < LATEST;
    const isAgain = isSoon && isNear(touch, last);
    isSecond = (hasBrought && isAgain) || performance.now() < unheardUntil;
    hasBrought = isSecond;
    if (!isSecond) last = touch;
  },
  /** Some people take their time to lift it. */
  end: (at: number) => {
    if (!isSecond) last.at = at;
  },
  /** Something has come to the front. */
  bring: () => {
    hasBrought = true;
    broughtAt = performance.now();
  },
  /** The same after a tap that the client has not heard of, and which may have been anywhere. */
  bringUnheard: () => {
    unheardUntil = performance.now() + LATEST;
  },
  /** Whether something has come to the front that the finger is not meant for: since it came down, or before a second tap. */
  hasBrought: () => hasBrought,
};
