// `npm run phones`: renders every screen with Android's and iPhones' code in jest, without a phone, and checks the
// permissions of the generated phone projects. Options are passed on to jest.

import { startSandboxProcess } from '../e2e/sandboxProcess.ts';
import { run } from './commands.ts';
import { checkPhoneProjects } from './phoneProjects.ts';

console.log('Rendering every screen as Android and iPhones do, about two minutes…');
const projects = checkPhoneProjects();
const { url, stop } = await startSandboxProcess();
const { ok, output } = await run(
  'jest',
  // `--forceExit`: the app's timers would keep jest running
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
const projectCheck = await projects;
if (!projectCheck.ok) console.log(projectCheck.output);
process.exit(ok && projectCheck.ok ? 0 : 1);
