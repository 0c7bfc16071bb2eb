/*
 * Checks what the settings and their neighbours do when answers are late, lost or refused, or when
 * the user changes halfway: account deletion, blocked users, the chat bot link and the wallet. The
 * tests share a pattern: sign in, make the sandbox spoil a coming request, act on the screen, then
 * compare the screen with the sandbox's log. A fault has to be set before the action that sends
 * its request. Several presses are double on purpose, and the log shows whether they sent one
 * request or two.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './fixtures.ts';
import { button, fillSignIn, swipeLeft } from './phone.ts';

/**
 * The settings, the information screen and the request screen have a button with this same label.
 * `last` picks one when several of them are in the page.
 */
const deleteAccount = (page: Page) => button(page, 'Șterge contul').last();

test('an account is deleted only with an empty wallet, and by its owner after a new sign-in', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  // The balance comes 1.5 seconds late, so the press below can happen before it is known. The
  // refusal is expected all the same.
  await sandbox.fault({ path: '/wallet/cash', delayMs: 1500 });
  await phone.open('settings');
  await deleteAccount(page).click();
  await expect(page.getByText('cât timp aveți bani în portofel')).toBeVisible();
  await picture('account-deletion-refused');
  await button(page, 'Ok').click();

  const consent = page.getByRole('checkbox');
  /** The service refuses the deletion until the user signs in again. */
  const askForDeletion = async () => {
    await deleteAccount(page).click();
    await phone.arrivesAt('account-deletion-info');
    await deleteAccount(page).click();
    await phone.arrivesAt('account-deletion-request');
    await consent.click();
    // Set just before the press, so that the refusal meets this deletion request. The app then has
    // to lead to the choice of an account.
    await sandbox.fault({ operation: 'deleteAccount', status: 403 });
    await deleteAccount(page).click();
    await button(page, 'OK').click();
    await phone.arrivesAt('multi-accounting');
  };

  await signIn('nou');
  await phone.open('settings');
  await askForDeletion();
  // Picking a different account must not carry the deletion over to it: the app returns to the
  // settings.
  await button(page, 'ana').click();
  await phone.arrivesAt('settings');

  // The app is still on the settings, where askForDeletion has to start, so they aren't opened
  // again.
  await signIn('nou');
  await askForDeletion();
  await button(page, 'Adaugă un cont').click();
  await fillSignIn(page, 'nou');
  await phone.arrivesAt('account-deletion-request');
  // The return from the sign-in opens a fresh request, and consent given before it doesn't count.
  await expect(consent).not.toBeChecked();

  await consent.click();
  // the screen closes for another user, whose wallet may contain money
  await signIn('ana');
  await phone.leaves('account-deletion-request');
  await signIn('nou');

  await phone.open('account-deletion-request');
  await consent.click();
  // The second press of the double click must not send another request.
  await deleteAccount(page).dblclick();
  await phone.arrivesAt('account-deletion-status');
  // Two refused requests came from the two calls of askForDeletion and one from the double click:
  // 2 + 1 = 3.
  expect((await sandbox.log('deleteAccount')).length).toBe(3);
  await picture('account-deletion-requested');
  await page.goBack();
  await phone.arrivesAt('settings');
  // With a request already made, the button leads straight to its status, without the information
  // and consent screens.
  await deleteAccount(page).click();
  await phone.arrivesAt('account-deletion-status');

  // the screen closes for another user, who would take it for their own account's
  await signIn('ana');
  await phone.leaves('account-deletion-status');
});

