import { spawn } from 'node:child_process';

/** Starts a separate sandbox on a free port. */
export function startSandboxProcess(): Promise<{ url: string; stop: () => void }> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...process.env, SANDBOX_PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // also if this process ends before `stop` is called
  process.once('exit', () => child.kill());
  return new Promise((resolve, reject) => {
    child.on('exit', () => reject(new Error('The sandbox ended at its start.')));
    child.stdout.on('data', (text: Buffer) => {
      const url = /http:\/\/localhost:\d+/.exec(String(text))?.[0];
      if (url) resolve({ url, stop: () => child.kill() });
    });
  });
}
