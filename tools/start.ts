// The app in the browser, built as it changes, with the sandbox behind it.
import { spawn } from 'node:child_process';
import { confirmationCode } from '../sandbox/services/account/phones.ts';
import { quietExpo } from './commands.ts';
import { appPort, requirePort, sandboxPort } from './ports.ts';

await requirePort(appPort, 'PORT');
await requirePort(sandboxPort, 'SANDBOX_PORT');

// started without npx, which would leave them running when it is told to stop
const start = (args: string[], output: 'inherit' | 'ignore', env = {}) =>
  spawn(process.execPath, args, { stdio: ['ignore', output, 'inherit'], env: { ...process.env, ...env } });

const children = [
  start(['--watch', '--watch-preserve-output', '--import', 'tsx', 'sandbox/main.ts'], 'inherit'),
  start(['node_modules/expo/bin/cli', 'start', '--web', '--port', String(appPort)], 'ignore', {
    ...quietExpo,
    EXPO_PUBLIC_SANDBOX_URL: `http://localhost:${sandboxPort}`,
  }),
];
const stop = () => {
  for (const child of children) child.kill();
  process.exit();
};
process.on('SIGINT', stop);
process.on('SIGTERM', stop);
for (const child of children) child.on('exit', stop);

const address = `http://localhost:${appPort}`;
const scriptOf = async () => {
  const page = await (await fetch(address)).text();
  return /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
};

console.log('Building the app, about half a minute the first time…');
for (;;) {
  const script = await scriptOf().catch(() => undefined);
  if (script) {
    const built = await fetch(new URL(script, address));
    if (!built.ok) console.error((await built.text()).slice(0, 3000));
    break;
  }
  await new Promise((resolve) => setTimeout(resolve, 300));
}
console.log(`
  Open     ${address}
  Sign in  ana / parola123 (private), motors / parola123 (business)
  Codes    ${confirmationCode}, whatever phone number is to be confirmed
`);
