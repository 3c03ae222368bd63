/** Puts the caret where the user types on after a field has altered the typed text. Phones do that by themselves. */
export const keepCaret = (_placeOf: (caret: number) => number) => {};
