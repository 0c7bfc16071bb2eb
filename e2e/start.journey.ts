import { journey } from './journey.ts';

export default [
  journey('the newest adverts appear, and come back after a failure', async ({ page, sandbox, open, picture }) => {
    await sandbox.fault({ operation: 'GetInfinityScrollAds', status: 500, times: 1 });
    await open();
    await page.getByRole('button').first().click();
    await page.getByTestId('newest-advert').first().waitFor();
    await picture('start');
  }),
];
