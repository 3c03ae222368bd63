import {existsSync, readFileSync, writeFileSync} from 'node:fs';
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

/** One picture of several QR codes, one below the other. */
export const codesPicture = async (texts: string[]) => {
  const codes = await Promise.all(texts.map(text => codePicture(text, 'QRCode')));
  const images = codes.map(
    ({buffer}, place) => `<image y="${300 * place}" href="data:image/png;base64,${buffer.toString('base64')}"/>`,
  );
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" width="300" height="${300 * texts.length}">${images.join('')}</svg>`;
  return {name: 'codes.svg', mimeType: 'image/svg+xml', buffer: Buffer.from(picture)};
};

/** Hands the scanner a picture in place of what the camera sees. */
export const choosePicture = async (page: Page, picture: Awaited<ReturnType<typeof codePicture>>) => {
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', {name: 'Choose a picture'}).click();
  await (await chooser).setFiles(picture);
};

const VIDEO = {width: 640, height: 480};

/** The codes that stand before a camera, one below the other. */
export type Scenery = Partial<Record<Format, string | readonly string[]>>;

/** Writes what Chromium takes for its camera's pictures. It reads the file again for each of them. */
export const filmCodes = async (path: string, scenery: Scenery, {width, height} = VIDEO) => {
  const light = Buffer.alloc(width * height, 255);
  const codes = (Object.entries(scenery) as [Format, string | readonly string[]][]).flatMap(([format, texts]) =>
    [texts].flat().map(text => [format, text] as const),
  );
  const room = height / codes.length;
  for (const [place, [format, text]] of codes.entries()) {
    const {symbol} = await writeBarcode(text, {format});
    const side = Math.floor(0.8 * Math.min(width / symbol.width, room / symbol.height));
    const left = Math.floor((width - side * symbol.width) / 2);
    const top = Math.floor(place * room + (room - side * symbol.height) / 2);
    for (let y = 0; y < side * symbol.height; y += 1) {
      for (let x = 0; x < side * symbol.width; x += 1) {
        const module = symbol.data[Math.floor(y / side) * symbol.width + Math.floor(x / side)];
        light[(top + y) * width + left + x] = module ?? 255;
      }
    }
  }
  const frame = Buffer.concat([Buffer.from('FRAME\n'), light, Buffer.alloc((width * height) / 2, 128)]);
  const film = Buffer.concat([Buffer.from(`YUV4MPEG2 W${width} H${height} F30:1 Ip A1:1 C420mpeg2\n`), frame]);
  // In place, so that a browser that has opened it sees the change.
  writeFileSync(path, film, {flag: existsSync(path) ? 'r+' : 'w'});
};

/** What a camera would read in a part of the page. */
export const readCode = async (part: Locator) => {
  const [code] = await readBarcodes(await part.screenshot());
  return code?.text;
};
