import {defineConfig} from '@playwright/test';
import {launchOptions, phoneOptions} from './tools/lib/browser';

// The tests run against the build in dist/ (or DIST). `npm test` builds it; `npx playwright test` does not.
export default defineConfig({
  testDir: 'e2e',
  outputDir: 'test-results/e2e',
  fullyParallel: true,
  retries: 0,
  // Generous, so that a busy machine only makes the tests slower. A passing test never waits for these.
  timeout: 240_000,
  expect: {timeout: 30_000},
  reporter: [['dot'], ['json', {outputFile: 'test-results/playwright.json'}]],
  use: {
    ...phoneOptions,
    launchOptions,
    timezoneId: 'Europe/Zurich',
    actionTimeout: 30_000,
    // Recording a filmstrip for every test is slow, and the DOM snapshots show the same.
    trace: {mode: 'retain-on-failure', screenshots: false},
    screenshot: 'only-on-failure',
  },
});
