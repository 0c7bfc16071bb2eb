// Everything that `npm test` proves; steps that don't wait for each other run side by side.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.ts';
import { type Finished, quietExpo, run } from './commands.ts';
import { finish, inOrder, sourceChecks } from './steps.ts';
import { buildFolder, buildWeb } from './webBuild.ts';

async function buildPhoneBundles(): Promise<Finished> {
  const folder = `${buildFolder}/phones`;
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const result = await run('expo', ['export', ...platforms, '--output-dir', folder], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
  const compiled = ['android', 'ios'].every((platform) => {
    const scripts = join(folder, '_expo/static/js', platform);
    return existsSync(scripts) && readdirSync(scripts).some((name) => name.endsWith('.hbc'));
  });
  return { ...result, ok: result.ok && compiled };
}

try {
  findBrowser();
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}

await Promise.all([
  // the longest: everything else is done meanwhile
  inOrder([
    { name: 'production web build', check: buildWeb },
    {
      name: 'journeys and faults in the browser',
      check: () => run('tsx', ['e2e/run.ts', '--project=short']),
    },
  ]),
  inOrder([...sourceChecks, { name: 'unit tests', check: () => run('jest', ['--maxWorkers=4']) }]),
  inOrder([
    { name: 'phone bundles', check: buildPhoneBundles },
    { name: 'development server', check: () => run('tsx', ['e2e/run.ts', '--project=development']) },
    {
      name: 'phone projects, and every screen on Android and iPhones',
      check: () => run('tsx', ['e2e/phones.ts']),
    },
  ]),
]);

finish();
