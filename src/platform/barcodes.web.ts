import {Asset} from 'expo-asset';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';
import {type CodeFormat, scannedCode} from './codes';

/**
 * The reader's WebAssembly comes from the client's own files. It is handed over: the package itself would fetch it from a
 * remote host, and keep a failure for good.
 */
async function load() {
  const {BarcodeDetector, prepareZXingModule} = await import('barcode-detector/ponyfill');
  const file = await fetch(Asset.fromModule(readerFile).uri);
  await prepareZXingModule({overrides: {wasmBinary: await file.arrayBuffer()}, fireImmediately: true});
  return BarcodeDetector;
}

let loading: ReturnType<typeof load> | undefined;

const names = {qr: 'qr_code', code128: 'code_128'} as const;

/** The codes of these kinds in a picture. The reader is loaded when it is first needed. */
export async function detectCodes(picture: ImageBitmapSource, formats: readonly CodeFormat[]) {
  loading ??= load().catch(error => {
    loading = undefined;
    throw error;
  });
  const BarcodeDetector = await loading;
  const found = await new BarcodeDetector({formats: formats.map(format => names[format])}).detect(picture);
  return found.map(({rawValue, format}) => scannedCode(rawValue, format));
}
