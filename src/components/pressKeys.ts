/** Lets the keyboard press a text that answers to taps; phones do that by themselves. */
export const pressKeys = (_press?: () => void) => ({});

/** The same for the space bar alone, which the browser build heeds on buttons, but not on tabs and boxes to tick. */
export const spaceKey = (_press?: () => void) => ({});
