import {join} from 'node:path';
import {test as base, expect} from '@playwright/test';
import {controlSandbox, type SandboxControl} from '../sandbox/control';
import {startSandbox} from '../sandbox/server';

/** Browser tests: each worker has a sandbox of its own, and each test finds it as it was at the start. */
export const test = base.extend<{sandbox: SandboxControl}, {webRoot: string; sandboxUrl: string}>({
  webRoot: [process.env.WEB_ROOT ?? join(__dirname, '../dist/test'), {scope: 'worker', option: true}],
  sandboxUrl: [
    async ({webRoot}, use) => {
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
  page: async ({page}, use) => {
    await use(page);
    // What the client asks for in the last moment is no fault.
    await page.unrouteAll({behavior: 'ignoreErrors'});
  },
});

export {expect};
