// The client with hot reload, against the same sandbox: `npm run dev`.
import {spawn} from 'node:child_process';
import {setTimeout} from 'node:timers/promises';
import {ensureInstalled, freePort, root, sandboxSettings, whenEnded} from './setup.mjs';

const children = [];
let running = true;
const stop = () => {
  running = false;
  // The bundler stays when it is ended in another way.
  for (const child of children) child.kill('SIGINT');
};
whenEnded(stop);

function start(args, env, output) {
  const child = spawn(process.execPath, args, {
    cwd: root,
    stdio: ['ignore', output, 'inherit'],
    env: {...process.env, ...env},
  });
  children.push(child.on('close', stop));
  return child;
}

await ensureInstalled();
const port = await freePort();
const sandboxPort = await freePort(port + 1);
const client = `http://127.0.0.1:${port}`;

const bundler = start(
  ['node_modules/expo/bin/cli', 'start', '--localhost', '--port', port],
  {
    EXPO_NO_TELEMETRY: '1',
    EXPO_OFFLINE: '1',
    ...sandboxSettings,
    EXPO_PUBLIC_TEST_HOOKS: '1',
    SANDBOX_PORT: sandboxPort,
  },
  // In a terminal of its own it would offer to open the client on phones, which have no server here.
  'pipe',
);
bundler.stdout.pipe(process.stdout);

// The sandbox says where to go, so it comes last.
while (running && !(await fetch(client).catch(() => false))) await setTimeout(200);
if (running) {
  start(['--import', 'tsx', 'sandbox/main.ts'], {PORT: sandboxPort, CLIENT_URL: client}, 'inherit');
}
