import {readFileSync, writeFileSync} from 'node:fs';
import type {Locator, Page} from '@playwright/test';
import {prepareZXingModule as prepareReader, readBarcodes} from 'zxing-wasm/reader';
import {prepareZXingModule, writeBarcode} from 'zxing-wasm/writer';

const wasmOf = (part: string) => ({
  overrides: {wasmBinary: readFileSync(require.resolve(`zxing-wasm/${part}`)).buffer},
});
prepareZXingModule(wasmOf('writer/zxing_writer.wasm'));
prepareReader(wasmOf('reader/zxing_reader.wasm'));

type Format = 'QRCode' | 'Code128';

/** A picture of the code, to choose from the gallery. */
export const codePicture = async (text: string, format: Format) => {
  const {image} = await writeBarcode(text, {format, scale: 4, addQuietZones: true});
  if (!image) throw new Error(`${text} can't be drawn as ${format}`);
  return {name: 'code.png', mimeType: 'image/png', buffer: Buffer.from(await image.arrayBuffer())};
};

/** Hands the scanner a picture in place of what the camera sees. */
export const choosePicture = async (page: Page, picture: Awaited<ReturnType<typeof codePicture>>) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: 'Choose a picture'}).click();
  await (await chooser).setFiles(picture);
};

const VIDEO = {width: 640, height: 480};

/** Writes the file that Chromium takes for what its camera sees: the code, standing still. */
export const filmCode = async (path: string, text: string, format: Format) => {
  const {symbol} = await writeBarcode(text, {format});
  const {width, height} = VIDEO;
  const side = Math.floor((0.8 * height) / symbol.height);
  const left = (width - side * symbol.width) / 2;
  const top = (height - side * symbol.height) / 2;
  const light = Buffer.alloc(width * height, 255);
  for (let y = 0; y < side * symbol.height; y += 1) {
    for (let x = 0; x < side * symbol.width; x += 1) {
      const module = symbol.data[Math.floor(y / side) * symbol.width + Math.floor(x / side)];
      light[Math.floor(top + y) * width + Math.floor(left + x)] = module ?? 255;
    }
  }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, Buffer.alloc((width * height) / 2, 128)]);
  writeFileSync(path, Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F30:1 Ip A1:1 C420mpeg2\n`), frame]));
};

/** What a camera would read in a part of the page. */
export const readCode = async (part: Locator) => {
  const [code] = await readBarcodes(await part.screenshot());
  return code?.text;
};
