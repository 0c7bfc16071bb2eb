// `npm run android` and `npm run ios`: the app on a phone or in a simulator, with the sandbox behind it.
import { execFile } from 'node:child_process';
import { networkInterfaces } from 'node:os';
import { join } from 'node:path';
import { isFree, sandboxPort } from './ports.ts';
import { sandboxProgram, startTogether } from './programs.ts';

const [system = 'android', ...options] = process.argv.slice(2);

const { ANDROID_HOME } = process.env;
const adb = ANDROID_HOME ? join(ANDROID_HOME, 'platform-tools/adb') : 'adb';

/** Android phones, whatever network they are in, find this computer's port under their own "localhost". */
function lendPort() {
  execFile(adb, ['devices'], (_, devices = '') => {
    for (const [, phone = ''] of devices.matchAll(/^(\S+)\tdevice$/gm))
      execFile(adb, ['-s', phone, 'reverse', `tcp:${sandboxPort}`, `tcp:${sandboxPort}`], () => {});
  });
}

/** An iPhone finds this computer only by its address in their network. */
const ownAddress = () =>
  Object.values(networkInterfaces())
    .flat()
    .find((network) => network?.family === 'IPv4' && !network.internal)?.address;

const host = (system === 'ios' && ownAddress()) || 'localhost';
// one that is plugged in later, or again, needs it too
if (system === 'android') setInterval(lendPort, 3000);

const app = {
  args: ['node_modules/expo/bin/cli', `run:${system}`, ...options],
  stdio: 'inherit' as const,
  env: { EXPO_PUBLIC_SANDBOX_URL: `http://${host}:${sandboxPort}` },
};
// `npm start` may be running one already
startTogether(...((await isFree(sandboxPort)) ? [sandboxProgram, app] : [app]));
