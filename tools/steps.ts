import { type Finished, run } from './commands.ts';

export type Step = { name: string; check: () => Promise<Finished> };

const results: boolean[] = [];

export async function step({ name, check }: Step) {
  const { ok, output, seconds } = await check();
  results.push(ok);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(0)} s)`);
  // with the names of the journeys that only a second try brought through
  const summary = output.match(/^(Tests:.*| +\d+ (passed|failed|flaky|skipped)\b.*| +\[\w+\] › .*)$/gm);
  if (!ok) console.log(output.trim());
  else if (summary) console.log(summary.map((line) => `    ${line.trim()}`).join('\n'));
  return ok;
}

export const inOrder = async (steps: Step[]) => {
  for (const next of steps) await step(next);
};

/** Prints how many steps passed, and ends the process. */
export function finish(): never {
  const failed = results.filter((ok) => !ok).length;
  console.log(`\n${results.length - failed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

/** Checks of the source text alone: they take seconds. */
export const sourceChecks: Step[] = [
  { name: 'generated code is up to date', check: () => run('tsx', ['tools/codegen.ts', '--check']) },
  { name: 'lint and format', check: () => run('biome', ['ci', '--colors=off', '--diagnostic-level=error']) },
  { name: 'import rules', check: () => run('depcruise', ['src', 'sandbox', 'tools', 'e2e']) },
  { name: 'types of the app', check: () => run('tsc', ['--noEmit', '-p', 'tsconfig.json']) },
  { name: 'types of sandbox, tools and journeys', check: () => run('tsc', ['-p', 'tsconfig.node.json']) },
];
