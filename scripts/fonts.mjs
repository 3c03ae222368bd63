// Packs the client's fonts for browsers, which take them at a third of the size: node scripts/fonts.mjs
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {compress} from 'wawoff2';

const faces = join(import.meta.dirname, '../node_modules/@expo-google-fonts/ibm-plex-sans-thai');
const packed = join(import.meta.dirname, '../src/app/woff2');

mkdirSync(packed, {recursive: true});
for (const face of ['400Regular', '500Medium', '600SemiBold', '700Bold']) {
  const name = `IBMPlexSansThai_${face}`;
  writeFileSync(join(packed, `${name}.woff2`), await compress(readFileSync(join(faces, face, `${name}.ttf`))));
}
