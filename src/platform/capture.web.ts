import type {Capture} from './capture.types';
import {isWebKit} from './engine.web';

/** As sharp as on a good phone, whatever the screen here. */
const SHARPNESS = 3;
/** How long WebKit may take to read a large picture, in milliseconds. */
const READING = 300;

const files = new Map<string, Promise<string>>();

/** The file behind an address as a text that needs no further loading. Each is fetched once. */
function embedded(address: string): Promise<string> {
  if (address.startsWith('data:')) return Promise.resolve(address);
  const {href} = new URL(address, location.href);
  const file = files.get(href) ?? fetchFile(href);
  files.set(href, file);
  file.catch(() => files.delete(href));
  return file;
}

async function fetchFile(address: string): Promise<string> {
  const file = await (await fetch(address)).blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });
}

async function embedAddresses(css: string): Promise<string> {
  const addresses = [...css.matchAll(/url\(["']?([^"')]+)["']?\)/g)];
  const files = await Promise.all(addresses.map(([, address = '']) => embedded(address)));
  return addresses.reduce((text, [whole], index) => text.replace(whole, `url("${files[index]}")`), css);
}

/** The page's style rules, with the fonts that the element uses in them. */
async function styleRules(element: HTMLElement): Promise<string> {
  const used = [element, ...element.querySelectorAll('*')].map(each => getComputedStyle(each).fontFamily).join();
  const rules = [...document.styleSheets].flatMap(sheet => [...sheet.cssRules]);
  const texts = rules.map(rule => {
    if (!(rule instanceof CSSFontFaceRule)) return rule.cssText;
    const family = rule.style.getPropertyValue('font-family').replace(/["']/g, '');
    return used.includes(family) ? embedAddresses(rule.cssText) : '';
  });
  return (await Promise.all(texts)).join('\n');
}

/** A copy that looks the same without the page around it. */
async function standalone(element: HTMLElement): Promise<HTMLElement> {
  const copy = element.cloneNode(true);
  if (!(copy instanceof HTMLElement)) throw new Error('Only elements can be captured');
  for (const each of copy.querySelectorAll<HTMLElement>('[style*="url("]')) {
    each.style.backgroundImage = await embedAddresses(each.style.backgroundImage);
  }
  for (const each of copy.querySelectorAll('img')) each.src = await embedded(each.src);
  return copy;
}

// The browser draws the element once more, as a picture: as it stands in the page, and with nothing above it.
export const capture: Capture = {
  prepare: pictures => {
    for (const picture of pictures) {
      if (typeof picture === 'object' && 'uri' in picture && picture.uri) embedded(picture.uri).catch(() => {});
    }
  },
  view: async view => {
    const element: unknown = view.current;
    if (!(element instanceof HTMLElement)) throw new Error('There is no view to capture');
    const {offsetWidth: width, offsetHeight: height} = element;

    const page = document.createElement('div');
    const style = document.createElement('style');
    style.textContent = await styleRules(element);
    page.append(style, await standalone(element));
    // WebKit ignores the scale of a `viewBox` for some of the elements, so the picture is enlarged when it is drawn.
    const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><foreignObject
      width="100%" height="100%">${new XMLSerializer().serializeToString(page)}</foreignObject></svg>`;

    const drawing = new Image();
    drawing.src = `data:image/svg+xml;charset=utf-8,${encodeURIComponent(svg)}`;
    await drawing.decode();
    const canvas = document.createElement('canvas');
    canvas.width = width * SHARPNESS;
    canvas.height = height * SHARPNESS;
    const draw = () => canvas.getContext('2d')?.drawImage(drawing, 0, 0, canvas.width, canvas.height);
    draw();
    if (isWebKit) {
      // It reads the large pictures within the drawing only now, and has left them out.
      await new Promise(resolve => setTimeout(resolve, READING));
      draw();
    }
    return canvas.toDataURL('image/png').replace(/^.*,/, '');
  },
};
