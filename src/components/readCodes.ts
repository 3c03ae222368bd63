/** How long a code has to be out of sight, in milliseconds. Cameras miss one now and then that is still there. */
const MOMENT = 1500;

/**
 * Remembers the codes that a scanner has read, for as long as its camera sees them: whoever comes back to the scanner
 * would else be led on again at once. Times are of any clock that only goes forward.
 */
export function readCodes() {
  let lastSeen = new Map<string, number>();
  return {
    add: (code: string, now: number) => {
      lastSeen.set(code, now);
    },
    /** Whether a code that is seen now has stayed in sight since it was read. */
    sees: (code: string, now: number) => {
      const last = lastSeen.get(code);
      if (last === undefined || now - last > MOMENT) return false;
      lastSeen.set(code, now);
      return true;
    },
    /** What the camera has seen last counts as still there until it is on again, however long that takes. */
    pause: () => {
      const newest = Math.max(...lastSeen.values());
      const left = [...lastSeen].filter(([, last]) => last === newest || newest - last <= MOMENT);
      lastSeen = new Map(left.map(([code]) => [code, Number.POSITIVE_INFINITY]));
    },
    resume: (now: number) => {
      for (const [code, last] of lastSeen) lastSeen.set(code, Math.min(last, now));
    },
  };
}
