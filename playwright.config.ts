import {defineConfig} from '@playwright/test';

const closedNetwork = ['--disable-background-networking', '--disable-component-update', '--disable-sync'];

export default defineConfig({
  testDir: 'e2e',
  testMatch: '**/*.test.ts',
  fullyParallel: true,
  workers: process.env.CI ? 6 : 4,
  // A busy machine takes its time; what never comes fails all the same.
  timeout: 120_000,
  expect: {timeout: 20_000},
  // A busy machine must not hold up a release; what needed another try is named in the summary.
  retries: process.env.CI ? 2 : 0,
  forbidOnly: Boolean(process.env.CI),
  reporter: [['dot'], ['json', {outputFile: 'test-results/browser.json'}]],
  outputDir: 'test-results/browser',
  use: {
    actionTimeout: 20_000,
    navigationTimeout: 20_000,
    viewport: {width: 360, height: 640},
    hasTouch: true,
    locale: 'en-GB',
    timezoneId: 'Asia/Bangkok',
    screenshot: 'only-on-failure',
    launchOptions: {executablePath: process.env.CHROMIUM_SHELL ?? process.env.CHROMIUM, args: closedNetwork},
  },
});
