/*
 * Exercises the chat between users of the sandbox, from the list of conversations to single
 * messages. The page under test is one side; the other is a second browser page or a chatPartner
 * that writes without a screen. Faults delay, drop or fail requests, or lose their answers, and
 * the log then tells how often the app has really asked or sent. Before a test counts requests or
 * compares positions, it usually waits for sandbox.quiet(), since late requests would change the
 * outcome.
 */
import type { Page } from '@playwright/test';
import { chatPartner } from './chatPartner.ts';
import { expect, test, toursSeen } from './fixtures.ts';
import { fillSignIn, PASSWORD, phoneOf, pickPhoto } from './phone.ts';

const field = (page: Page) => page.getByRole('textbox', { name: 'Scrieți un mesaj' });
/**
 * The digits leave out the marks inside a bubble, such as message-sent and message-read. The
 * newest message comes first, so first() is the latest one.
 */
const bubbles = (page: Page) => page.getByTestId('conversation').getByTestId(/^message-\d+$/);

const openList = (page: Page) => page.getByTestId('bottom_nav.chat_button').click();
const openChat = async (page: Page, login: string) => {
  await openList(page);
  await page.getByTestId(`chat-${login}`).click();
  // Needs a conversation with at least one message, and waits until it is drawn. Tests that delay
  // the loading on purpose press the row themselves instead.
  await expect(bubbles(page).first()).toBeVisible();
};
/**
 * Returns right after the press, without waiting for the message to be sent. The tests rely on
 * this to leave the screen or to write from both sides at once.
 */
const write = async (page: Page, text: string) => {
  await field(page).fill(text);
  await page.getByTestId('chat-send').click();
};

/** The texts of the newest messages. */
const read = async (page: Page, count: number) => {
  // Reads what is there at this moment, without waiting, so the conversation must have settled.
  // Only the first line of each bubble is kept, which drops everything below it, even the second
  // line of a longer message.
  const texts = await bubbles(page).allInnerTexts();
  return texts.slice(0, count).map((text) => text.split('\n')[0]);
};

test('two users write at the same time, one of them offline for a while, and see the same conversation', async ({
  page,
  browser,
  baseURL,
  signIn,
  sandbox,
  picture,
}) => {
  // A separate context with its own session, so that two users can be signed in at the same time.
  const other = await browser.newPage({ baseURL, viewport: { width: 390, height: 844 }, locale: 'ro-RO' });
  await other.addInitScript(toursSeen);
  await other.goto('/');
  await phoneOf(other).open('login');
  await fillSignIn(other, 'ion');
  // The sign-in has to be finished before the chat is opened.
  await phoneOf(other).leaves('login');
  await openChat(other, 'ana');
  await signIn('ana');
  await openChat(page, 'ion');

  await write(page, 'Salut!');
  await expect(bubbles(other).first()).toContainText('Salut!');
  await expect(bubbles(page).first().getByTestId('message-read')).toBeVisible();
  // Pressed key by key, as a user would type, so that the other side can be told about the typing.
  await field(other).pressSequentially('Bună');
  await expect(page.getByTestId('contact-is-typing')).toBeVisible();
  await picture('conversation');
  // Either message may reach the server first, so their order isn't fixed here. The end of the
  // test merely requires that both users see the same one.
  await Promise.all([other.getByTestId('chat-send').click(), write(page, 'Mai e valabil?')]);
  await expect(field(other)).toHaveValue('');

  await page.context().setOffline(true);
  for (const text of ['Da', 'Veniți azi?', 'Sunt acasă']) {
    await write(other, text);
    // Waiting for each message fixes the order of the three, which is compared below.
    await expect(bubbles(other).first().getByTestId('message-sent')).toBeVisible();
  }
  await write(page, 'Ajung la șase');
  await page.getByRole('button', { name: 'OK' }).click();
  // Offline the message fails, and after the notice its text is back in the field for another
  // press.
  await expect(field(page)).toHaveValue('Ajung la șase');
  await page.context().setOffline(false);
  // The missed messages have to arrive before the text is sent again. This makes 'Ajung la șase'
  // the newest for both users.
  await expect(bubbles(page).first()).toContainText('Sunt acasă');
  await page.getByTestId('chat-send').click();
  await expect(bubbles(other).first()).toContainText('Ajung la șase');

  await sandbox.quiet();
  // Seven messages were written here: 'Salut!', the two simultaneous ones, three during the
  // offline time and the last. The first four have a known order; the others are compared between
  // the users.
  const conversation = await read(page, 7);
  expect(conversation.slice(0, 4)).toEqual(['Ajung la șase', 'Sunt acasă', 'Veniți azi?', 'Da']);
  expect(await read(other, 7)).toEqual(conversation);
  await other.close();
});

