const SHARPEST = 3;

/**
 * Gives each picture in the density of the screen. The bundler names the file of single density alone; the others lie
 * beside it.
 */
export const sharpen = <Sources extends object>(sources: Sources) => {
  const density = Math.min(Math.round(devicePixelRatio), SHARPEST);
  if (density > 1) {
    const files: {uri: string}[] = Object.values(sources);
    for (const file of files) file.uri = file.uri.replace(/\.\w+$/, `@${density}x$&`);
  }
  return sources;
};
