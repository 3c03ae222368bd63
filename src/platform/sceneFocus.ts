/** Phones lead their screen readers to a new page themselves. */
export const bringFocus = (_scene: string) => {};
