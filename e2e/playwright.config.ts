import { resolve } from 'node:path';
import { defineConfig, type Project } from '@playwright/test';
import { findBrowser } from '../tools/browser.ts';
import { buildFolder } from '../tools/webBuild.ts';
import { isLive } from './live.ts';

const patience = 15_000;

/** A run empties its folder at the start, and two of them may run at once. */
const project = (name: string, settings: Project): Project => ({
  name,
  outputDir: resolve(buildFolder, 'failures', name),
  ...settings,
});

export default defineConfig({
  projects: [
    project('journeys', { testMatch: '*.journey.ts' }),
    // what `npm test` walks: its workers go on from the journeys to the faults
    project('short', { testMatch: ['*.journey.ts', 'faults/walk.ts'], grep: /\.journey\.ts|@short/ }),
    project('every-fault', { testMatch: 'faults/walk.ts' }),
    project('development', { testMatch: 'development.ts', use: { locale: 'ro-RO' } }),
  ],
  reporter: 'list',
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // a running app has one sandbox
  workers: isLive ? 1 : '100%',
  // what only a busy machine upsets is reported as flaky
  retries: 1,
  timeout: 90_000,
  expect: { timeout: patience, toPass: { timeout: patience, intervals: [20, 50, 100, 250] } },
  use: {
    launchOptions: {
      executablePath: findBrowser(),
      // maps are drawn without a graphics card; threads of the engine's own would take a fifth of the processor more
      args: ['--enable-unsafe-swiftshader', '--js-flags=--single-threaded'],
    },
    reuseContext: true,
    actionTimeout: patience,
    navigationTimeout: patience,
    // a film of every journey would take three times as long
    trace: { mode: 'on-first-retry', screenshots: false, snapshots: true },
    screenshot: 'only-on-failure',
  },
});
