import type { Locator, Page } from '@playwright/test';
import type { Tools } from '../../fixtures.ts';
import { button, field } from '../../phone.ts';
import type { FailureName } from '../failures.ts';

export type Walker = Tools & { page: Page };

export type Screen = {
  name: string;
  /** Who is signed in from the start. */
  person?: string;
  /** The way there, with all that is typed or picked. */
  arrive?: (walker: Walker) => Promise<unknown>;
  /** The main action; of a screen that only shows something, its opening. */
  act: (walker: Walker) => Promise<unknown>;
  /** How it is tried again after a failure, where neither a button for that nor the main action alone does it. */
  again?: (walker: Walker) => Promise<unknown>;
  /** In sight after the main action has worked, and not before. */
  success: (page: Page) => Locator;
  /** Requests that the success needs, by operation or by a part of their path (which holds a slash). */
  requests: string[];
  /** Its requests to REST services change something. Of operations the app's documents tell. */
  changes?: true;
  /** Money, messages, adverts: a second one would be a loss, also after an answer that got lost. */
  once?: true;
  /** It goes through the queue of pending actions: opened again, the screen knows what is pending. */
  isQueued?: true;
  /** The short form leaves it out: other actions prove the same. */
  isLongOnly?: true;
  /** Ends, on another phone, what the main action changes. */
  end?: (walker: Walker) => Promise<unknown>;
  /** Requests that may fail without a loss. */
  extras?: string[];
  /** What isn't walked, by "request failure": a fault that waits to be mended, or why it is none. */
  known?: Partial<Record<`${string} ${FailureName}`, string>>;
};

export { button, field };

/** Presses what offers another try, if anything does: the app may just be trying by itself. */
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

export async function pickPhoto(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Alege din galerie').click();
  await (await chooser).setFiles('assets/icon.png');
}
