// What the other scripts need on a fresh machine. Uses Node.js alone: nothing may be installed yet.
import {spawn} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {createServer} from 'node:net';
import {delimiter, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

// A release's settings, exported or in `.env`, would lead what is started here to the operator's own server.
for (const name in process.env) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
process.env.EXPO_NO_DOTENV = '1';

const expoEnvironment = {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'};

/** Runs a command to its end; its output is shown only when it fails, unless `show` is set. */
export function run(command, args, {env = {}, show = false, cwd = root} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: {...process.env, ...(!show && {NO_COLOR: '1'}), ...env},
      stdio: show ? 'inherit' : ['ignore', 'pipe', 'pipe'],
      shell: process.platform === 'win32',
    });
    let output = '';
    child.stdout?.on('data', data => (output += data));
    child.stderr?.on('data', data => (output += data));
    child.on('error', reject);
    child.on('close', code => {
      if (code === 0) resolve(output);
      else
        reject(Object.assign(new Error(`${command} ${args.join(' ')} ended with code ${code}\n${output}`), {output}));
    });
  });
}

/** Shows what is being done, and for how long, while `work` runs. */
export async function step(title, work) {
  const start = Date.now();
  const live = process.stdout.isTTY;
  const seconds = () => `${((Date.now() - start) / 1000).toFixed(0)} s`;
  if (!live) console.log(`${title} ...`);
  const timer = live && setInterval(() => process.stdout.write(`\r${title} ... ${seconds()} `), 200);
  try {
    return await work();
  } finally {
    if (timer) {
      clearInterval(timer);
      process.stdout.write(`\r${title}: ${seconds()}    \n`);
    }
  }
}

export async function ensureInstalled() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    throw new Error(`Velune needs Node.js 20.19 or newer; this is ${process.versions.node}.`);
  }
  const installed = join(root, 'node_modules/.package-lock.json');
  const wanted = join(root, 'package-lock.json');
  if (existsSync(installed) && statSync(installed).mtimeMs >= statSync(wanted).mtimeMs) return;
  await step('Installing packages', () => run('npm', ['ci', '--no-audit', '--no-fund']));
}

/** Calls `stop` when this script is to end. */
export function whenEnded(stop) {
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
  // Between npm and this script stands a shell, which ends without passing the signal on.
  const shell = process.ppid;
  if (process.env.npm_command) setInterval(() => process.ppid !== shell && stop(), 500).unref();
}

/** The port that the user wants, or the next one on which nobody listens. */
export async function freePort(first = Number(process.env.PORT || 4700)) {
  const isFree = port =>
    new Promise(resolve => {
      const probe = createServer().once('error', () => resolve(false));
      probe.listen(port, '127.0.0.1', () => probe.close(() => resolve(true)));
    });
  let port = first;
  while (!(await isFree(port))) port++;
  return port;
}

/** The sandbox takes any credential: this one says "sandbox:sandbox". */
const credential = {EXPO_PUBLIC_BASIC_CREDENTIAL: 'c2FuZGJveDpzYW5kYm94'};
export const sandboxSettings = {
  ...credential,
  EXPO_PUBLIC_LOCALE: 'EN',
  EXPO_PUBLIC_SIMULATED_FINGERPRINT: '1',
  EXPO_PUBLIC_LOAN_PAGE: 'https://bravik.example/loan',
  // The sandbox opens at 127.0.0.1; by this name its pages have an origin of their own.
  EXPO_PUBLIC_FRAME_HOST: 'localhost',
  EXPO_PUBLIC_FORM_HOST: 'form.localhost',
  EXPO_PUBLIC_MAP_TILES: '/tiles/{z}/{x}/{y}',
  EXPO_PUBLIC_BANK_PAGE: 'www.bravik.example',
};
const client = {
  title: 'the browser client',
  folder: '.',
  madeFrom: ['app.json', 'metro.config.js', 'package-lock.json', 'public', 'src'],
};
const builds = {
  web: {...client, settings: sandboxSettings},
  test: {...client, settings: {...sandboxSettings, EXPO_PUBLIC_TEST_HOOKS: '1'}},
  phones: {
    ...client,
    title: 'the clients for phones',
    platforms: ['android', 'ios'],
    options: ['--no-bytecode', '--no-minify'],
    settings: {
      ...credential,
      EXPO_PUBLIC_LOCALE: 'EN',
      EXPO_PUBLIC_SERVER_URL: 'https://wallet.example/service',
      EXPO_PUBLIC_TEST_HOOKS: '1',
    },
  },
  gallery: {
    title: 'the gallery of controls',
    folder: 'e2e/gallery',
    madeFrom: ['e2e/gallery', 'metro.config.js', 'package-lock.json', 'src'],
    settings: sandboxSettings,
  },
  stack: {
    title: 'a page of the libraries alone',
    folder: 'bench/stack',
    madeFrom: ['bench/stack', 'package-lock.json'],
    settings: {},
  },
};

