// Measures the client in a browser: `npm run bench`.
import {ensureBuilt, ensureChromium, ensureInstalled, run} from './setup.mjs';

try {
  await ensureInstalled();
  const browser = await ensureChromium();
  const [webRoot, stackRoot] = await ensureBuilt('test', 'stack');
  await run(process.execPath, ['--import', 'tsx', 'bench/run.ts', webRoot, stackRoot], {
    env: browser,
    show: true,
  });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
