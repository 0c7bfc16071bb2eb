// `npm run quick`: what can be said of a change without running it.
import { finish, sourceChecks, step } from './steps.ts';

await Promise.all(sourceChecks.map(step));
finish();
