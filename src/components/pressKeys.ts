/** Lets the keyboard press a text that answers to taps; phones do that by themselves. */
export const pressKeys = (_press?: () => void) => ({});
