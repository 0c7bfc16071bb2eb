import { spawn } from 'node:child_process';

/** Keeps Expo's tools from using the network and opening a browser. */
export const quietExpo = {
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  BROWSER: 'none',
  SENTRY_DISABLE_AUTO_UPLOAD: 'true',
};

export type CommandResult = { ok: boolean; output: string; seconds: number };

/** Runs the command of an installed package and collects its output. */
export function run(
  command: string,
  args: string[],
  env: Record<string, string> = {},
): Promise<CommandResult> {
  const start = Date.now();
  return new Promise((resolve) => {
    const child = spawn('npx', ['--no-install', command, ...args], {
      env: { ...process.env, ...env },
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    const keep = (text: Buffer) => {
      output += text;
    };
    child.stdout.on('data', keep);
    child.stderr.on('data', keep);
    child.on('error', (error) => {
      output += error.message;
    });
    child.on('close', (code) => resolve({ ok: code === 0, output, seconds: (Date.now() - start) / 1000 }));
  });
}
