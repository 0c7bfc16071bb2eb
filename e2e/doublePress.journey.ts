/*
 * Opens each kind of window in turn, taps twice at the same point to close it, and expects that
 * the second tap reaches no control on the screen underneath. A table supplies the way to open
 * each window and the element to press, and one loop turns its entries into tests. A script in the
 * page collects the presses that get through, and the test reads that list after both taps.
 */
import type { Locator, Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, type Fixtures, test } from './fixtures.ts';
import { button } from './phone.ts';

/** Milliseconds between the two presses. */
const PAUSES = [80, 250];

const openMenu = async ({ page, phone }: Fixtures) => {
  await phone.open('my-ads-active');
  await page.getByTestId('item_settings_button').filter({ visible: true }).first().click();
};

const openAdvert = ({ phone }: Fixtures) => phone.open('subcategory-ad', { id: '90100004' });

type Closing = {
  window: string;
  /** Opens the window. */
  open: (fixtures: Fixtures) => Promise<unknown>;
  /** The element that closes it. */
  target: (page: Page) => Locator;
  /** Presses the area beside the window's card instead. */
  isBeside?: boolean;
};

/**
 * Each entry becomes one test. Its open function runs once per pause, so it must work again after
 * the app has been restarted.
 */
const closings: Closing[] = [
  {
    window: 'CustomModal, by its button',
    open: openMenu,
    target: (page) => page.getByTestId('modal-close-button'),
  },
  {
    window: 'CustomModal, beside its card',
    open: openMenu,
    // With isBeside the dialog only proves that the window is open; the taps go to a fixed point
    // instead.
    target: (page) => page.getByRole('dialog'),
    isBeside: true,
  },
  {
    window: 'ConfirmModal',
    open: async (fixtures) => {
      await openMenu(fixtures);
      await fixtures.page.getByTestId('multiaction-hide-ad').click();
    },
    target: (page) => page.getByTestId('modal-activate-button'),
  },
  {
    window: 'ConfirmSimpleModal',
    open: async ({ page, phone }) => {
      await phone.open('profile');
      await button(page, 'Ieși din cont').click();
    },
    target: (page) => button(page, 'Anulare').last(),
  },
  {
    window: 'ModalSheet',
    open: async ({ page }) => {
      const form = formOf(page);
      await form.begin('270', '1404');
      await form.chooseTown();
      await button(page, 'Strada').click();
      await page.getByTestId('adress-search-input').fill('stefan');
    },
    target: (page) => page.getByTestId('adress-search-list-item'),
  },
  {
    window: 'CustomBottomSheet',
    open: async (fixtures) => {
      await openAdvert(fixtures);
      await button(fixtures.page, 'Apelează-ne').click();
    },
    target: (page) => button(page, 'Anulare').last(),
  },
  {
    window: 'alert',
    open: async (fixtures) => {
      const { page, sandbox } = fixtures;
      await openAdvert(fixtures);
      await page.getByTestId('ad-bargain').click();
      // The fault must be in place before the proposal is sent, because the refused request is
      // what brings up the alert.
      await sandbox.fault({
        path: '/chat/ajax/start_bid',
        status: 400,
        body: { error_message: { ro: 'Nu' } },
      });
      await page.getByPlaceholder('Propuneți prețul').fill('5000');
      await button(page, 'Trimiteți propunerea').click();
    },
    target: (page) => page.getByRole('alertdialog').getByRole('button'),
  },
];

/** Records presses that reach the screens below the window. */
const watchScreens = `
  for (const screen of document.querySelectorAll('[data-screen]')) screen.dataset.isBelow = 'true';
  window.reached = [];
  document.addEventListener('click', ({ target }) => {
    const pressed = target.closest('button, a, input, textarea, [role], [tabindex]');
    if (!pressed || !target.closest('[data-is-below]') || target.closest('[role=dialog], [aria-label="Închide"]')) return;
    window.reached.push(pressed.ariaLabel || pressed.textContent || pressed.outerHTML);
  }, true);
`;

// Here window is the title from the table. The window.reached in the evaluated strings is the
// browser's own global object.
for (const { window, open, target, isBeside } of closings)
  test(`a double press that closes a window presses nothing below it: ${window}`, async ({
    page,
    phone,
    sandbox,
    signIn,
    picture,
  }) => {
    await signIn('ana');
    for (const pause of PAUSES) {
      await open({ page, phone, sandbox, signIn, picture });
      await expect(target(page)).toBeVisible();
      // a new window ignores presses for a moment, so that a double press can't close it
      await page.waitForTimeout(600);
      // Measure before the first tap, since the element may be gone by the second. A box at x 100,
      // y 600 that is 200 wide and 40 high gives the point 200, 620.
      const { x, y, width, height } = (await target(page).boundingBox())!;
      const place = isBeside ? ([200, 170] as const) : ([x + width / 2, y + height / 2] as const);
      // Start watching only now, so that the presses that opened the window are not recorded. The
      // script marks the screens present at this moment, and a screen added later is not marked.
      await page.evaluate(watchScreens);
      await page.touchscreen.tap(...place);
      await page.waitForTimeout(pause);
      await page.touchscreen.tap(...place);
      await sandbox.quiet();
      // The list holds labels or texts, so a failure names the control that was pressed and the
      // pause that let it through.
      expect(await page.evaluate('window.reached'), `after ${pause} ms`).toEqual([]);
      await phone.start();
    }
  });
