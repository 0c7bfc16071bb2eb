import type { Page } from 'playwright-core';
import { journey } from './journey.ts';
import { onPhone, signIn, waitForRoute } from './phone.ts';

/** Usually only a part of the reports is sent. */
const sendAllReports = (page: Page) =>
  page.addInitScript(`
    let given;
    Object.defineProperty(window, 'tavloSettings', {
      get: () => ({ ...given, ERROR_REPORTS_SHARE: '1' }),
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

  journey('an error report repeats the request, without the sign-in', async ({ page, sandbox, open }) => {
    await sendAllReports(page);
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
