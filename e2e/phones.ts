// `npm run phones` draws every screen as Android and as iPhones do, without a phone, and reads what the phone projects
// ask for; the options are jest's.
import { run } from '../tools/commands.ts';
import { checkPhoneProjects } from '../tools/phoneProjects.ts';
import { startSandboxProcess } from './sandboxProcess.ts';

const projects = checkPhoneProjects();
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
const generated = await projects;
if (!generated.ok) console.log(generated.output);
process.exit(ok && generated.ok ? 0 : 1);
