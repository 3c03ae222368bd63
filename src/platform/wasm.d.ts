/** The bundler turns a WebAssembly file into the number of an asset. */
declare module '*.wasm' {
  const asset: number;
  export default asset;
}
