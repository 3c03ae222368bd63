// Builds the browser client when needed and serves it with its sandbox: `npm start`.
import {spawn} from 'node:child_process';
import {ensureBuilt, ensureInstalled, freePort, root, whenEnded} from './setup.mjs';

try {
  await ensureInstalled();
  const [webRoot] = await ensureBuilt('web');
  const sandbox = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts', webRoot], {
    cwd: root,
    stdio: 'inherit',
    env: {...process.env, PORT: await freePort()},
  });
  whenEnded(() => sandbox.kill());
  sandbox.on('close', code => process.exit(code ?? 0));
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
