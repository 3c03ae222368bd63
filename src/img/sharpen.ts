/** Gives each picture in the density of the screen. Phones choose it by themselves. */
export const sharpen = <Sources extends object>(sources: Sources) => sources;
