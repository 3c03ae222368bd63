import {join} from 'node:path';
import {test as base, expect} from '@playwright/test';
import {controlSandbox, type SandboxControl} from '../sandbox/control';
import {startSandbox} from '../sandbox/server';

const webRoot = process.env.WEB_ROOT ?? join(__dirname, '../dist/test');

/** Browser tests: each worker has a sandbox of its own, and each test finds it as it was at the start. */
export const test = base.extend<{sandbox: SandboxControl}, {sandboxUrl: string}>({
  sandboxUrl: [
    // biome-ignore lint/correctness/noEmptyPattern: the test library wants a destructured argument here
    async ({}, use) => {
      const sandbox = await startSandbox({port: 0, webRoot});
      await use(sandbox.url);
      await sandbox.close();
    },
    {scope: 'worker'},
  ],
  sandbox: [
    async ({sandboxUrl}, use) => {
      const sandbox = controlSandbox(sandboxUrl);
      await sandbox.reset();
      await use(sandbox);
    },
    {auto: true},
  ],
  baseURL: async ({sandboxUrl}, use) => use(sandboxUrl),
});

export {expect};
