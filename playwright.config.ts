import { createServer } from 'node:net';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { defineConfig } from '@playwright/test';
import { findChromium } from './scripts/chromium.ts';

const freePort = () =>
  new Promise<string>((done) => {
    const server = createServer().listen(0, '127.0.0.1', () => {
      const { port } = server.address() as AddressInfo;
      server.close(() => done(String(port)));
    });
  });

// APP=http://127.0.0.1:4100 tries the journeys on an app that runs already. Each worker reads this file again.
const app = process.env.APP;
const port = (process.env.JOURNEYS_PORT ??= await freePort());

export default defineConfig({
  testDir: 'e2e',
  // The *.test files in there are Jest's.
  testMatch: '*.spec.ts',
  outputDir: join(tmpdir(), `dovrel-journeys-${port}`),
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  expect: { timeout: 15_000 },
  use: {
    baseURL: app ?? `http://127.0.0.1:${port}`,
    viewport: { width: 390, height: 844 },
    locale: 'en-GB',
    timezoneId: 'Europe/London',
    // No check may fall into the middle of a fade.
    contextOptions: { reducedMotion: 'reduce' },
    launchOptions: { executablePath: findChromium() },
    screenshot: 'only-on-failure',
  },
  webServer: app
    ? undefined
    : {
        command: 'node scripts/start.ts',
        env: { PORT: port },
        // Answers as soon as the build is done.
        url: `http://127.0.0.1:${port}`,
        timeout: 600_000,
        gracefulShutdown: { signal: 'SIGTERM', timeout: 5000 },
      },
});
