// `npm test`: all checks. Independent ones run in parallel.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.ts';
import { type CommandResult, quietExpo, run } from './commands.ts';
import { reportAndExit, runInOrder, sourceChecks } from './steps.ts';
import { buildFolder, buildWeb } from './webBuild.ts';

/**
 * Exports the app for both phone systems in production mode. Success takes more than the command's
 * exit code: each platform's folder must also hold a compiled `.hbc` script.
 */
async function buildPhoneBundles(): Promise<CommandResult> {
  const folder = `${buildFolder}/phones`;
  const platforms = ['--platform', 'android', '--platform', 'ios'];
  const result = await run('expo', ['export', ...platforms, '--output-dir', folder], {
    ...quietExpo,
    NODE_ENV: 'production',
  });
  const compiled = ['android', 'ios'].every((platform) => {
    const scripts = join(folder, '_expo/static/js', platform);
    // The folder is tested first, because reading a missing one would throw instead of failing the
    // check.
    return existsSync(scripts) && readdirSync(scripts).some((name) => name.endsWith('.hbc'));
  });
  return { ...result, ok: result.ok && compiled };
}

// Comes before the parallel rows, so a missing browser ends the run at once, and a browser that
// has to be installed is there before the journeys need it.
try {
  findBrowser();
} catch (error) {
  console.error((error as Error).message);
  process.exit(1);
}

// The rows run side by side, the checks within a row in order: the journeys come after the web
// build.
await Promise.all([
  // the slowest row: the other two end before it
  runInOrder([
    { name: 'production web build', check: buildWeb },
    {
      name: 'journeys and faults in the browser',
      check: () => run('tsx', ['e2e/run.ts', '--project=short']),
    },
  ]),
  runInOrder([...sourceChecks, { name: 'unit tests', check: () => run('jest', ['--maxWorkers=4']) }]),
  runInOrder([
    { name: 'phone bundles', check: buildPhoneBundles },
    { name: 'development server', check: () => run('tsx', ['e2e/run.ts', '--project=development']) },
    {
      name: 'phone projects, and every screen on Android and iPhones',
      check: () => run('tsx', ['tools/checkPhones.ts']),
    },
  ]),
]);

// Reached when all rows have ended, so the report covers each of them.
reportAndExit();
