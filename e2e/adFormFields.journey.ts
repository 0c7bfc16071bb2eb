/*
 * Exercises the parts of the advert form that depend on files, gestures and slow answers: photos,
 * a video link, an address, and restarts while the photo library is open. Photos are handed over
 * through the browser's file chooser, whose event has to be awaited from before the press that
 * opens it. Restarting the app with the chooser still unanswered stands for the system ending it
 * in the background. The first test reads the saved advert from the sandbox's log, and the others
 * check what the reopened screens show.
 */
import type { Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, test } from './fixtures.ts';
import { chooseInMenu } from './ownAdvert.ts';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Lifts a tile by a long press and drops it on another one. */
async function drag(page: Page, from: RegExp, to: RegExp) {
  // Gives the middle of a tile: at x 100 with a width of 80 it is 140. A tile that isn't visible
  // has no box, and the drag fails here.
  const centreOf = async (name: RegExp) => {
    const { x, y, width, height } = (await button(page, name).boundingBox())!;
    return { x: x + width / 2, y: y + height / 2 };
  };
  // Both places are measured before the finger goes down, because the tiles may shift once one of
  // them is lifted.
  const [start, end] = [await centreOf(from), await centreOf(to)];
  // Playwright's own touchscreen can tap but not hold and move, so the touches go through the
  // DevTools protocol, which ties this helper to Chromium.
  const session = await page.context().newCDPSession(page);
  // The protocol wants at least one point for a start or a move and an empty list for the end,
  // which is what the rest parameter gives when no point is passed.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', start);
  // The finger has to rest for the press to count as a long one; moving at once would be a swipe.
  await page.waitForTimeout(500);
  // Ten steps instead of one jump: from 300 to 100 the finger passes 280, 260 and so on, and the
  // last step, with part 1, lands exactly on the target.
  for (let step = 1; step <= 10; step += 1) {
    const part = step / 10;
    await touch('touchMove', {
      x: start.x + (end.x - start.x) * part,
      y: start.y + (end.y - start.y) * part,
    });
    await page.waitForTimeout(20);
  }
  await page.waitForTimeout(300);
  await touch('touchEnd');
}

test('a seller adds photos, a video and an address on a bad network', async ({
  page,
  sandbox,
  phone,
  signIn,
  picture,
}) => {
  const form = formOf(page);
  // Answers the library with files that differ in name alone. The content is a small screenshot,
  // which is a valid PNG.
  const upload = async (...files: string[]) => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Alege din galerie').click();
    const photo = await page.screenshot({ clip: { x: 0, y: 0, width: 40, height: 30 } });
    await (await chooser).setFiles(files.map((name) => ({ name, mimeType: 'image/png', buffer: photo })));
  };
  await signIn('ana');
  await form.begin('270', '1404');
  await form.fill('Suprafața totală', '54');
  await form.fill('Preț', '61000');

  // Fails the upload of the first photo, which must stay in the form with a way to try again.
  await sandbox.fault({ path: '/upload/', status: 500 });
  await button(page, 'Adaugă: Foto').click();
  await upload('bucataria.png');
  await button(page, 'Încearcă din nou').click();
  await expect(button(page, /^Foto 1/)).toBeVisible();
  await button(page, 'Adaugă: Foto').click();
  await upload('baia.png', 'casino.png');
  await expect(button(page, /^Foto 3/)).toBeVisible();
  // Brings casino.png from the third place to the first. The removal below takes the first photo,
  // and the message about the rules must go with it.
  await drag(page, /^Foto 3/, /^Foto 1/);
  await expect(page.getByText('Fotografia nu respectă regulile')).toBeVisible();
  await picture('photos in the ad form');
  // the second press must not remove the next photo, which has moved to this place
  await page.getByTestId('remove-icon-thumbnail').first().dblclick();
  // The third tile would also be gone if both presses had removed a photo; the two photos counted
  // in the saved advert rule that out.
  await expect(button(page, /^Foto 3/)).toBeHidden();
  await expect(page.getByText('Fotografia nu respectă regulile')).toBeHidden();

  await button(page, 'Adaugă: Video').click();
  const link = page.getByRole('textbox', { name: 'Link YouTube sau Vimeo' });
  await link.fill('https://exemplu.md/film');
  await link.press('Enter');
  await expect(page.getByText('Link incorect')).toBeVisible();
  // The link carries a start time, and the player must still get the bare id of the video.
  await link.fill('https://youtu.be/aqz-KE-bpKQ?t=12');
  await link.press('Enter');
  await button(page, /^Video 1/).click();
  await expect(page.frameLocator('iframe').getByText('aqz-KE-bpKQ')).toBeVisible();

  await form.chooseTown();
  await button(page, 'Strada').click();
  await page.getByTestId('adress-search-input').pressSequentially('stefan');
  // the list may still contain other streets with "st"
  await page.getByTestId('adress-search-list-item').filter({ hasText: 'Ștefan cel Mare' }).click();
  // Exact, because "2" would otherwise match "12" as well.
  const house = (number: string) =>
    page.getByTestId('adress-search-list-item').getByText(number, { exact: true });
  // The delay lets an answer that belongs to house 2 come in when the list has been closed and
  // house 4 is being chosen. It must not overwrite the later choice.
  await sandbox.fault({ path: '/get_street', delayMs: 1500 });
  await button(page, 'Numărul casei').click();
  await house('2').click();
  await page.keyboard.press('Escape');
  await expect(house('2')).toBeHidden();
  await button(page, 'Numărul casei').click();
  await house('4').click();
  await expect(button(page, 'Numărul casei: 4')).toBeVisible();
  // Late answers get their chance to do damage before the form is sent.
  await sandbox.quiet();

  await form.agree();
  await form.send();
  await phone.leaves('ad-form-all-steps');
  const [saved] = await sandbox.log('UpsertAd');
  const sentValue = (id: number) =>
    saved?.variables.input.features.find((feature: { id: number }) => feature.id === id)?.value;
  expect(sentValue(14)).toHaveLength(2);
  expect(sentValue(15).videos).toHaveLength(1);
  expect(sentValue(11), 'the house that was chosen last').toBe('4');
  // An address chosen by street and house goes out with zoom 18; a place pressed on the map goes
  // out with 11 in the journey of a new flat.
  expect(sentValue(3)).toMatchObject({ zoom: 18 });
});

