// Writes the lint's rules for imports into biome.floors.json. With --check it only tells whether they are up to date.
import {readFileSync, writeFileSync} from 'node:fs';

const ui = ['react', 'react-native', 'react-redux', 'expo-linear-gradient'];
const sagas = ['redux', 'redux-saga', 'typed-redux-saga'];

/** From top to bottom, each with the modules that it may use. A floor imports only from those below it. */
const floors = {
  app: [...ui, ...sagas, 'expo', 'expo-font', '@expo-google-fonts/**'],
  features: [...ui, ...sagas],
  shared: [...ui, ...sagas],
  slips: [...ui, ...sagas],
  workflow: ['react', 'react-redux', ...sagas],
  navigation: [...ui, '@react-navigation/**'],
  components: [...ui, 'react-dom', 'react-native-svg', 'uqr'],
  api: ['@noble/**'],
  theme: ['react-native'],
  state: ['redux'],
  util: ['react'],
  i18n: [],
  // Any module but the client's own, of which those below follow.
  platform: ['**', '!@/**', '!../**'],
  img: ['react-native'],
};

/** What these do, `src/platform` offers in a form that browsers have too. */
const deviceParts = ['Alert', 'AppState', 'BackHandler', 'Dimensions', 'Keyboard', 'Linking', 'StatusBar', 'Vibration'];
const message = 'See the floors in docs/architecture.md.';
// Whatever runs on Node.js can't get into a bundle unseen.
const forTests = ['vitest', 'fast-check', 'node:*'];

const restrict = (folder, options) => ({
  includes: [`${folder}/**`],
  linter: {rules: {style: {noRestrictedImports: {level: 'error', options}}}},
});

const allow = patterns => patterns.map(pattern => (pattern.startsWith('!') ? pattern.slice(1) : `!${pattern}`));

const names = Object.keys(floors);
const overrides = names.map((name, place) => {
  const below = names.slice(place + 1).map(floor => `@/${floor}/**`);
  // Features are closed to each other, so each keeps to its own folder.
  const own = name === 'features' ? ['./**'] : ['./**', '../*', `@/${name}/**`];
  const group = ['**', ...allow([...forTests, ...floors[name], ...own, ...below])];
  const paths = {'react-native': {importNames: deviceParts, message}};
  return restrict(`src/${name}`, {...(name !== 'platform' && {paths}), patterns: [{group, message}]});
});
const apart = 'The sandbox shares no code with the client, so that a mistake on one side shows.';
overrides.push(restrict('sandbox', {patterns: [{group: ['@/**', '**/src/**'], message: apart}]}));

const file = new URL('../biome.floors.json', import.meta.url);
const text = `{"overrides": [\n${overrides.map(row => JSON.stringify(row)).join(',\n')}\n]}\n`;
if (!process.argv.includes('--check')) writeFileSync(file, text);
else if (readFileSync(file, 'utf8') !== text) {
  console.error('The floors have changed: run "npm run lint".');
  process.exit(1);
}
