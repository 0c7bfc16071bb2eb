/*
 * Drives the app through lost connections, an expired sign-in and failing requests, and checks
 * what the user sees and what the app sends. Faults are set through the sandbox, while a missing
 * network is simulated in the browser. Requests are counted in the sandbox's log, which has to be
 * cleared while the app is idle, or late requests of the previous step would count too.
 */
import { expect, test } from './fixtures.ts';
import { pullToRefresh } from './phone.ts';

// sends all error reports, not only a share of them
test.use({ appSettings: { ERROR_REPORTS_SHARE: '1', REQUEST_LIMIT: '12000' } });

type Report = { tags: Record<string, string>; attachments: { filename: string; data: string }[] };

test('the user stays signed in without network, and is told once that the sign-in has expired', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await page.context().setOffline(true);
  await phone.open('all-categories');
  // `last`, since the home screen below may show the same text
  await expect(page.getByText('Nu există conexiune').last()).toBeVisible();
  await picture('offline');
  await page.context().setOffline(false);
  await expect(page.getByText('Transport').last()).toBeVisible();
  await phone.open('general-settings');
  await phone.arrivesAt('general-settings');

  // several requests notice the expired sign-in at the same time
  await sandbox.revoke('ana');
  await page.reload();
  await phone.arrivesAt('session-expired');
  await expect(page.getByText('Atenție')).toBeInViewport();
  // A second notice would lie below the first one, and going back would show it instead of the
  // home screen.
  await page.goBack();
  await phone.arrivesAt('home');
});

test('the home screen recovers from a network that does not answer', async ({
  page,
  sandbox,
  phone,
  picture,
}) => {
  // Ten minutes is far longer than the 30 seconds allowed below, and the high number of times also
  // covers repeated requests.
  const silence = { path: '/gateway', delayMs: 600_000, times: 1000 };
  const hasArrived = async () => {
    for (const id of ['home-recommended-ads-0', 'home-categories-1', 'home-infinit-ads-9'])
      await expect(page.getByTestId(id)).toBeAttached();
  };
  await sandbox.fault(silence);
  await phone.start();
  await expect(page.getByTestId('slow-network-note')).toBeVisible();
  await picture('slow network');
  await sandbox.clearFaults();
  await pullToRefresh(page);
  await hasArrived();
  await expect(page.getByTestId('slow-network-note')).toHaveCount(0);

  await sandbox.fault(silence);
  await page.reload();
  await expect(page.getByText('Nu există conexiune')).toBeVisible({ timeout: 30_000 });
  await sandbox.clearFaults();
  // Nothing is pressed here: the return of the connection alone has to load the data. The wait in
  // between makes sure that the page has noticed the loss before it ends.
  await page.context().setOffline(true);
  await page.waitForFunction('!navigator.onLine');
  await page.context().setOffline(false);
  await hasArrived();
});

test('a sign-in requests everything once, and shows no data of the previous user', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  const recommended = page.getByTestId('home-recommended-ads-0');
  // Waits first, so that a late duplicate is counted, and clears the log last, so that the next
  // call counts from zero. Requests without an operation are matched by a part of their path.
  const expectOnce = async (...names: string[]) => {
    await sandbox.quiet();
    const sent = (await sandbox.log()).map(({ operation, path }) => operation ?? path);
    for (const name of names)
      expect(
        sent.filter((one) => one.includes(name)),
        name,
      ).toHaveLength(1);
    await sandbox.clearLog();
  };
  await phone.start();
  await expect(recommended).toBeVisible();
  await sandbox.quiet();
  await sandbox.clearLog();
  await signIn('ana');
  await expect(recommended).toBeVisible();
  // the recommendations differ for a signed-in user, so they are requested again
  await expectOnce('GetHomepageAds');

  // With this request failing, adverts on the screen could only be those left from ana.
  await sandbox.fault({ operation: 'GetHomepageAds', status: 500 });
  await signIn('ion');
  await expect(page.getByText('Ceva nu a mers bine')).toBeVisible();
  await expect(recommended).toHaveCount(0);

  await expectOnce('GetHomepageAds', 'GetOwnFavorites', 'chat/ajax/unread_counter', 'notifications/');
});

test('an error report contains the request without the sign-in', async ({ page, sandbox, signIn }) => {
  await signIn('ana');
  await sandbox.clearLog();
  await sandbox.fault({ operation: 'GetOwnFavorites', errors: [{ message: 'Out of order' }] });
  await sandbox.fault({ path: '/account/chat/ajax/unread_counter', status: 500 });
  await page.reload();

  for (const operation of ['GetOwnFavorites', 'GetUnreadMessagesCount']) {
    // Gives undefined until the report has arrived, and the poll then asks again.
    const repeated = async () => {
      const reports: Report[] = await (await fetch(`${sandbox.url}/errors/reports`)).json();
      const report = reports.find(({ tags }) => tags.operationName === operation);
      return report?.attachments.find(({ filename }) => filename === 'curl.txt')?.data;
    };
    await expect.poll(repeated).toContain(`"operationName":"${operation}"`);
  }

  const log = await sandbox.log();
  const token = log.find(({ headers }) => headers.token)!.headers.token!;
  // Searches the whole log entry as text, so the token is found in the headers, the path or the
  // body.
  const leaks = log.filter((entry) => entry.service === 'errors' && JSON.stringify(entry).includes(token));
  expect(leaks, 'reports with the sign-in').toEqual([]);
});
