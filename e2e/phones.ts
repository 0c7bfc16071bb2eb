// `npm run phones` draws every screen as Android and as iPhones do, without a phone; the options are jest's.
import { run } from '../tools/commands.ts';
import { startSandboxProcess } from './sandboxProcess.ts';

const { url, stop } = await startSandboxProcess();
const { ok, output } = await run(
  'jest',
  // the app's own timers would keep it running
  [
    '--config',
    'src/testing/phones/jest.config.js',
    '--maxWorkers=2',
    '--silent',
    '--forceExit',
    ...process.argv.slice(2),
  ],
  { EXPO_PUBLIC_SANDBOX_URL: url },
);
stop();
console.log(output);
process.exit(ok ? 0 : 1);
