import { defineConfig } from '@playwright/test';
import { launchOptions } from '~/e2e/browser';

export default defineConfig({
  testDir: 'e2e',
  timeout: 90_000,
  expect: { timeout: 10_000 },
  workers: 4,
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A scenario that needs its second try is listed as flaky.
  retries: process.env.CI ? 1 : 0,
  reporter: [['list']],
  use: {
    launchOptions: launchOptions(),
    viewport: { width: 390, height: 844 },
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
  },
});
