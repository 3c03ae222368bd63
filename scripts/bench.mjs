// Measures the client in a browser: `npm run bench`.
import {join} from 'node:path';
import {ensureBuilt, ensureChromium, ensureInstalled, root, run, step} from './setup.mjs';

try {
  await ensureInstalled();
  const chromium = await ensureChromium();
  const webRoot = await ensureBuilt('test');
  const stackRoot = join(root, 'dist/stack');
  await step('Building a page of the libraries alone', () =>
    run('npx', ['expo', 'export', '--platform', 'web', '--output-dir', stackRoot], {
      cwd: join(root, 'bench/stack'),
      env: {EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1'},
    }),
  );
  await run(process.execPath, ['--import', 'tsx', 'bench/run.ts', webRoot, stackRoot], {
    env: chromium ? {CHROMIUM: chromium} : {},
    show: true,
  });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
