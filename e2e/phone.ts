import { expect, type Locator, type Page } from '@playwright/test';

/** What `window.phone` plays in the browser. */
type PhoneFunctions = {
  open(route: string, params?: object): void;
  route(): string | undefined;
  openScreens(): number;
  push(payload: object): void;
  link(url: string): void;
  quickAction(type: string): void;
  openedUrls(): string[];
};

/** The phone in the hands of a journey's person. */
export function phoneOf(page: Page) {
  const call = async <Name extends keyof PhoneFunctions>(
    name: Name,
    ...args: Parameters<PhoneFunctions[Name]>
  ) => {
    // the page has its functions a moment after its address
    await page.waitForFunction('window.phone?.open');
    return page.evaluate(`window.phone.${name}(...${JSON.stringify(args)})`) as Promise<
      ReturnType<PhoneFunctions[Name]>
    >;
  };

  return {
    /** Starts the app anew; `query` is the part of the address after "?". */
    start: async (query?: string) => {
      await page.goto(query ? `/?${query}` : '/');
    },
    open: (route: string, params?: object) => call('open', route, params),
    push: (payload: object) => call('push', payload),
    link: async (url: string) => {
      // links that come before there is a screen are the start's own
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
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

/** On a sign-in form that is already there. */
export async function fillSignIn(page: Page, login: string) {
  await page.getByRole('textbox', { name: 'Nume de utilizator' }).fill(login);
  const password = page.getByRole('textbox', { name: 'Parolă' });
  await password.fill(PASSWORD);
  await password.press('Enter');
}

/** Asks a list anew that stands at its top. */
export async function pullDown(page: Page, from: number) {
  await page.mouse.move(200, from);
  await page.mouse.down();
  await page.mouse.move(200, from + 220, { steps: 5 });
  await page.mouse.up();
}

/** On the home screen, from wherever it was scrolled to. */
export async function pullToRefresh(page: Page) {
  await page.getByTestId('bottom_nav.home_button').click();
  await expect(page.getByTestId('home-search-bar')).toBeInViewport({ ratio: 1 });
  await pullDown(page, 30);
}

/** Uncovers what stands behind a row's right end. */
export async function swipeLeft(page: Page, row: Locator) {
  await row.scrollIntoViewIfNeeded();
  // unlike a press, a drag doesn't wait for what lies over the row
  await expect(page.getByTestId('press-guard').filter({ visible: true })).toHaveCount(0);
  const { x, y, width, height } = (await row.boundingBox())!;
  const middle = y + height / 2;
  await page.mouse.move(x + width * 0.8, middle);
  await page.mouse.down();
  await page.mouse.move(x + width * 0.2, middle, { steps: 8 });
  await page.mouse.up();
}