/** Builds into `dist/<name>` whatever does not stand there already, built from the same files. Gives the folders. */
export async function ensureBuilt(...names) {
  const all = names.map(name => {
    const output = join(root, 'dist', name);
    return {...builds[name], output, stamp: join(output, '.built-from'), source: fingerprint(builds[name])};
  });
  const missing = all.filter(({stamp, source}) => !existsSync(stamp) || readFileSync(stamp, 'utf8') !== source);
  if (missing.length > 0) {
    const titles = missing.map(({title}) => title).join(' and ');
    await step(`Building ${titles}`, () => Promise.all(missing.map(build)));
  }
  return all.map(({output}) => output);
}

async function build({folder, platforms = ['web'], options, settings, output, stamp, source}) {
  await exportClient(platforms, output, settings, join(root, folder), options);
  writeFileSync(stamp, source);
}

export const exportClient = (platforms, output, settings, cwd = root, options = []) =>
  run(
    'npx',
    ['expo', 'export', ...platforms.flatMap(name => ['--platform', name]), '--output-dir', output, ...options],
    {
      cwd,
      env: {...expoEnvironment, ...settings},
    },
  );

const compilers = {darwin: 'osx-bin/hermesc', linux: 'linux64-bin/hermesc', win32: 'win64-bin/hermesc.exe'};

/** Proves that the phones' bundles compile to what phones run, as it happens when an app is built. */
export async function compileForPhones() {
  const [output] = await ensureBuilt('phones');
  const compiler = join(root, 'node_modules/hermes-compiler/hermesc', compilers[process.platform]);
  const scripts = readdirSync(output, {recursive: true}).filter(file => file.endsWith('.js'));
  await Promise.all(
    scripts.map(file => run(compiler, ['-w', '-emit-binary', '-out', join(output, `${file}.hbc`), join(output, file)])),
  );
}

function fingerprint({madeFrom, settings}) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const add = path => {
    const full = join(root, path);
    if (statSync(full).isDirectory()) {
      // Expo keeps notes of its own in a hidden folder.
      for (const entry of readdirSync(full).sort()) if (!entry.startsWith('.')) add(join(path, entry));
    } else {
      hash.update(path).update(readFileSync(full));
    }
  };
  for (const path of madeFrom) if (existsSync(join(root, path))) add(path);
  return hash.digest('hex');
}

/**
 * Finds a Chromium: by the setting CHROMIUM, on the PATH, or by getting one. Gives the settings that tell the browser
 * tests of it; none when they find it by themselves.
 */
export async function ensureChromium() {
  if (findChromium()) return browserSettings();
  try {
    await step('Getting a browser', () => run('npx', ['playwright', 'install', 'chromium']));
    return {};
  } catch (error) {
    if (process.getuid?.() !== 0 || !onPath('apt-get')) {
      throw new Error(`No Chromium found: install one, or name it in the setting CHROMIUM.\n${error.message}`);
    }
  }
  await step('Getting a browser from the system packages', async () => {
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium', 'chromium-headless-shell'], {
      env: {DEBIAN_FRONTEND: 'noninteractive'},
    });
  });
  return browserSettings();
}

const findChromium = () =>
  process.env.CHROMIUM || ['chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean);

/** The browser without a window is twice as quick, but has no camera. */
const browserSettings = () => {
  const chromium = findChromium();
  return {CHROMIUM: chromium, CHROMIUM_SHELL: onPath('chromium-headless-shell') ?? chromium};
};

const onPath = name =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map(folder => join(folder, name))
    .find(existsSync);
