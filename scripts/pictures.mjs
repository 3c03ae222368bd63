// Draws the pictures of src/img from their SVG sources and writes their index: node scripts/pictures.mjs
import {mkdirSync, readdirSync, readFileSync, writeFileSync} from 'node:fs';
import {basename, dirname, join} from 'node:path';
import {Resvg} from '@resvg/resvg-js';
import sharp from 'sharp';

const images = join(import.meta.dirname, '../src/img');
const faces = join(import.meta.dirname, '../node_modules/@expo-google-fonts/ibm-plex-sans-thai');
const font = {
  loadSystemFonts: false,
  defaultFontFamily: 'IBM Plex Sans Thai',
  fontFiles: ['400Regular', '600SemiBold', '700Bold'].map(face => join(faces, face, `IBMPlexSansThai_${face}.ttf`)),
};
const densities = {'': 1, '@2x': 2, '@3x': 3};

/** Hardly more than a gradient: a tenth of the size as WebP. */
const gradients = ['bg/bg_bravik', 'velune_wallet/splash/bravik'];

/** Pictures whose file names say too little, or what another's says already. */
const named = {
  'fingerprint/android': 'fingerprintAndroid',
  'fingerprint/disable': 'fingerprintDisable',
  'fingerprint/enable': 'fingerprintEnable',
  'fingerprint/primary': 'fingerprintPrimary',
  'icon/medium/fingerprint': 'fingerprintMedium',
  'qr/finder': 'cardFinder',
  'slip/background': 'slipBackground',
  'velune_wallet/homewallet/Icon': 'agentWallet',
  'velune_wallet/splash/bravik': 'splash',
};
const camelCase = text => {
  const joined = text.replace(/_+(.)/g, (_, letter) => letter.toUpperCase());
  return joined.charAt(0).toLowerCase() + joined.slice(1);
};

const index = new Map();
const sources = readdirSync(join(images, 'svg'), {recursive: true}).filter(file => file.endsWith('.svg'));
for (const file of sources) {
  const path = file.slice(0, -'.svg'.length);
  const name = named[path] ?? camelCase(basename(path));
  if (index.has(name)) throw new Error(`"${name}" names both ${index.get(name)} and ${path}`);
  const type = gradients.includes(path) ? 'webp' : 'png';
  index.set(name, `${path}.${type}`);

  const svg = readFileSync(join(images, 'svg', file), 'utf8');
  mkdirSync(join(images, dirname(path)), {recursive: true});
  for (const [suffix, zoom] of Object.entries(densities)) {
    const picture = new Resvg(svg, {font, fitTo: {mode: 'zoom', value: zoom}}).render().asPng();
    writeFileSync(
      join(images, `${path}${suffix}.${type}`),
      type === 'webp' ? await sharp(picture).webp({quality: 85}).toBuffer() : picture,
    );
  }
}

const rows = [...index]
  .sort(([a], [b]) => a.localeCompare(b, 'en'))
  .map(([name, path]) => `  ${name}: require('./${path}'),`);
writeFileSync(
  join(images, 'pictures.ts'),
  `// Written by scripts/pictures.mjs.
import type {ImageRequireSource} from 'react-native';
import {sharpen} from './sharpen';

const sources = {
${rows.join('\n')}
};

export type PictureName = keyof typeof sources;
export const pictures: Readonly<Record<PictureName, ImageRequireSource>> = sharpen(sources);
`,
);