test('a message with a lost answer is not sent twice, and the socket reconnects', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  await openChat(page, 'ion');
  // The server gets the message, but the app never gets the answer. It has to find the message in
  // the conversation instead of sending it again.
  await sandbox.fault({ path: '/chat/ajax/messages', lose: true });
  await write(page, 'O singură dată,\npe două rânduri');
  await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();
  await expect(field(page)).toHaveValue('');
  // The second bubble must be something else, otherwise the message is there twice.
  expect(await read(page, 2)).toEqual([
    expect.stringContaining('O singură dată,'),
    expect.not.stringContaining('O singură'),
  ]);

  // if the app can't check whether the message has arrived, it does so at the next press
  await sandbox.fault({ path: '/chat/ajax/messages', lose: true });
  // The question mark limits this fault to requests that read messages. The app then learns
  // neither from the answer nor from the conversation whether its text has arrived.
  await sandbox.fault({ path: '/chat/ajax/messages?', drop: true, times: 99 });
  await write(page, 'Ies din tunel');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(field(page)).toHaveValue('Ies din tunel');
  await sandbox.clearFaults();
  await page.getByTestId('chat-send').click();
  await expect(bubbles(page).first()).toContainText('Ies din tunel');
  await expect(field(page)).toHaveValue('');
  // The second press must find the message on the server. A repeated request with this text would
  // make two entries.
  const sent = (await sandbox.log()).filter(({ body }) => body?.text === 'Ies din tunel');
  expect(sent).toHaveLength(1);

  const ion = await chatPartner(sandbox.url, 'ion');
  const ana = await chatPartner(sandbox.url, 'ana');
  await sandbox.closeSockets('ana', 1000);
  await ion.write(ana.id, 'Am înțeles');
  await expect(bubbles(page).first()).toContainText('Am înțeles');
  // Exactly one connection: the new socket has replaced the closed one, and none was opened twice.
  expect((await sandbox.sockets()).open).toEqual([{ login: 'ana' }]);
});

test('a conversation that loads slowly asks for its newest page once', async ({ page, signIn, sandbox }) => {
  await signIn('ana');
  // While the first answer is held back, any other part of the app that wants the same page has
  // time to ask for it too.
  await sandbox.fault({ path: '/chat/ajax/messages?', delayMs: 400, times: 9 });
  await sandbox.clearLog();
  await openChat(page, 'ion');
  await expect(bubbles(page).first()).toBeVisible();
  await sandbox.quiet();
  const pages = (await sandbox.log()).filter(({ path }) => path.startsWith('/account/chat/ajax/messages?'));
  // Requests with after_msg_id ask for what follows a known message and may occur. Of the others
  // there must be a single one.
  expect(pages.filter(({ path }) => !path.includes('after_msg_id'))).toHaveLength(1);
});

test('a conversation is reloaded once after each sent message, with and without the socket', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  await openChat(page, 'ion');
  // Sends a text and returns how many times the messages were requested afterwards. The log is
  // cleared after a quiet moment, so requests of the previous step aren't counted.
  const reloadsAfter = async (text: string) => {
    await sandbox.quiet();
    await sandbox.clearLog();
    await write(page, text);
    await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();
    // the app waits three seconds for the socket before it reloads by itself
    await page.waitForTimeout(3500);
    // The request that sends a message has no question mark in its path, so it is not counted as a
    // reload.
    const countReloads = async () =>
      (await sandbox.log()).filter(({ path }) => path.startsWith('/account/chat/ajax/messages?')).length;
    // or longer on a busy machine
    await expect.poll(countReloads).toBeGreaterThan(0);
    // Counted anew: the poll guarantees one reload, and this tells whether there were more.
    return countReloads();
  };
  expect(await reloadsAfter('Cu socket')).toBe(1);

  // the app reconnects only ten seconds after such an end
  const ion = await chatPartner(sandbox.url, 'ion');
  const ana = await chatPartner(sandbox.url, 'ana');
  await sandbox.closeSockets('ana');
  // The message below has to be written without a socket, so that it can't be announced through
  // it.
  await expect.poll(async () => (await sandbox.sockets()).open).toEqual([]);
  await ion.write(ana.id, 'Între timp');
  expect(await reloadsAfter('Fără socket')).toBe(1);
  // The one reload after the sent message has also brought the message that was missed, in the
  // right order.
  expect(await read(page, 2)).toEqual(['Fără socket', 'Între timp']);

  // the socket may report a message before the answer to its request arrives
  await page.route(/ajax\/messages$/, async (route) => {
    // The server already has the message while its answer is held for a second, which lets the
    // socket come first.
    const response = await route.fetch();
    await page.waitForTimeout(1000);
    await route.fulfill({ response });
  });
  await phone.open('home');
  await openChat(page, 'ion');
  await sandbox.quiet();
  await write(page, 'Pe o linie lentă');
  await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();
  // The older text in second place shows that the new message, known from both the socket and the
  // answer, is displayed once.
  expect(await read(page, 2)).toEqual(['Pe o linie lentă', 'Fără socket']);
  await page.unrouteAll({ behavior: 'wait' });
});

