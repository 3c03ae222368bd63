// All checks and tests in one summary: `npm test`. Arguments go to the browser tests: `npm test -- e2e/login.test.ts`.
import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {compileForPhones, ensureBuilt, ensureChromium, ensureInstalled, root, run} from './setup.mjs';

const results = [];

async function check(name, work) {
  const start = Date.now();
  let counts;
  let error;
  try {
    counts = await work();
  } catch (failure) {
    error = failure;
    counts = failure.counts;
    console.error(`\n${name} failed:\n${failure.output ?? failure.stack}`);
  }
  results.push({name, seconds: (Date.now() - start) / 1000, counts, ok: !error});
}

const passes = command => async () => {
  await run('npx', command);
};

const report = name => join(root, 'test-results', `${name}.json`);
const readReport = name => JSON.parse(readFileSync(report(name), 'utf8'));

async function vitest(name, ...options) {
  const counts = () => {
    const {numPassedTests: passed, numFailedTests: failed} = readReport(name);
    return {passed, failed};
  };
  const reports = ['--reporter=dot', '--reporter=json', `--outputFile.json=${report(name)}`];
  try {
    await run('npx', ['vitest', 'run', '--silent=passed-only', ...reports, ...options]);
  } catch (error) {
    throw Object.assign(error, {counts: counts()});
  }
  return counts();
}

/** The tests below a suite that passed only at another try. */
const retried = ({suites = [], specs = []}) => [
  ...specs
    .filter(({tests}) => tests.some(({status}) => status === 'flaky'))
    .map(({file, title}) => `${file}: ${title}`),
  ...suites.flatMap(retried),
];

async function browserTests(browser) {
  const counts = () => {
    const result = readReport('browser');
    const {expected, flaky, unexpected} = result.stats;
    return {passed: expected + flaky, failed: unexpected, retried: retried(result)};
  };
  try {
    await run('npx', ['playwright', 'test', ...process.argv.slice(2)], {
      show: true,
      env: browser,
    });
  } catch (error) {
    throw Object.assign(error, {counts: counts()});
  }
  return counts();
}

try {
  await ensureInstalled();
  const browser = await ensureChromium();
  const build = ensureBuilt('test', 'gallery');
  const phoneTests = async () => {
    // The browser tests take longest, so nothing holds up what they wait for.
    await build.catch(() => {});
    await compileForPhones();
    return vitest('phone', '--config=phone/vitest.config.mts');
  };
  await Promise.all([
    check('Browser tests', async () => {
      await build;
      return browserTests(browser);
    }),
    check('Types, as the phone resolves files', passes(['tsc', '-p', '.'])),
    check('Types, as the browser does', passes(['tsc', '-p', 'tsconfig.web.json'])),
    check('Lint, floors and formatting', async () => {
      await run('node', ['scripts/floors.mjs', '--check']);
      await run('npx', ['biome', 'check', '--error-on-warnings', '.']);
    }),
    check('Unit tests', () => vitest('unit')),
    ...(process.env.CI ? [check('Client on simulated phones', phoneTests)] : []),
  ]);
} catch (error) {
  console.error(error.message);
  process.exit(1);
}

console.log();
for (const {name, seconds, counts, ok} of results) {
  const tests = counts ? `${counts.passed} passed, ${counts.failed} failed` : '';
  console.log(`${ok ? '✓' : '✗'} ${name.padEnd(36)} ${seconds.toFixed(1).padStart(6)} s  ${tests}`);
  for (const test of counts?.retried ?? []) console.log(`  passed only at another try: ${test}`);
}
const total = key => results.reduce((sum, {counts}) => sum + (counts?.[key] ?? 0), 0);
console.log(`\n${total('passed')} passed, ${total('failed')} failed`);
process.exit(results.every(({ok}) => ok) ? 0 : 1);
