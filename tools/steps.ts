/*
 * Runs named checks and prints a line for each as it finishes. The outcomes gather in one list for
 * the whole process, which the final report counts and turns into the exit code, so the report has
 * to come after every step has been awaited.
 */
import { type CommandResult, run } from './commands.ts';

export type Step = { name: string; check: () => Promise<CommandResult> };

/**
 * Holds outcomes in the order in which steps finish, which can differ from the order of their
 * start when they run in parallel.
 */
const results: boolean[] = [];

export async function runStep({ name, check }: Step) {
  const { ok, output, seconds } = await check();
  results.push(ok);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds.toFixed(0)} s)`);
  // also lists flaky journeys by name
  const summary = output.match(/^(Tests:.*| +\d+ (passed|failed|flaky|skipped)\b.*| +\[\w+\] › .*)$/gm);
  // A failed step shows its whole output, a passed one just the lines with its test counts.
  if (!ok) console.log(output.trim());
  else if (summary) console.log(summary.map((line) => `    ${line.trim()}`).join('\n'));
  return ok;
}

/**
 * A failed step doesn't stop the later ones, since runStep returns false instead of throwing.
 */
export const runInOrder = async (steps: Step[]) => {
  for (const step of steps) await runStep(step);
};

/** Prints how many steps passed, and ends the process. */
export function reportAndExit(): never {
  const failed = results.filter((ok) => !ok).length;
  console.log(`\n${results.length - failed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

/** Checks that only read the source files, and take seconds. */
export const sourceChecks: Step[] = [
  { name: 'generated code is up to date', check: () => run('tsx', ['tools/codegen.ts', '--check']) },
  { name: 'lint and format', check: () => run('biome', ['ci', '--colors=off', '--diagnostic-level=error']) },
  { name: 'unused files and exports', check: () => run('knip', ['--no-progress']) },
  { name: 'import rules', check: () => run('depcruise', ['src', 'sandbox', 'tools', 'e2e']) },
  { name: 'types of the app', check: () => run('tsc', ['--noEmit', '-p', 'tsconfig.json']) },
  { name: 'types of sandbox, tools and journeys', check: () => run('tsc', ['-p', 'tsconfig.node.json']) },
];
