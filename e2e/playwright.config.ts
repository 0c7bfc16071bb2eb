import { resolve } from 'node:path';
import { defineConfig, type Project } from '@playwright/test';
import { findBrowser } from '../tools/browser.ts';
import { buildFolder } from '../tools/webBuild.ts';
import { isLive } from './live.ts';

const timeout = 15_000;

/** Each project has its own folder: a run empties it, and two projects may run at the same time. */
const project = (name: string, settings: Project): Project => ({
  name,
  outputDir: resolve(buildFolder, 'failures', name),
  ...settings,
});

export default defineConfig({
  projects: [
    project('journeys', { testMatch: '*.journey.ts' }),
    // for `npm test`: a single project, so that free workers go on from the journeys to the faults
    project('short', {
      testMatch: ['*.journey.ts', 'faults/failingRequests.ts'],
      grep: /\.journey\.ts|@short/,
    }),
    project('every-fault', { testMatch: 'faults/failingRequests.ts' }),
    project('development', { testMatch: 'development.ts', use: { locale: 'ro-RO' } }),
  ],
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // the running app has only one sandbox
  workers: isLive ? 1 : '100%',
  // a journey that fails only once, as on a busy machine, is reported as flaky
  retries: 1,
  timeout: 90_000,
  expect: { timeout, toPass: { timeout, intervals: [20, 50, 100, 250] } },
  use: {
    launchOptions: {
      executablePath: findBrowser(),
      // the first option draws maps without a graphics card, the second saves a fifth of the processor time
      args: ['--enable-unsafe-swiftshader', '--js-flags=--single-threaded'],
    },
    reuseContext: true,
    actionTimeout: timeout,
    navigationTimeout: timeout,
    // with a trace a journey takes three times as long
    trace: { mode: 'on-first-retry', screenshots: false, snapshots: true },
    screenshot: 'only-on-failure',
  },
});
