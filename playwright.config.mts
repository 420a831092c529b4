import { defineConfig } from '@playwright/test';
import { chromiumOptions } from './scripts/tools/chromium.mjs';

export default defineConfig({
  testDir: 'e2e',
  outputDir: 'build/journeys',
  globalSetup: './e2e/globalSetup.mjs',
  reporter: process.env.PLAYWRIGHT_JSON_OUTPUT_FILE ? [['list'], ['json']] : 'list',
  fullyParallel: true,
  workers: 4,
  // A journey that only passes the second time is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  use: {
    launchOptions: chromiumOptions(),
    viewport: { width: 375, height: 812 },
    deviceScaleFactor: 2,
    isMobile: true,
    hasTouch: true,
    locale: 'en-US',
    timezoneId: 'UTC',
    trace: 'retain-on-failure',
  },
});