test('the badge of an iPhone is updated while the conversation is still open', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  const { id } = (await sandbox.signIn('ana', PASSWORD)).user;
  const ion = await chatPartner(sandbox.url, 'ion');
  // Written before the app starts for this user, so that there is something unread to count.
  await ion.write(id, 'Mai este valabil?');
  await signIn('ana');
  await phone.start('os=ios');
  // Gives undefined while the page has no phone yet, and the poll below then tries again.
  const badge = () => page.evaluate('window.phone?.badge()') as Promise<number>;
  await expect.poll(badge).toBeGreaterThan(0);
  const before = await badge();
  await openChat(page, 'ion');
  await expect.poll(badge).toBeLessThan(before);
  // Checked last: the badge has gone down although the conversation was not left.
  await phone.arrivesAt('message-user');
});

test('conversations and new messages stay visible while the chat service fails', async ({
  page,
  signIn,
  sandbox,
}) => {
  // The answer has a successful status but no list in it, so the app must look at the content, not
  // just at the status.
  await sandbox.fault({ path: '/chat/ajax/contacts', status: 200, body: 'null', times: 100 });
  await signIn('ana');
  await openList(page);
  const repeat = page.getByRole('button', { name: 'Încearcă din nou' });
  await expect(repeat).toBeVisible();
  await sandbox.clearFaults();
  // the app may retry by itself before the press
  await repeat.click({ timeout: 2000 }).catch(() => {});

  await expect(page.getByTestId('chat-connecting')).toBeHidden();
  // many times, since the socket also triggers requests
  await sandbox.fault({ path: '/chat/ajax/contacts', status: 500, times: 100 });
  // Pulls the list down with the pointer, in several small moves. The refresh that follows fails
  // and is reported in a dialog, while the conversations stay.
  await page.mouse.move(200, 250);
  await page.mouse.down();
  await page.mouse.move(200, 500, { steps: 5 });
  await page.mouse.up();
  await page.getByRole('alertdialog').getByRole('button').click();
  await sandbox.clearFaults();
  await expect(page.getByTestId('chat-ion')).toBeVisible();

  await sandbox.fault({ path: '/chat/ajax/messages/search', status: 500, times: 100 });
  await page.getByTestId('chat-search').fill('accident');
  await expect(repeat).toBeVisible();
  // Emptying the search brings back the list, although the search itself has failed.
  await page.getByTestId('chat-search').fill('');
  await expect(page.getByTestId('chat-ion')).toBeVisible();

  // The old messages take three seconds, so both texts below are written and sent while the
  // conversation is still loading.
  await sandbox.fault({ path: '/chat/ajax/messages?', delayMs: 3000 });
  await page.getByTestId('chat-ion').click();
  for (const text of ['Salut!', 'Mai e valabil?']) {
    await write(page, text);
    await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();
  }
  // Nine are asked for and two are found, which proves that the old messages haven't loaded yet.
  expect(await read(page, 9)).toEqual(['Mai e valabil?', 'Salut!']);
  await expect(bubbles(page).nth(3)).toBeVisible();
  // A fourth bubble means that the page has arrived. Its copies of the two sent messages must have
  // been merged with those on the screen: the third bubble is an older text.
  expect(await read(page, 3)).toEqual(['Mai e valabil?', 'Salut!', expect.not.stringContaining('Salut!')]);
});

