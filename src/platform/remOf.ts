/** The unit of all sizes, from a window in portrait. */
export const remOf = (width: number, height: number) => {
  const p = height / width / 1.7777777777777777;
  return Math.floor((16 + Math.floor((width - 340) / 20)) * p);
};