test('damaged photos are named and all others added, and the form is kept if the app ends meanwhile', async ({
  page,
  phone,
  signIn,
}) => {
  const form = formOf(page);
  const title = page.getByRole('textbox', { name: 'Titlu în română' });
  // Awaiting this call waits for the chooser itself, since an async function passes on the promise
  // it returns. That is why the app can be restarted right after it with the library surely open.
  const openLibrary = async () => {
    await button(page, 'Adaugă: Foto').click();
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Alege din galerie').click();
    return chooser;
  };
  await signIn('ana');
  await form.begin('658', '659');
  await title.fill('Dacia Logan');
  await openLibrary();
  // the system ends the app while the photo library is open
  await phone.start();
  await page.getByTestId('bottom_nav.create_ad_button').click();
  await button(page, 'Da, revin').click();
  await expect(title).toHaveValue('Dacia Logan');

  const sound = await page.screenshot({ clip: { x: 0, y: 0, width: 40, height: 30 } });
  // Used once as HEIC and once as PNG, so a file must be judged by its content and not by its
  // type.
  const damaged = Buffer.from('no picture');
  await (await openLibrary()).setFiles([
    { name: 'roata.png', mimeType: 'image/png', buffer: sound },
    { name: 'motor.heic', mimeType: 'image/heic', buffer: damaged },
    { name: 'salon.png', mimeType: 'image/png', buffer: damaged },
    { name: 'fata.png', mimeType: 'image/png', buffer: sound },
  ]);
  await page
    .getByRole('alertdialog', { name: 'Nu s-a putut citi: motor.heic, salon.png' })
    .getByRole('button')
    .click();
  // Two tiles and no third: the sound photos on either side of the damaged ones were both added.
  await expect(button(page, /^Foto 2/)).toBeVisible();
  await expect(button(page, /^Foto 3/)).toBeHidden();

  // with only photos added since, no draft is kept
  await page.goBack();
  await phone.leaves('ad-form-all-steps');
  await page.getByTestId('bottom_nav.create_ad_button').click();
  await phone.arrivesAt('ad-creation-select-category');
});

test('changes of an advert and a complaint outlast the end of the app behind the camera', async ({
  page,
  phone,
  signIn,
}) => {
  // Leaves the chooser unanswered and starts the app again, so whatever was typed has to have been
  // kept before this point.
  const endBehindCamera = async () => {
    const chooser = page.waitForEvent('filechooser');
    await button(page, 'Alege din galerie').click();
    await chooser;
    await phone.start();
  };
  await signIn('ana');
  const title = page.getByRole('textbox', { name: 'Titlu în română' });
  await chooseInMenu({ page, phone }, 'edit');
  await title.fill('Telefon cu garanție');
  await button(page, 'Adaugă: Foto').click();
  await endBehindCamera();
  await chooseInMenu({ page, phone }, 'edit');
  await expect(title).toHaveValue('Telefon cu garanție');

  const openComplaint = async () => {
    await phone.open('subcategory-ad', { id: '90100004' });
    await page.getByTestId('ad-complain').click();
  };
  const complaint = page.getByTestId('complaint-modal-list');
  await openComplaint();
  await complaint.getByText('Alt motiv').click();
  await complaint.getByRole('textbox').fill('Cere bani înainte');
  await complaint.getByText('Atașați dovada').click();
  await endBehindCamera();
  await openComplaint();
  // The reason is not pressed again here: the text has to be back as soon as the complaint opens.
  await expect(complaint.getByRole('textbox')).toHaveValue('Cere bani înainte');
});
