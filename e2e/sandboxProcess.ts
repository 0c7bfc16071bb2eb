import { spawn } from 'node:child_process';

/** A sandbox of one's own on a free port. */
export function startSandboxProcess(): Promise<{ url: string; stop: () => void }> {
  const child = spawn(process.execPath, ['--import', 'tsx', 'sandbox/main.ts'], {
    env: { ...process.env, SANDBOX_PORT: '0' },
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  // also when a journey's run ends early
  process.once('exit', () => child.kill());
  return new Promise((resolve, reject) => {
    child.on('exit', () => reject(new Error('The sandbox ended at its start.')));
    child.stdout.on('data', (text: Buffer) => {
      const url = /http:\/\/localhost:\d+/.exec(String(text))?.[0];
      if (url) resolve({ url, stop: () => child.kill() });
    });
  });
}
