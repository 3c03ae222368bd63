/** What the controls have told their screen, for the tests to read: nothing of it stands in the page. */
export const told: unknown[][] = [];

export const tell = (...message: unknown[]) => {
  told.push(message);
};
