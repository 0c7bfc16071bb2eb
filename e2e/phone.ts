import { expect, type Locator, type Page } from '@playwright/test';

/** The functions of `window.phone`, which simulates a phone in the browser. */
type PhoneFunctions = {
  open(route: string, params?: object): void;
  route(): string | undefined;
  openScreens(): number;
  push(payload: object): void;
  link(url: string): void;
  quickAction(type: string): void;
  openedUrls(): string[];
};

/** Opens screens, links and pushes in the app, and tells which screen is open. */
export function phoneOf(page: Page) {
  const call = async <Name extends keyof PhoneFunctions>(
    name: Name,
    ...args: Parameters<PhoneFunctions[Name]>
  ) => {
    // they exist only after the app has started
    await page.waitForFunction('window.phone?.open');
    return page.evaluate(`window.phone.${name}(...${JSON.stringify(args)})`) as Promise<
      ReturnType<PhoneFunctions[Name]>
    >;
  };

  return {
    /** Starts or restarts the app; `query` is the part of the address after "?". */
    start: async (query?: string) => {
      await page.goto(query ? `/?${query}` : '/');
    },
    open: (route: string, params?: object) => call('open', route, params),
    push: (payload: object) => call('push', payload),
    link: async (url: string) => {
      // before there is a screen, the link would count as the one that has started the app
      await page.waitForFunction('window.phone?.route?.()');
      return call('link', url);
    },
    quickAction: (type: string) => call('quickAction', type),
    openedUrls: () => call('openedUrls'),
    openScreens: () => call('openScreens'),
    arrivesAt: (route: string) =>
      expect(async () => expect(await call('route'), 'the open screen').toBe(route)).toPass(),
    leaves: (route: string) =>
      expect(async () => expect(await call('route'), 'the open screen').not.toBe(route)).toPass(),
  };
}

export type Phone = ReturnType<typeof phoneOf>;

export const PASSWORD = 'parola123';

export const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** The button of the front screen or dialog, which may have the same name as one behind it. */
export const frontButton = (page: Page, name: string) => button(page, name).last();
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** Fills in and sends the sign-in form, which has to be open. */
export async function fillSignIn(page: Page, login: string) {
  await page.getByRole('textbox', { name: 'Nume de utilizator' }).fill(login);
  const password = page.getByRole('textbox', { name: 'Parolă' });
  await password.fill(PASSWORD);
  await password.press('Enter');
}

/** The user goes to another app and comes back. */
export async function leaveAndReturn(page: Page) {
  for (const state of ['hidden', 'visible'])
    await page.evaluate(`
      Object.defineProperty(document, 'visibilityState', { value: '${state}', configurable: true });
      document.dispatchEvent(new Event('visibilitychange'));
      // until the app has drawn the change
      new Promise((resolve) => setTimeout(resolve, 100));
    `);
}

/** Drags a list down, from this height on the screen. A list that is at its top is then refreshed. */
export async function pullDown(page: Page, from: number) {
  await page.mouse.move(200, from);
  await page.mouse.down();
  await page.mouse.move(200, from + 220, { steps: 5 });
  await page.mouse.up();
}

/** Scrolls the home screen to its top and refreshes it. */
export async function pullToRefresh(page: Page) {
  await page.getByTestId('bottom_nav.home_button').click();
  await expect(page.getByTestId('home-search-bar')).toBeInViewport({ ratio: 1 });
  await pullDown(page, 30);
}

/** Swipes a row to the left, which uncovers its buttons. */
export async function swipeLeft(page: Page, row: Locator) {
  await row.scrollIntoViewIfNeeded();
  // unlike a click, a drag doesn't wait until nothing covers the row
  await expect(page.getByTestId('press-guard').filter({ visible: true })).toHaveCount(0);
  const { x, y, width, height } = (await row.boundingBox())!;
  const middle = y + height / 2;
  await page.mouse.move(x + width * 0.8, middle);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.2, middle, { steps: 8 });
  await page.mouse.up();
}

/** Chooses the app's icon in the open menu of photo sources. */
export async function pickPhoto(page: Page) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, 'Alege din galerie').click();
  await (await chooser).setFiles('assets/icon.png');
}
