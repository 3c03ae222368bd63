import {fileURLToPath} from 'node:url';
import {defineConfig} from 'vitest/config';

// Unit tests run under plain Node: where a device service has a fake beside it, the fake is what they get.
export default defineConfig({
  resolve: {
    alias: {'@': fileURLToPath(new URL('./src', import.meta.url))},
    extensions: ['.fake.ts', '.ts', '.tsx', '.js', '.json'],
  },
  test: {
    include: ['src/**/*.test.ts', 'sandbox/**/*.test.ts'],
    // Only what hangs takes this long, however busy the machine.
    testTimeout: 60_000,
    hookTimeout: 60_000,
    expect: {poll: {timeout: 30_000}},
  },
});