test('a failed message is not taken for an earlier one with the same text', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  await openChat(page, 'ion');
  await write(page, 'Da');
  await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();

  // After a reload the app no longer holds the messages it has shown, so it doesn't know the first
  // 'Da' until the slow answer comes.
  await page.reload();
  await openList(page);
  await sandbox.fault({ path: '/chat/ajax/messages?', delayMs: 2000 });
  await page.getByTestId('chat-ion').click();
  await sandbox.fault({ path: '/chat/ajax/messages', drop: true });
  await write(page, 'Da');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(bubbles(page).first()).toContainText('Da');
  // The bubble above is the earlier message. The dropped one never reached the server, and its
  // text has to be in the field even though the same words are in the conversation.
  await expect(field(page)).toHaveValue('Da');
});

test('an unsent text is kept while a profile or a push is open, and after a restart', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  await openChat(page, 'ion');
  await field(page).fill('Neterminat');
  await page.getByText('ion', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Trimite mesaj' }).click();
  await expect(field(page)).toHaveValue('Neterminat');
  // The profile leads back to the open conversation. A second one on top of it would give two
  // fields.
  await expect(field(page)).toHaveCount(1);

  const ion = await chatPartner(sandbox.url, 'ion');
  await phone.push({ category: 'chat', user_id: ion.id });
  // The push belongs to the conversation that is already open, so no other screen may be put on
  // the stack.
  await expect(page.getByTestId('header.back_button')).toHaveCount(1);
  await phone.arrivesAt('message-user');
  await expect(field(page)).toHaveValue('Neterminat');

  await phone.start();
  await openChat(page, 'ion');
  await expect(field(page)).toHaveValue('Neterminat');
});

test('a pending message is kept when its screen closes and when the app restarts', async ({
  page,
  phone,
  signIn,
  sandbox,
}) => {
  const photo = page.getByRole('button', { name: 'Scoate toate fotografiile' });
  // Counts sending requests that are finished. One that hangs is not done and stays out of the
  // count.
  const sent = async () =>
    (await sandbox.log()).filter(
      ({ method, path, isDone }) => method === 'POST' && isDone && path.endsWith('/messages'),
    ).length;
  await signIn('ana');
  await openChat(page, 'ion');
  await page.getByRole('button', { name: 'Adaugă fotografii' }).click();
  await pickPhoto(page);
  await expect(photo).toBeVisible();
  // The request stays without an answer, so the message is neither sent nor failed when the screen
  // closes and the app restarts.
  await sandbox.fault({ path: '/chat/ajax/messages', method: 'POST', hang: true });
  await write(page, 'Vin la șase');
  await page.getByTestId('header.back_button').click();
  await openChat(page, 'ion');
  await expect(bubbles(page).first()).toContainText('Vin la șase');
  await expect(field(page)).toHaveValue('');

  // the phone ends an app in the background
  await phone.start();
  await sandbox.clearFaults();
  await openChat(page, 'ion');
  // The server has no such message, so the restarted app offers the text and the photo for sending
  // again.
  await expect(field(page)).toHaveValue('Vin la șase');
  await expect(photo).toBeVisible();
  await page.getByTestId('chat-send').click();
  await expect(bubbles(page).first().getByTestId('message-sent')).toBeVisible();
  await expect(photo).toBeHidden();
  // The photo and the text go in separate requests, and the one that hung before the restart is
  // not counted.
  expect(await sent()).toBe(2);

  // the message has arrived, but the app ends before the answer
  await page.route(/ajax\/messages$/, (route) => route.fetch().then(() => {}));
  // The route lets the server store this message, but leaves the app waiting for the answer.
  await write(page, 'Sunt jos');
  await expect.poll(sent).toBe(3);
  await phone.start();
  // not before: it would send the held request once more, and the app might still get the answer
  await page.unrouteAll();
  await openChat(page, 'ion');
  await expect(bubbles(page).first()).toContainText('Sunt jos');
  // This time the message is on the server, and offering its text again would invite the user to
  // send it twice.
  await expect(field(page)).toHaveValue('');
  await page.unrouteAll({ behavior: 'ignoreErrors' });
});

