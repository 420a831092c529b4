import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';
import { chromiumOptions } from './scripts/tools/chromium.mjs';
import { getRunFolder } from './scripts/tools/runFolder.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: `${getRunFolder()}/journeys`,
  globalSetup: './e2e/globalSetup.mjs',
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_FILE ? [['list'], ['json']] : 'list',
  fullyParallel: true,
  // A browser and its sandbox keep two cores busy.
  workers: Math.max(1, Math.min(4, Math.floor(availableParallelism() / 2))),
  // A journey that only passes the second time is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  // For a whole journey on a busy machine: where something fails, a shorter limit of its own tells so earlier.
  timeout: 120_000,
  expect: { timeout: 10_000 },
  use: {
    launchOptions: chromiumOptions(),
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    actionTimeout: 10_000,
    navigationTimeout: 30_000,
    screenshot: 'only-on-failure',
    // A trace's film of every journey would cost more processor time than the journeys themselves.
    trace: { mode: 'retain-on-failure', screenshots: false, sources: false },
  },
});
