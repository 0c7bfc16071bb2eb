/*
 * Starts the development server as a child process on ports found at run time, waits until its
 * output shows that it is up, then signs a user in through a browser page. The server is killed
 * whether the test passes or fails.
 */
import { spawn } from 'node:child_process';
import { type AddressInfo, createServer } from 'node:net';
import { expect, test } from '@playwright/test';
import { fillSignIn, phoneOf } from './phone.ts';

const freePort = () =>
  new Promise<string>((resolve) => {
    // Port 0 makes the system choose an unused port. The number is handed out only after the probe
    // has closed, so that the server can bind it.
    const probe = createServer().listen(0, () => {
      const { port } = probe.address() as AddressInfo;
      probe.close(() => resolve(String(port)));
    });
  });

/** All other journeys in `npm test` use the production build. */
test('the development server opens the screens behind the home screen', async ({ page }) => {
  test.setTimeout(300_000);
  const PORT = await freePort();
  const SANDBOX_PORT = await freePort();
  const server = spawn(process.execPath, ['--import', 'tsx', 'tools/start.ts'], {
    env: { ...process.env, PORT, SANDBOX_PORT },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  try {
    await new Promise<void>((resolve, reject) => {
      // Once the promise has resolved, the exit caused by the kill below changes nothing.
      server.on('exit', () => reject(new Error('The development server ended at its start.')));
      server.stdout.on('data', (text: Buffer) => String(text).includes('Sign in') && resolve());
    });
    const phone = phoneOf(page);
    await page.goto(`http://localhost:${PORT}`);
    await phone.open('login');
    // the server builds the screen's script at the first request for it
    await expect(page.getByRole('textbox', { name: 'Parolă' })).toBeVisible({ timeout: 120_000 });
    await fillSignIn(page, 'ana');
    await phone.leaves('login');
  } finally {
    server.kill();
  }
});
