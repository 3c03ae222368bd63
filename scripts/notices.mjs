// Writes the notices of the libraries that ship with the client into src/app/notices.txt. Run it when these change.
import {mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {ensureInstalled, exportClient, root, step} from './setup.mjs';

const read = path => readFileSync(join(root, path), 'utf8');

/** The packages whose files stand in the bundles for browsers and phones. */
async function bundled() {
  const output = mkdtempSync(join(tmpdir(), 'velune-'));
  try {
    await exportClient(['web', 'android', 'ios'], output, {}, root, ['--source-maps', '--no-bytecode']);
    const files = readdirSync(output, {recursive: true}).filter(file => file.endsWith('.map'));
    const maps = files.map(file => JSON.parse(readFileSync(join(output, file), 'utf8')));
    return maps.flatMap(({sources}) =>
      sources.flatMap(source => /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(source)?.[1] ?? []),
    );
  } finally {
    rmSync(output, {recursive: true});
  }
}

/** What a package says of its licence. The parts of React Native leave that to the whole. */
function licence(name) {
  const files = readdirSync(join(root, 'node_modules', name)).filter(file => /^(licen[cs]e|notice)/i.test(file));
  if (files.length === 0) return licence('react-native');
  return files.map(file => read(`node_modules/${name}/${file}`).replaceAll('\r', '').trim()).join('\n\n');
}

await ensureInstalled();
const {dependencies} = JSON.parse(read('package.json'));
const packages = await step('Looking at what the bundles hold', bundled);
const named = new Map();
for (const name of [...new Set([...Object.keys(dependencies), ...packages])].sort()) {
  const text = licence(name);
  named.set(text, [...(named.get(text) ?? []), name]);
}
// It is compiled into the code reader for browsers, whose package brings the licence of its own part alone. TypeScript is
// under the same one.
named.set(read('node_modules/typescript/LICENSE').replaceAll('\r', '').trim(), ['ZXing-C++ (in zxing-wasm)']);
const notices = [...named].map(([text, names]) => `${names.join(', ')}\n\n${text}\n`);
writeFileSync(join(root, 'src/app/notices.txt'), notices.join(`\n${'-'.repeat(80)}\n\n`));
