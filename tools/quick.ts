// `npm run quick`: the checks that don't run the app.
import { reportAndExit, runStep, sourceChecks } from './steps.ts';

await Promise.all(sourceChecks.map(runStep));
reportAndExit();
