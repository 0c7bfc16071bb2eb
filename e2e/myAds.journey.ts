/*
 * Follows the user's own adverts through their lists: hiding and showing, unfinished edits and
 * drafts, actions on several adverts, and an advert that has vanished elsewhere. Rows are found by
 * title, and hiding takes a menu entry followed by a confirmation. Failures are prepared in the
 * sandbox once the list is on the screen, so that the app acts on what it already shows.
 */
import type { Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { cardOf, chooseForSeveral, chooseSeveral } from './ownAdvert.ts';

/**
 * Without `exact`, a name would also match tabs that merely contain it, in any case of letters.
 */
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const confirm = (page: Page) => page.getByTestId('modal-activate-button').click();

/** The settings button beside the card with this title. */
const settingsOf = (page: Page, title: string) =>
  cardOf(page, title).locator('xpath=..').getByTestId('item_settings_button');

test('an advert moves to another tab as soon as it is hidden or shown', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('ana');
  await phone.quickAction('MY_ADS');
  await phone.arrivesAt('my-ads-all');
  await tab(page, 'Ascunse').click();
  await expect(cardOf(page, 'Renault Kangoo')).toBeVisible();
  await tab(page, 'Active').click();
  await settingsOf(page, 'Vitamine pentru copii').click();
  await page.getByTestId('multiaction-hide-ad').click();
  await confirm(page);
  await expect(cardOf(page, 'Vitamine pentru copii')).toBeVisible();
  await tab(page, 'Ascunse').click();
  await expect(cardOf(page, 'Vitamine pentru copii')).toBeVisible();
  await picture('hidden adverts');
  await tab(page, 'Active').click();
  // Another active advert has to appear first. Otherwise the count of zero below could pass on a
  // list that is not drawn yet.
  await expect(cardOf(page, 'HP Pavilion')).toBeVisible();
  await expect(cardOf(page, 'Vitamine pentru copii')).toHaveCount(0);
  await tab(page, 'Ascunse').click();

  await cardOf(page, 'Vitamine pentru copii').click();
  await phone.arrivesAt('subcategory-ad');
  // The name can match more than one button, and a click on several matches fails, so only the
  // visible one is kept.
  await page.getByRole('button', { name: 'Setări' }).filter({ visible: true }).click();
  await page.getByTestId('multiaction-show-ad').click();
  // Lets the request that shows the advert finish before the list is opened again.
  await sandbox.quiet();
  await page.goBack();
  await tab(page, 'Active').click();
  await expect(cardOf(page, 'Vitamine pentru copii')).toBeVisible();
});

test('an unfinished edit and a draft are continued, and the list shows the edited advert', async ({
  page,
  phone,
  signIn,
}) => {
  const form = formOf(page);
  const title = page.getByRole('textbox', { name: 'Titlu în română', exact: true });
  await signIn('ana');
  // Called twice: first to start the edit, then to return to it after the notification has led
  // away from the unsent form.
  const edit = async () => {
    await phone.open('my-ads');
    await settingsOf(page, 'HP Pavilion 15 pentru studii').click();
    await page.getByTestId('multiaction-edit').click();
  };
  await edit();
  await form.fill('Preț', '6100');
  await phone.push({ category: 'notification', ad_id: '90100012' });
  await phone.arrivesAt('subcategory-ad');
  await edit();
  // The dot allows for one separator of any kind, so both 6100 and 6 100 match.
  await expect(page.getByRole('textbox', { name: 'Preț', exact: true })).toHaveValue(/6.?100/);
  await form.send();
  await phone.leaves('ad-form-all-steps');
  await phone.open('my-ads');
  await expect(cardOf(page, 'HP Pavilion 15 pentru studii')).toContainText('6 100 MDL');

  await page.getByText('Continuă completarea').first().click();
  await phone.arrivesAt('ad-form-all-steps');
  await expect(title).toHaveValue('Ford Focus');
});

test('several adverts are shown or hidden together, and those that failed are named', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  await signIn('gadget-md');
  await phone.open('my-ads-hide');
  // The first page must have arrived before the log is cleared, so that the log holds only the
  // pages loaded by scrolling.
  await expect(page.getByTestId('item_settings_button').first()).toBeVisible();
  await sandbox.clearLog();
  // The wheel acts on whatever is under the pointer, so the pointer is put over the list first.
  await page.mouse.move(200, 500);
  // Each attempt scrolls further and compares all the requests so far. With 56 adverts, the pages
  // start at 20 and 40, and the last request, at 56, is past the end. A page that is asked for
  // twice would keep the lists from ever matching.
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    const skips = (await sandbox.log('CabinetAds')).map(({ variables }) => variables.input.pagination.skip);
    expect(skips).toEqual([20, 40, 56]);
  }).toPass({ intervals: [200] });

  await chooseSeveral(page, 3);
  await expect(page.getByText('3/56')).toBeVisible();
  await picture('several adverts chosen');
  await chooseForSeveral(page, 'show-ad');
  await sandbox.quiet();
  const [shown] = await sandbox.log('ShowAds');
  // One request carries all three adverts.
  expect(shown?.variables.input.ids).toHaveLength(3);

  await tab(page, 'Active').click();
  await chooseSeveral(page, 2);
  await sandbox.fault({ operation: 'HideAds', status: 500 });
  await chooseForSeveral(page, 'hide-ad');
  await confirm(page);
  const alert = page.getByRole('alertdialog', { name: 'Nu s-a putut ascunde' });
  // Two quoted titles with a comma between them: both adverts that failed must be named.
  await expect(alert.getByText(/„.+”, „.+”/)).toBeVisible();
  await picture('adverts not hidden');
  await alert.getByRole('button').click();
  await tab(page, 'Ascunse').click();
  await page.getByTestId('settings_button').click();
  // Of the 56 hidden adverts, 3 were shown, which leaves 53. The two that could not be hidden must
  // not be added.
  await expect(page.getByText('0/53')).toBeVisible();
});

test('an advert that another phone has deleted leaves the list when it cannot be hidden', async ({
  page,
  sandbox,
  phone,
  signIn,
}) => {
  await signIn('ana');
  // The wait begins before the list is opened, or its answer could slip by. Requests without a
  // body count as no match.
  const answer = page.waitForResponse(
    (response) => response.request().postData()?.includes('"operationName":"CabinetAds"') ?? false,
  );
  await phone.open('my-ads-active');
  const [{ id, title }] = (await (await answer).json()).data.cabinetAds.ads;
  // The advert is removed behind the app's back: its card is still in the loaded list, and only
  // the attempt to hide it reveals the change.
  await sandbox.state({ adverts: { [id]: { state: 'AD_STATE_REMOVED' } } });
  await settingsOf(page, title).click();
  await page.getByTestId('multiaction-hide-ad').click();
  await confirm(page);
  await page.getByRole('alertdialog', { name: 'Nu s-a putut ascunde' }).getByRole('button').click();
  await expect(cardOf(page, title)).toHaveCount(0);
});