test('a failed message is reported to its sender on any screen, and never to the next user', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  // Writes to the open conversation and leaves it at once. The delay has to be long enough for the
  // answer to come when another screen is shown.
  const writeAndLeave = async (answer: { delayMs: number; status?: number; lose?: boolean }) => {
    await sandbox.fault({ path: '/chat/ajax/messages', method: 'POST', ...answer });
    await write(page, 'Mai e valabil?');
    await page.getByTestId('header.back_button').click();
  };
  await openChat(page, 'ion');
  await writeAndLeave({ delayMs: 2000, status: 500 });
  await openChat(page, 'motors');
  // The dialog carries the name of the conversation that the message belongs to, not of the one on
  // the screen.
  await expect(page.getByRole('alertdialog', { name: 'ion' })).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.getByTestId('header.back_button').click();
  await openChat(page, 'ion');
  await expect(field(page)).toHaveValue('Mai e valabil?');

  // the message has arrived, but its answer is lost
  await writeAndLeave({ delayMs: 1000, lose: true });
  // The first wait covers the delay of the answer, the second the requests by which the app checks
  // what has arrived.
  await page.waitForTimeout(1000);
  await sandbox.quiet();
  await expect(page.getByTestId('chat-ion')).toContainText('Mai e valabil?');
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
  // Later the log is searched for unanswered requests, and older entries must not take part in
  // that.
  await sandbox.clearLog();

  // the text is sent after the photo, when another user has already signed in
  await openChat(page, 'ion');
  await page.getByRole('button', { name: 'Adaugă fotografii' }).click();
  await pickPhoto(page);
  await expect(page.getByRole('button', { name: 'Scoate toate fotografiile' })).toBeVisible();
  // Six seconds keep the photo's request open until the other user has signed in.
  await writeAndLeave({ delayMs: 6000 });
  await signIn('motors');
  await openChat(page, 'ion');
  // A null status marks a request that has no answer yet. The check of the conversation makes
  // sense once the held one has ended.
  await expect.poll(async () => (await sandbox.log()).some(({ status }) => status === null)).toBe(false);
  await sandbox.quiet();
  // The newest message is still the old one, so the text of the first user was not sent in the
  // name of the second.
  expect(await read(page, 1)).toEqual(['Спасибо, зайду в субботу.']);
  await page.getByTestId('header.back_button').click();
  await signIn('ana');
  await openChat(page, 'ion');
  // The unsent text has waited for its own user and appears after the next sign-in.
  await expect(field(page)).toHaveValue('Mai e valabil?');

  await page.getByRole('button', { name: 'Adaugă fotografii' }).click();
  await pickPhoto(page);
  await expect(page.getByRole('button', { name: 'Scoate toate fotografiile' })).toBeVisible();
  await writeAndLeave({ delayMs: 1000, status: 500 });
  await page.getByRole('alertdialog', { name: 'ion' }).getByRole('button').click();
  await openChat(page, 'ion');
  await expect(page.getByRole('button', { name: 'Scoate toate fotografiile' }), 'the photo').toBeVisible();
});

test('new messages do not move the old ones that the user is reading', async ({ page, signIn, sandbox }) => {
  await signIn('ana');
  await openChat(page, 'irina_b');
  await page.mouse.move(200, 400);
  const oldest = page.getByTestId('conversation').getByText('Bună! Mă interesează anunțul');
  await expect(async () => {
    await page.mouse.wheel(0, -800);
    await expect(oldest).toBeInViewport({ timeout: 100 });
  }).toPass();

  // Older pages may still be loading after the scroll and would shift the message whose place is
  // measured.
  await sandbox.quiet();
  const place = await oldest.boundingBox();
  const irina = await chatPartner(sandbox.url, 'irina_b');
  const ana = await chatPartner(sandbox.url, 'ana');
  const reports = async () => (await sandbox.log()).filter(({ path }) => path.endsWith('/read')).length;
  const before = await reports();
  for (const text of ['Bună din nou!', 'Mai aveți filtre?']) await irina.write(ana.id, text);
  await sandbox.quiet();
  // The whole box is compared, so even a shift by one pixel fails.
  expect(await oldest.boundingBox()).toEqual(place);
  expect(await reports(), 'messages reported as read before the user saw them').toBe(before);

  const readOn = () =>
    expect(async () => {
      await page.mouse.wheel(0, 800);
      await expect(page.getByText('Mai aveți filtre?').last()).toBeInViewport({ timeout: 100 });
    }).toPass();
  await readOn();
  // Two messages came in, but reading to the end sends a single report for both.
  await expect.poll(reports).toBe(before + 1);
  await page.getByTestId('header.back_button').click();

  // newer messages load below a found one without moving it
  await page.getByTestId('chat-search').fill('documentele');
  await page.getByTestId('chat-found-messages').getByTestId('chat-irina_b').click();
  const found = page.getByTestId('conversation').getByText('Mai aveți documentele?');
  const lastAround = page.getByTestId('conversation').getByText('Sâmbătă de la 10 sunt acasă.');
  // Opening a found message shows the part of the conversation around it, with the whole bubble in
  // view.
  await expect(found).toBeInViewport({ ratio: 1 });
  await sandbox.quiet();
  await page.getByText('irina_b', { exact: true }).last().click();
  // Arrives while a profile covers the conversation. After the return the found message must still
  // be in view.
  await irina.write(ana.id, 'Și ulei?');
  await page.getByRole('button', { name: 'Trimite mesaj' }).click();
  await sandbox.quiet();
  await expect(found).toBeInViewport();
  await page.mouse.wheel(0, 2000);
  // One bubble with this text means that the newer page was joined to the earlier part without a
  // duplicate.
  await expect(bubbles(page).filter({ hasText: 'Atunci la 10:30.' })).toHaveCount(1);
  await expect(lastAround).toBeInViewport();
  await readOn();
});

