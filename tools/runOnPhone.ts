// `npm run android` and `npm run ios`: the app on a phone or in a simulator, with the sandbox behind it.
import { execFile } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { isFree, sandboxPort } from './ports.ts';
import { sandboxProgram, startTogether } from './programs.ts';

const [system = 'android', ...options] = process.argv.slice(2);

const { ANDROID_HOME } = process.env;
const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools/adb') : 'adb';

/** Lets all connected Android phones reach the sandbox as "localhost", even without a common network. */
function forwardSandboxPort() {
  execFile(adb, ['devices'], (_, devices = '') => {
    for (const [, phone = ''] of devices.matchAll(/^(\S+)\tdevice$/gm))
      execFile(adb, ['-s', phone, 'reverse', `tcp:${sandboxPort}`, `tcp:${sandboxPort}`], () => {});
  });
}

/** An iPhone can reach the sandbox only by this computer's address in the local network. */
const localAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address;

const host = (system === 'ios' && localAddress()) || 'localhost';
// repeated for phones that are connected later
if (system === 'android') setInterval(forwardSandboxPort, 3000);

const app = {
  args: ['node_modules/expo/bin/cli', `run:${system}`, ...options],
  stdio: 'inherit' as const,
  env: { EXPO_PUBLIC_SANDBOX_URL: `http://${host}:${sandboxPort}` },
};
// `npm start` may have started the sandbox already
startTogether(...((await isFree(sandboxPort)) ? [sandboxProgram, app] : [app]));
