import {Asset} from 'expo-asset';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';

async function load() {
  const {BarcodeDetector, prepareZXingModule} = await import('barcode-detector/ponyfill');
  const address = Asset.fromModule(readerFile).uri;
  prepareZXingModule({overrides: {locateFile: () => address}});
  return BarcodeDetector;
}

let loading: ReturnType<typeof load> | undefined;

/**
 * The reader of codes, loaded when it is first needed. Its WebAssembly comes from the client's own files: left to
 * itself, the package would fetch it from a remote host.
 */
export const loadBarcodeDetector = () => {
  loading ??= load().catch(error => {
    loading = undefined;
    throw error;
  });
  return loading;
};
