// What the other scripts need on a fresh machine. Uses Node.js alone: nothing may be installed yet.
import {spawn} from 'node:child_process';
import {createHash} from 'node:crypto';
import {existsSync, readdirSync, readFileSync, statSync, writeFileSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {fileURLToPath} from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

const expoEnvironment = {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'};

/** Runs a command to its end; its output is shown only when it fails, unless `show` is set. */
export function run(command, args, {env = {}, show = false, cwd = root} = {}) {
  return new Promise((resolve, reject) => {
    const child = spawn(command, args, {
      cwd,
      env: {...process.env, ...env},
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

const sandboxBuild = {EXPO_PUBLIC_LOCALE: 'EN', EXPO_PUBLIC_SIMULATED_FINGERPRINT: '1'};
const builds = {
  web: sandboxBuild,
  test: {...sandboxBuild, EXPO_PUBLIC_TEST_HOOKS: '1'},
};

/** Builds the browser client into `dist/<name>`, unless it stands there already, built from the same files. */
export async function ensureBuilt(name) {
  const settings = builds[name];
  const output = join(root, 'dist', name);
  const stamp = join(output, '.built-from');
  const source = fingerprint(settings);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === source) return output;
  await step('Building the browser client', () =>
    run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', output], {
      env: {...expoEnvironment, ...settings},
    }),
  );
  writeFileSync(stamp, source);
  return output;
}

function fingerprint(settings) {
  const hash = createHash('sha256').update(JSON.stringify(settings));
  const add = path => {
    const full = join(root, path);
    if (statSync(full).isDirectory()) {
      for (const entry of readdirSync(full).sort()) add(join(path, entry));
    } else {
      hash.update(path).update(readFileSync(full));
    }
  };
  for (const path of ['app.json', 'metro.config.js', 'package-lock.json', 'public', 'src']) {
    if (existsSync(join(root, path))) add(path);
  }
  return hash.digest('hex');
}

/** Finds a Chromium: by the setting CHROMIUM, on the PATH, or by getting one. */
export async function ensureChromium() {
  const found = findChromium();
  if (found) return found;
  try {
    await step('Getting a browser', () => run('npx', ['playwright', 'install', 'chromium']));
    return undefined; // the test library finds its own
  } catch (error) {
    if (process.getuid?.() !== 0 || !onPath('apt-get')) {
      throw new Error(`No Chromium found: install one, or name it in the setting CHROMIUM.\n${error.message}`);
    }
  }
  await step('Getting a browser from the system packages', async () => {
    await run('apt-get', ['update']);
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], {
      env: {DEBIAN_FRONTEND: 'noninteractive'},
    });
  });
  return findChromium();
}

const findChromium = () =>
  process.env.CHROMIUM || ['chromium', 'chromium-browser', 'google-chrome'].map(onPath).find(Boolean);

const onPath = name =>
  (process.env.PATH ?? '')
    .split(delimiter)
    .map(folder => join(folder, name))
    .find(existsSync);