test('a price offer is countered and accepted, and a suspicious link opens only after a warning', async ({
  page,
  phone,
  signIn,
  sandbox,
  picture,
}) => {
  await signIn('motors');
  await openChat(page, 'ana');
  await page.getByRole('button', { name: 'Propune alt preț' }).click();
  await page.getByPlaceholder('Propuneți prețul').fill('5500');
  await page.getByRole('button', { name: 'Trimiteți propunerea' }).click();
  await expect(bubbles(page).first()).toContainText('Ați propus să vindeți');
  await page.getByTestId('header.back_button').click();

  await signIn('ana');
  await openChat(page, 'motors');
  await picture('price-offer');
  // the result is also visible if the user has scrolled up a little
  await page.mouse.move(200, 400);
  await page.mouse.wheel(0, -60);
  // The acceptance reaches the server, but its answer is lost, so the app has to get the result in
  // another way.
  await sandbox.fault({ path: '/accept_bid', lose: true });
  await page.getByRole('button', { name: 'Acceptă' }).click();
  await expect(bubbles(page).first()).toContainText('Ați acceptat să cumpărați');
  await page.getByTestId('header.back_button').click();

  await page.getByTestId('chat-maxim_s').click();
  await page.getByRole('link', { name: 'plata-sigura' }).click();
  await picture('distrusted-link');
  await page.getByTestId('go-to-link').click();
  await page.getByRole('button', { name: 'Nu risc' }).click();
  await page.getByRole('link', { name: 'plata-sigura' }).click();
  await page.getByRole('button', { name: 'Deschide oricum linkul' }).click();
  // The list is exact: opening the advice page and agreeing to the risk each open an address,
  // while declining opens none.
  expect(await phone.openedUrls()).toEqual([
    expect.stringMatching(/\/ro\/siguranta$/),
    'http://plata-sigura.exemplu/card?id=88',
  ]);
});

test('back returns from linked articles to the conversation', async ({ page, phone, signIn }) => {
  await signIn('ana');
  await openChat(page, 'ion');
  await write(page, 'https://tavlo.example/ro/blog/18');
  await page.getByRole('link', { name: '/blog/18' }).click();
  await phone.arrivesAt('blog-element');
  await page.getByText('cum recunoști un mesaj fals').click();
  await expect(page.getByText('Cum recunoști un mesaj fals', { exact: true })).toBeVisible();
  // The second article uses the same kind of screen as the first. The first step back therefore
  // ends at an article again, and the second at the conversation.
  for (const screen of ['blog-element', 'message-user']) {
    await page.goBack();
    await phone.arrivesAt(screen);
  }
});

