// `npm run quick`: the checks that don't run the app.
import { run } from './commands.ts';
import { reportAndExit, runStep, type Step, sourceChecks } from './steps.ts';

/** `npm test` runs it with the unit tests. */
const fileNames: Step = {
  name: 'names of files, and names in ARCHITECTURE.md',
  check: () => run('jest', ['tools/files.test.ts']),
};

await Promise.all([...sourceChecks, fileNames].map(runStep));
reportAndExit();
