export const endSplash = () => {};
