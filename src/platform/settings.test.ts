import {execFileSync} from 'node:child_process';
import {mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join} from 'node:path';
import {expect, test} from 'vitest';

test('operators can read about every setting, and about none that is gone', () => {
  const namesIn = (text: string) => new Set(text.match(/(EXPO_PUBLIC|GOOGLE)_[A-Z_]*[A-Z]/g));
  const files = readdirSync(import.meta.dirname).filter(name => !name.includes('.test.') && /\.[jt]sx?$/.test(name));
  const used = files.map(name => readFileSync(`${import.meta.dirname}/${name}`, 'utf8')).join();
  expect(namesIn(readFileSync('docs/settings.md', 'utf8'))).toEqual(namesIn(used));
});

test("a release's settings reach nothing that is started to try or to test the client", () => {
  const folder = mkdtempSync(join(tmpdir(), 'velune-'));
  writeFileSync(join(folder, '.env'), 'EXPO_PUBLIC_SERVER_URL=https://wallet.example/service');
  // What Expo finds once it has looked for such a file.
  const look = `require('@expo/env').loadProjectEnv(${JSON.stringify(folder)}); Object.keys(process.env).join()`;
  const start = `import('./scripts/setup.mjs').then(({run}) => run('node', ['-p', ${JSON.stringify(look)}])).then(console.log)`;
  const env = {...process.env, EXPO_NO_DOTENV: '0', EXPO_PUBLIC_LOCALE: 'TH'};
  const names = execFileSync('node', ['-e', start], {env, encoding: 'utf8'});
  rmSync(folder, {recursive: true});
  expect(names).toContain('EXPO_NO_DOTENV');
  expect(names).not.toContain('EXPO_PUBLIC_');
});
