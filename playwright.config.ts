import {defineConfig} from '@playwright/test';
import {ensureChromium} from './tools/chromium.mjs';

// Journeys that start the browser in another way need it, too.
process.env.CHROMIUM = ensureChromium();

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.spec.ts',
  workers: 4,
  fullyParallel: true,
  forbidOnly: true,
  // A busy machine may be late once; what fails twice is wrong. The report names both.
  retries: 1,
  timeout: 60_000,
  expect: {timeout: 10_000},
  reporter: 'line',
  use: {
    launchOptions: {executablePath: process.env.CHROMIUM as string},
    viewport: {width: 390, height: 844},
    hasTouch: true,
    trace: 'retain-on-failure',
  },
});
