import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: './results',
  workers: 4,
  fullyParallel: true,
  timeout: 45_000,
  expect: {timeout: 10_000},
  use: {
    viewport: {width: 390, height: 844},
    locale: 'es-CO',
    timezoneId: 'America/Bogota',
    hasTouch: true,
    isMobile: true,
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH,
      args: ['--disable-background-networking', '--disable-component-update', '--disable-quic'],
    },
  },
});
