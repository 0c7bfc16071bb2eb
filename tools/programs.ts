import { type StdioOptions, spawn } from 'node:child_process';

/** Its own file, not npx, which would leave it running when it is told to stop. */
type Program = { args: string[]; stdio: StdioOptions; env?: Record<string, string> };

export const sandboxProgram: Program = {
  args: ['--watch', '--watch-preserve-output', '--import', 'tsx', 'sandbox/main.ts'],
  stdio: ['ignore', 'inherit', 'inherit'],
};

/** Runs Node programs beside each other: when one ends, or this one is told to, all do. */
export function startTogether(...programs: Program[]) {
  const children = programs.map(({ args, stdio, env }) =>
    spawn(process.execPath, args, { stdio, env: { ...process.env, ...env } }),
  );
  const stop = () => {
    for (const child of children) child.kill();
    process.exit();
  };
  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  for (const child of children) child.on('exit', stop);
}