test('an unblocked user disappears from the list, and the chat shows the change', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const rowOf = (login: string) => page.getByTestId(`blocked-user-${login}`);
  const unblock = async (login: string) => {
    await swipeLeft(page, rowOf(login));
    await button(page, `Șterge: ${login}`).click();
  };

  await signIn('ana');
  await phone.open('messages-list');
  await swipeLeft(page, page.getByTestId('chat-maxim_s'));
  // The label of the swiped chat's button tells the state: it offers to unblock now, and has to
  // offer to block once the list of blocked users was changed.
  await expect(button(page, 'Deblochează: maxim_s')).toBeVisible();
  await phone.open('blocked-users');
  await unblock('maxim_s');
  await expect(page.getByText('Nu aveți utilizatori blocați')).toBeVisible();
  await phone.open('messages-list');
  await expect(button(page, 'Blochează: maxim_s')).toBeVisible();

  await phone.open('profile');
  await signIn('casa-noua');
  await phone.open('settings');
  await button(page, 'Utilizatori blocați').click();
  await expect(rowOf('alina.a')).toBeVisible();
  // Wheel events go to whatever is under the mouse, so the pointer is put over the list first.
  await rowOf('alina.a').hover();
  for (const last of ['olga.g', 'tudor.p']) {
    // One turn of the wheel may come before further rows are loaded. The scroll is therefore
    // repeated until the row appears, with a short timeout for each try.
    await expect(async () => {
      await page.mouse.wheel(0, 1500);
      await expect(rowOf(last)).toBeVisible({ timeout: 200 });
    }).toPass();
  }
  await expect(async () => {
    await page.mouse.wheel(0, -5000);
    await expect(rowOf('alina.a')).toBeInViewport({ timeout: 200 });
  }).toPass();
  await picture('blocked-users');

  // the list is reloaded while both requests are pending
  await sandbox.fault({ path: '/blacklist/', delayMs: 600 });
  await unblock('bogdan.a');
  await unblock('corina.a');
  await expect(rowOf('bogdan.a')).toBeHidden();
  await expect(rowOf('corina.a')).toBeHidden();
  await sandbox.quiet();
  // A row that should remain proves that the list is shown, so the missing rows aren't missing
  // just because the list is empty.
  await expect(rowOf('denis.a')).toBeVisible();
  await expect(rowOf('bogdan.a')).toBeHidden();

  // the user is unblocked, but the answer is lost
  await sandbox.fault({ path: '/blacklist/', lose: true });
  await unblock('alina.a');
  await expect(rowOf('alina.a')).toBeHidden();
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a link connects the chat bot only after the user has confirmed it', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const linked = page.getByText('Chatbotul Viber a fost conectat');
  const requests = async () =>
    (await sandbox.log())
      .filter(({ path }) => path.includes('/chatbot/'))
      .map(({ body }) => body.viber_token);

  await signIn('ana');
  await phone.link('https://tavlo.example/chatbot/activate/first');
  await expect(page.getByText('la contul ana?')).toBeVisible();
  await picture('chat-bot');
  // The second link comes while the first still waits for an answer and has to replace it: the
  // tokens sent later are 'second'.
  await phone.link('https://tavlo.example/chatbot/activate/second');
  await sandbox.quiet();
  expect(await requests()).toEqual([]);

  await sandbox.fault({ path: '/chatbot/', status: 500 });
  await button(page, 'Conectează').click();
  await expect(page.getByRole('alert')).toBeVisible();
  await expect(linked).toBeHidden();
  await button(page, 'Conectează').dblclick();
  await expect(linked).toBeVisible();
  // One request failed with 500 and one succeeded. The double click added a single entry, or there
  // would be three.
  expect(await requests()).toEqual(['second', 'second']);
  expect(await phone.openedUrls()).toEqual(['viber://pa/info?uri=tavlo']);

  // another user signs in before the answer
  await phone.link('https://tavlo.example/chatbot/activate/third');
  await sandbox.fault({ path: '/chatbot/', delayMs: 1500 });
  await button(page, 'Conectează').click();
  await signIn('ion');
  await phone.leaves('viber-bot');
  await sandbox.quiet();
  await expect(linked).toBeHidden();
});

test('the wallet lists each payment once, and shows no balance that failed to load', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('motors');
  await sandbox.fault({ path: '/wallet/cash', status: 500 });
  await phone.open('wallet');
  const balance = page.getByTestId('wallet-balance');
  await expect(balance.getByLabel('Ceva nu a mers bine')).toBeVisible();
  await expect(balance).not.toContainText('0,00');
  // The failed balance still works as a button. Coming back from the cards has to load it again,
  // which shows the real sum.
  await balance.click();
  await phone.arrivesAt('my-credit-cards');
  await page.goBack();
  await expect(balance).toContainText('45000,00 MDL');
  await picture('wallet');

  await page.getByRole('tab', { name: 'Cheltuieli' }).click();
  await phone.arrivesAt('outgoing-transactions');
  // Matches an expense such as "- 60,00 MDL"; the pointer must be over the list for the wheel to
  // scroll it.
  await page
    .getByText(/^- \d+,\d\d MDL$/)
    .first()
    .hover();
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    const asked = (await sandbox.log()).filter(({ path }) => path.includes('type=outcome'));
    expect(asked.some(({ path }) => path.includes('skip=50'))).toBe(true);
  }).toPass();
  // Takes the offset of each further page: 'type=outcome&skip=50' gives '50', while skip=0 doesn't
  // match and is dropped. If a page were asked for twice, ['50', '50'] would differ from its set
  // ['50'].
  const skips = (await sandbox.log()).flatMap(
    ({ path }) => path.match(/type=outcome&skip=([1-9]\d*)/)?.[1] ?? [],
  );
  expect(skips).toEqual([...new Set(skips)]);
  // One step back has to close the wallet, not stop at its incoming payments.
  await page.goBack();
  await phone.leaves('incoming-transactions');
});
