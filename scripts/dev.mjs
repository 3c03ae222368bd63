// The client with hot reload, against the same sandbox: `npm run dev`.
import {spawn} from 'node:child_process';
import {ensureInstalled, root, sandboxSettings} from './setup.mjs';

await ensureInstalled();
const port = process.env.PORT ?? '4700';
const sandboxPort = String(Number(port) + 1);
const children = [
  spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    cwd: root,
    stdio: 'inherit',
    env: {...process.env, PORT: sandboxPort},
  }),
  spawn('npx', ['expo', 'start', '--web', '--port', port], {
    cwd: root,
    stdio: 'inherit',
    env: {
      ...process.env,
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      ...sandboxSettings,
      EXPO_PUBLIC_TEST_HOOKS: '1',
      SANDBOX_PORT: sandboxPort,
    },
  }),
];
const stop = () => {
  for (const child of children) child.kill();
};
for (const child of children) child.on('close', stop);
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, stop);
