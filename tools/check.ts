// Everything that `npm test` proves; steps that don't wait for each other run side by side.
import { existsSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import { findBrowser } from './browser.ts';
import { type Finished, quietExpo, run } from './commands.ts';
import { buildFolder, buildWeb } from './webBuild.ts';

type Step = { name: string; check: () => Promise<Finished> };

const results: boolean[] = [];

async function step({ name, check }: Step) {
  const { ok, output, seconds } = await check();
  results.push(ok);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(0)} s)`);
  // with the names of the journeys that only a second try brought through
  const summary = output.match(/^(Tests:.*| +\d+ (passed|failed|flaky|skipped)\b.*| +\[\w+\] › .*)$/gm);
  if (!ok) console.log(output.trim());
  else if (summary) console.log(summary.map((line) => `    ${line.trim()}`).join('\n'));
  return ok;
}

const inOrder = async (steps: Step[]) => {
  for (const next of steps) await step(next);
};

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
  inOrder([
    { name: 'generated code is up to date', check: () => run('tsx', ['tools/codegen.ts', '--check']) },
    { name: 'lint and format', check: () => run('biome', ['ci', '--diagnostic-level=error']) },
    { name: 'import rules', check: () => run('depcruise', ['src', 'sandbox', 'tools', 'e2e']) },
    { name: 'types of the app', check: () => run('tsc', ['--noEmit', '-p', 'tsconfig.json']) },
    { name: 'types of sandbox, tools and journeys', check: () => run('tsc', ['-p', 'tsconfig.node.json']) },
    { name: 'unit tests', check: () => run('jest', ['--maxWorkers=4']) },
  ]),
  inOrder([
    { name: 'phone bundles', check: buildPhoneBundles },
    { name: 'development server', check: () => run('tsx', ['e2e/run.ts', '--project=development']) },
    {
      name: 'phone projects, and every screen on Android and iPhones',
      check: () => run('tsx', ['e2e/phones.ts']),
    },
  ]),
]);

const failed = results.filter((ok) => !ok).length;
console.log(`\n${results.length - failed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
