interface Position {
  current: number;
  count: number;
  isLoop: boolean;
}

/** The page that lies `step` pages away: at the ends the way goes round or stops. */
export const pageAfter = (step: number, {current, count, isLoop}: Position) => {
  if (count === 0) return 0;
  const page = current + step;
  return isLoop ? ((page % count) + count) % count : Math.min(count - 1, Math.max(0, page));
};

/** Pages to move on when the finger lifts: half a window is far enough, less when it was still moving that way. */
export const swipeStep = (travel: number, velocity: number) => {
  const direction = Math.sign(travel);
  return Math.abs(travel) > 0.5 || velocity * direction >= 0.000001 ? 0 - direction : 0;
};
