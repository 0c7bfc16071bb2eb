import type { Page } from 'playwright-core';

/** What `window.phone` plays in the browser. */
type Phone = {
  open(route: string, params?: object): void;
  route(): string | undefined;
  push(payload: object): void;
  link(url: string): void;
  quickAction(type: string): void;
  quickActions(): { id: string; title: string }[];
  badge(): number;
  openedUrls(): string[];
};

/** Calls one of the phone's functions, as soon as the page has it. */
export async function onPhone<Name extends keyof Phone>(
  page: Page,
  name: Name,
  ...args: Parameters<Phone[Name]>
): Promise<ReturnType<Phone[Name]>> {
  await page.waitForFunction('window.phone?.open');
  return page.evaluate(`window.phone.${name}(...${JSON.stringify(args)})`) as Promise<
    ReturnType<Phone[Name]>
  >;
}

export const waitForRoute = (page: Page, name: string) =>
  page.waitForFunction(`window.phone?.route?.() === ${JSON.stringify(name)}`);

/** On a sign-in form that is already there. */
export async function fillSignIn(page: Page, login: string) {
  await page.getByRole('textbox').first().fill(login);
  await page.locator('input[type=password]').fill('parola123');
  await page.locator('input[type=password]').press('Enter');
}

export async function signIn(page: Page, login: string) {
  await onPhone(page, 'open', 'login');
  await fillSignIn(page, login);
  await page.waitForFunction(`window.phone.route() !== 'login'`);
}

/** On the home screen, from wherever it was scrolled to. */
export async function pullToRefresh(page: Page) {
  await page.getByTestId('bottom_nav.home_button').click();
  while (((await page.getByTestId('home-search-bar').boundingBox())?.y ?? -1) < 0)
    await page.waitForTimeout(50);
  await page.mouse.move(200, 30);
  await page.mouse.down();
  await page.mouse.move(200, 250, { steps: 5 });
  await page.mouse.up();
}