test('the list of conversations loads its pages, finds messages, deletes a conversation and follows a push', async ({
  page,
  phone,
  signIn,
  sandbox,
  picture,
}) => {
  await signIn('motors');
  await openList(page);
  const contacts = page.getByTestId('chat-contacts');
  // The place of the bar is measured while the app is still connecting; without the bar there is
  // no box and the test fails here.
  const { y: top } = (await page.getByTestId('chat-connecting').boundingBox())!;
  await expect(page.getByTestId('chat-connecting')).toBeHidden();
  // Once the bar has gone, the list has to start where the bar did.
  expect((await contacts.boundingBox())!.y, 'the bar leaves no gap').toBe(top);
  await picture('conversations');
  await page.mouse.move(200, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    await expect(page.getByTestId('chat-tudor.p')).toBeInViewport({ timeout: 100 });
  }).toPass();

  await page.getByTestId('chat-search').fill('accident');
  await page.getByTestId('chat-found-messages').getByTestId('chat-ana').click();
  await expect(bubbles(page).filter({ hasText: 'A fost în accident?' })).toBeInViewport();
  await page.getByTestId('header.back_button').click();
  await page.getByTestId('chat-search').fill('');

  // by keyboard, without a swipe
  await page.getByRole('button', { name: 'Șterge' }).first().press('Enter');
  // The buttons of the rows have the same name, so the one that confirms is taken as the last.
  await page.getByRole('button', { name: 'Șterge' }).last().click();
  await expect(page.getByText('Conversația a fost ștearsă')).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(page.getByTestId('chat-ana')).toHaveCount(0);

  const ana = await chatPartner(sandbox.url, 'ana');
  const motors = await chatPartner(sandbox.url, 'motors');
  // a new message also repeats the message search, whose failure must not hide the list
  await sandbox.fault({ path: '/chat/ajax/messages/search', status: 500 });
  // The conversation was deleted above, and a new message has to bring it back to the list.
  await ana.write(motors.id, 'Vin mâine');
  await expect(page.getByTestId('chat-ana')).toContainText('Vin mâine');
  await sandbox.quiet();
  await expect(page.getByTestId('chat-ana')).toBeVisible();
  await phone.open('home');
  // The second round shows that a push also opens a conversation that was opened and closed
  // before. Going back leads to the list, although the app was at home for the first push.
  for (const visit of ['first', 'second']) {
    await phone.push({ category: 'chat', user_id: ana.id });
    await expect(bubbles(page).first(), visit).toContainText('Vin mâine');
    await page.getByTestId('header.back_button').click();
    await phone.arrivesAt('messages-list');
  }
  // a conversation on a later page
  await phone.push({ category: 'chat', user_id: (await chatPartner(sandbox.url, 'tudor.p')).id });
  await phone.arrivesAt('message-user');
});

test('an outdated list of conversations hides no new message and brings back no deleted conversation', async ({
  page,
  signIn,
  sandbox,
}) => {
  await signIn('ana');
  await openList(page);
  await expect(page.getByTestId('chat-connecting')).toBeHidden();
  const ion = await chatPartner(sandbox.url, 'ion');
  const ana = await chatPartner(sandbox.url, 'ana');

  /** Each new connection requests the list. Delays the first answer, which is outdated when it arrives. */
  const reconnect = async () => {
    // Becomes true when the server's answer has been taken but not yet passed on. What happens
    // after that is missing from the answer.
    let isLate = false;
    await page.route(
      /ajax\/contacts\?/,
      async (route) => {
        const response = await route.fetch();
        isLate = true;
        await page.waitForTimeout(3000);
        // fails if the app has cancelled the request
        await route.fulfill({ response }).catch(() => {});
      },
      { times: 1 },
    );
    // The route has to be in place before the sockets close, or the request of the new connection
    // could slip past it.
    await sandbox.closeSockets('ana', 1000);
    await expect.poll(() => isLate).toBe(true);
  };

  await reconnect();
  await ion.write(ana.id, 'Chiar acum');
  await expect(page.getByTestId('chat-ion')).toContainText('Chiar acum');
  // Gives the held answer time to arrive, so that the repeated check below is made after the
  // outdated list was received.
  await page.waitForTimeout(3000);
  await expect(page.getByTestId('chat-ion')).toContainText('Chiar acum');

  await reconnect();
  await page.getByRole('button', { name: 'Șterge: motors' }).press('Enter');
  // The exact name tells the confirming button from those of the rows, which also contain a login.
  await page.getByRole('button', { name: 'Șterge', exact: true }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await page.waitForTimeout(3000);
  // A visible neighbour shows that the list is drawn, so the missing row below isn't just an empty
  // screen.
  await expect(page.getByTestId('chat-ion')).toBeVisible();
  await expect(page.getByTestId('chat-motors')).toHaveCount(0);
});
