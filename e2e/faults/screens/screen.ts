import type { Locator, Page } from '@playwright/test';
import type { Fixtures } from '../../fixtures.ts';
import type { FailureName } from '../failures.ts';

/** A screen that loads something, or an action on a screen. */
export type Screen = {
  name: string;
  /** The login of the user who is signed in from the start. */
  user?: string;
  /** Everything before the main action: opens the screen and fills in its fields. */
  prepare?: (fixtures: Fixtures) => Promise<unknown>;
  /** The main action. For a screen that only shows something: opens it. */
  act: (fixtures: Fixtures) => Promise<unknown>;
  /** How the user tries again after a failure. By default: presses a retry button, or else repeats the main action. */
  retry?: (fixtures: Fixtures) => Promise<unknown>;
  /** Visible after the main action has succeeded, and not before. */
  success: (page: Page) => Locator;
  /** Requests without which the action fails: names of operations, or parts of paths, which contain a slash. */
  requests: string[];
  /** The requests to REST services change data. For operations this is known from the app's documents. */
  changes?: true;
  /** A second one would do harm, as with payments, messages and adverts, even if the first answer was lost. */
  once?: true;
  /** Goes through the action queue: when the screen is opened again, it knows the pending action. */
  isQueued?: true;
  /** Left out of `npm test`, where other actions check the same code. */
  onlyInFullRun?: true;
  /** Ends the service that the main action changes, as if on another phone. */
  endElsewhere?: (fixtures: Fixtures) => Promise<unknown>;
  /** Requests that may fail while the action still succeeds. */
  optionalRequests?: string[];
  /** Tests that are skipped, by "request failure", each with its reason. */
  skipped?: Partial<Record<`${string} ${FailureName}`, string>>;
};

/** Presses a retry button if there is one. It may disappear meanwhile, since the app also retries by itself. */
export async function pressRetry(page: Page) {
  const names = /^(Încearcă din nou|Reîncearcă)$/;
  const retry = page
    .getByRole('button', { name: names })
    .or(page.getByRole('link', { name: names }))
    .filter({ visible: true });
  const isOffered = (await retry.count()) > 0;
  if (isOffered) {
    await retry
      .last()
      .click({ timeout: 5000 })
      .catch(() => {});
  }
  return isOffered;
}
