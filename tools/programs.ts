import { type ChildProcess, type StdioOptions, spawn } from 'node:child_process';
import { type FSWatcher, readdirSync, watch } from 'node:fs';
import { join } from 'node:path';

type Program = {
  /** Node's arguments, beginning with the program's file: started by npx, the program would outlast a stop. */
  args: string[];
  stdio: StdioOptions;
  env?: Record<string, string>;
  /** A change in these folders restarts the program. */
  watched?: string[];
};

export const sandboxProgram: Program = {
  args: ['--import', 'tsx', 'sandbox/main.ts'],
  stdio: ['ignore', 'inherit', 'inherit'],
  watched: ['sandbox', 'src/graphql'],
};

const foldersIn = (root: string): string[] => [
  root,
  ...readdirSync(root, { withFileTypes: true, recursive: true })
    .filter((entry) => entry.isDirectory())
    .map(({ parentPath, name }) => join(parentPath, name)),
];

/** Watches folders, not files: `git stash` and many editors replace files, which ends the watching of a file. */
function onNextChange(roots: string[], react: () => void) {
  let watchers: FSWatcher[] = [];
  let timer: NodeJS.Timeout | undefined;
  const changed = () => {
    clearTimeout(timer);
    // a checkout changes many files: react once, after the last one
    timer = setTimeout(() => {
      for (const watcher of watchers) watcher.close();
      react();
    }, 200);
  };
  watchers = roots.flatMap(foldersIn).map((folder) => watch(folder, changed));
}

/** Runs Node programs in parallel. When one of them or this process ends, all end. */
export function startTogether(...programs: Program[]) {
  const running = new Map<Program, ChildProcess>();
  const stop = () => {
    for (const child of running.values()) child.kill();
    process.exit();
  };

  const start = (program: Program) => {
    const { args, stdio, env, watched } = program;
    const child = spawn(process.execPath, args, { stdio, env: { ...process.env, ...env } });
    running.set(program, child);
    // after a crash a watched program waits for the next change
    if (!watched) child.on('exit', stop);
    else
      onNextChange(watched, () => {
        const isRunning = child.exitCode === null && child.signalCode === null;
        if (isRunning) child.once('exit', () => start(program)).kill();
        else start(program);
      });
  };

  process.on('SIGINT', stop);
  process.on('SIGTERM', stop);
  programs.forEach(start);
}
