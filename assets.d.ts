/** Bundled files are numbers by which the platform finds them. */
declare module '*.ttf' {
  const asset: number;
  export default asset;
}
