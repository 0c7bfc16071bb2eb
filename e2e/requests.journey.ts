import type { Page } from 'playwright-core';
import { journey } from './journey.ts';
import { onPhone, pullToRefresh, signIn, waitForRoute } from './phone.ts';

const changeSettings = (page: Page, changes: Record<string, string>) =>
  page.addInitScript(`
    let given;
    Object.defineProperty(window, 'tavloSettings', {
      get: () => ({ ...given, ...${JSON.stringify(changes)} }),
      set: (settings) => { given = settings; },
    });
  `);

type Report = { tags: Record<string, string>; attachments: { filename: string; data: string }[] };

export default [
  journey(
    'no network leaves the person signed in; an ended sign-in is told once',
    async ({ page, sandbox, open, picture }) => {
      await open();
      await signIn(page, 'ana');
      await page.context().setOffline(true);
      await onPhone(page, 'open', 'all-categories');
      // the home screen beneath may say the same
      await page.getByText('Nu există conexiune').last().waitFor();
      await picture('offline');
      await page.context().setOffline(false);
      await page.getByText('Încearcă din nou').last().click();
      await page.getByText('Transport').last().waitFor();
      await onPhone(page, 'open', 'wallet');
      await waitForRoute(page, 'wallet');

      // the favourites and both counters fail together
      await sandbox.revoke('ana');
      await page.reload();
      await waitForRoute(page, 'session-expired');
      await page.goBack();
      await waitForRoute(page, 'home');
    },
  ),

  journey('a network that neither works nor fails', async ({ page, sandbox, open, picture }) => {
    const isSilent = { path: '/gateway', delayMs: 600_000, times: 1000 };
    const hasArrived = () =>
      Promise.all(
        ['home-recommended-ads-0', 'home-categories-1', 'home-infinit-ads-9'].map((id) =>
          page.getByTestId(id).waitFor({ state: 'attached' }),
        ),
      );
    await changeSettings(page, { REQUEST_LIMIT: '12000' });
    await sandbox.fault(isSilent);
    await open();
    await page.getByTestId('slow-network-note').waitFor();
    await picture('slow network');
    await sandbox.clearFaults();
    await pullToRefresh(page);
    await hasArrived();
    await page.getByTestId('slow-network-note').waitFor({ state: 'detached' });

    await sandbox.fault(isSilent);
    await page.reload();
    await page.getByText('Nu există conexiune').waitFor();
    await sandbox.clearFaults();
    await page.context().setOffline(true);
    await page.waitForTimeout(100);
    await page.context().setOffline(false);
    await hasArrived();
  }),

  journey(
    'a sign-in asks for everything once, and shows nothing of the person before',
    async ({ page, sandbox, open }) => {
      await open();
      await signIn(page, 'ana');
      await page.getByTestId('home-recommended-ads-0').waitFor();
      await page.waitForTimeout(1000);
      await sandbox.clearLog();
      await sandbox.fault({ operation: 'GetHomepageAds', status: 500 });
      await signIn(page, 'ion');
      await page.getByText('Ceva nu a mers bine').waitFor();
      if (await page.getByTestId('home-recommended-ads-0').count())
        throw new Error("Somebody else's recommendations are still there");

      await page.waitForTimeout(1000);
      const sent = (await sandbox.log()).map(({ operation, path }) => operation ?? path);
      for (const name of [
        'GetHomepageAds',
        'GetOwnFavorites',
        'chat/ajax/unread_counter',
        'notifications/',
      ]) {
        const times = sent.filter((one) => one.includes(name)).length;
        if (times !== 1) throw new Error(`${name} was asked for ${times} times`);
      }
    },
  ),

  journey('an error report repeats the request, without the sign-in', async ({ page, sandbox, open }) => {
    // usually only a part of them is sent
    await changeSettings(page, { ERROR_REPORTS_SHARE: '1' });
    await open();
    await signIn(page, 'ana');
    await sandbox.clearLog();
    await sandbox.fault({ operation: 'GetOwnFavorites', errors: [{ message: 'Out of order' }] });
    await sandbox.fault({ path: '/account/chat/ajax/unread_counter', status: 500 });
    await page.reload();

    for (const operation of ['GetOwnFavorites', 'GetUnreadMessagesCount']) {
      let report: Report | undefined;
      for (let tries = 0; tries < 50 && !report; tries++) {
        await page.waitForTimeout(200);
        const reports: Report[] = await (await fetch(`${sandbox.url}/errors/reports`)).json();
        report = reports.find(({ tags }) => tags.operationName === operation);
      }
      const curl = report?.attachments.find(({ filename }) => filename === 'curl.txt')?.data;
      if (!curl?.includes(`"operationName":"${operation}"`))
        throw new Error(`No report repeats ${operation}: ${curl}`);
    }

    const log = await sandbox.log();
    const token = log.find(({ headers }) => headers.token)!.headers.token!;
    const leaks = log.filter((entry) => entry.service === 'errors' && JSON.stringify(entry).includes(token));
    if (leaks.length) throw new Error('The sign-in went to the error reports');
  }),
];
