// Measures the client in a browser: `npm run bench`.
import {ensureBuilt, ensureChromium, ensureInstalled, run} from './setup.mjs';

try {
  await ensureInstalled();
  const chromium = await ensureChromium();
  const [webRoot, stackRoot] = await ensureBuilt('test', 'stack');
  await run(process.execPath, ['--import', 'tsx', 'bench/run.ts', webRoot, stackRoot], {
    env: chromium ? {CHROMIUM: chromium} : {},
    show: true,
  });
} catch (error) {
  console.error(error.message);
  process.exit(1);
}
