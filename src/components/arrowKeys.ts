/** What lets the arrow keys of a keyboard lead from one tab or radio button to the next; phones do that by themselves. */
export const arrowKeys = {};
