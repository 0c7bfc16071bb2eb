import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, type Fixtures, test } from './fixtures.ts';
import { chooseInMenu, ownId } from './ownAdvert.ts';
import { button } from './phone.ts';

const require = createRequire(import.meta.url);
// the runner can't see what an app's file exports when it is imported
const { everyRoute, paramsOf } =
  require('../src/testing/everyRoute.ts') as typeof import('../src/testing/everyRoute.ts');
const { lightTheme, darkTheme } =
  require('../src/theme/themes.ts') as typeof import('../src/theme/themes.ts');

/** The fixtures that open screens. */
type App = Pick<Fixtures, 'page' | 'phone'>;

const openForm = async ({ page }: App, category: string, subcategory: string, part?: string) => {
  await formOf(page).begin(category, subcategory);
  if (part) await page.getByRole('button', { name: new RegExp(`^${part}`) }).click();
};

const openFilter = async ({ page }: App, category: string, subcategory: string, ...buttons: string[]) => {
  await page.getByText(category, { exact: true }).first().click();
  await page.getByTestId(`category-item-${subcategory}`).click();
  for (const name of buttons) await button(page, name).last().click();
};

/** To screens that are nothing without the one before. */
const ways: Record<string, (fixtures: App) => Promise<unknown>> = {
  'ad-creation-select-subcategory': async ({ page }) => {
    await page.getByTestId('bottom_nav.create_ad_button').click();
    await page.getByTestId('category-item-658').click();
  },
  'ad-form-all-steps': (fixtures) => openForm(fixtures, '658', '659'),
  'creation-drop-down-page': (fixtures) => openForm(fixtures, '658', '659', 'Marca'),
  'creation-features-page': (fixtures) => openForm(fixtures, '658', '659', 'Dotări'),
  map: (fixtures) => openForm(fixtures, '270', '1404', 'Adaugă adresa'),
  'filters-modal-options': (fixtures) => openFilter(fixtures, 'Transport', '659', 'Marca și modelul'),
  'filters-modal-and': (fixtures) => openFilter(fixtures, 'Transport', '659', 'Mai multe', 'Dotări'),
  'filters-modal-or': (fixtures) => openFilter(fixtures, 'Imobiliare', '1404', 'Mai multe', 'Facilități'),
  pay_ad: (fixtures) => chooseInMenu(fixtures, 'publish', '90100076'),
  labels: (fixtures) => chooseInMenu(fixtures, 'label'),
  'highlight-ad': (fixtures) => chooseInMenu(fixtures, 'highlight'),
  'my-ad-booster-main': (fixtures) => chooseInMenu(fixtures, 'booster'),
  republication: async (fixtures) => {
    await chooseInMenu(fixtures, 'republish');
    await fixtures.page.getByTestId('modal-close-button').last().click();
  },
};

/** By what opens them. */
const windows: typeof ways = {
  'the menu of an advert': async ({ page, phone }) => {
    await phone.open('subcategory-ad', { id: ownId });
    await button(page, 'Setări').last().click();
  },
  'a question in a card': (fixtures) => chooseInMenu(fixtures, 'delete'),
  'a question of the system': async ({ page, phone }) => {
    await phone.open('my-credit-cards');
    // a finger swipes the row first
    await page
      .getByRole('button', { name: /^Șterge: \*/ })
      .first()
      .press('Enter');
  },
  'a choice of one option': async ({ page, phone }) => {
    await phone.open('ad-statistics-booster', { id: '90100097' });
    await page.getByRole('combobox').first().click();
  },
  'the order of results': async ({ page, phone }) => {
    await phone.open('search-results');
    await page.getByTestId('search-sort').getByRole('button').first().click();
  },
};

/** By rule and element. */
const known: [rule: string, element: RegExp, reason: string][] = [
  ['aria-required-children', /^<div role="tablist"/, 'the button to publish stands among the tabs'],
  ['link-in-text-block', /^<span role="link"/, 'links in a sentence are blue, and nothing else'],
  ['scrollable-region-focusable', /^<div/, 'browsers let the keys scroll a list without buttons'],
  [
    'aria-prohibited-attr',
    /^<div aria-label="Închide" tabindex="-1"/,
    'the page beside a window, for fingers',
  ],
  ['nested-interactive', /aria-label="(Strada|Numărul casei)/, 'a hidden input shows the text in the button'],
  ['label-content-name-mismatch', /aria-label="Perioada: /, 'two texts in a row are taken for one word'],
  [
    'label-content-name-mismatch',
    /autorepublish-day-button/,
    'days are shown by two letters, and told whole',
  ],
];

/**
 * What is hard to read in colours that were chosen so: texts, and what they stand on, from the upper layer down to the one
 * that hides the rest.
 */
const knownContrast: { [text: string]: string[] } = {
  // faded: blocked people, adverts that aren't public
  labelColor1: ['pageBackground', 'cardBackground'],
  labelColor2: [
    'pageBackground',
    'cardBackground',
    'blueM',
    'background5WithoutOpacity',
    'systemFill3 pageBackground',
    'background4 pageBackground',
    'background4 background4 pageBackground',
    'background4 cardBackground',
  ],
  labelColor3: ['pageBackground', 'cardBackground', 'greenM pageBackground'],
  blue: [
    'pageBackground',
    'cardBackground',
    'blue3 pageBackground',
    'blue3 cardBackground',
    'blueT pageBackground',
    'blueT cardBackground',
    'greenM pageBackground',
    'systemFill3 pageBackground',
    'labelBlue background2',
  ],
  pressableDark: ['pageBackground'],
  red: ['pageBackground', 'cardBackground'],
  textButtonSecondary: ['background3'],
  // a story has the dark colours in both themes
  '#317fff': ['white'],
  green: ['pageBackground', 'cardBackground', 'greenM background2'],
  // the last ones are labels of adverts, in the servers' colours
  labelColorWhite: ['blue', 'pressableLight', 'active', 'red', 'green', '#e83e3e', '#ec821e', '#2e7dd4'],
};

type Colour = [red: number, green: number, blue: number, opacity: number];

function read(colour: string): Colour {
  const hexadecimal = colour.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3').match(/^#(..)(..)(..)$/);
  const parts = hexadecimal?.slice(1).map((part) => Number.parseInt(part, 16));
  const [red = 0, green = 0, blue = 0, opacity = 1] = parts ?? colour.match(/[\d.]+/g)!.map(Number);
  return [red, green, blue, opacity];
}

const mix = (layers: Colour[]) =>
  layers.reduceRight((below, [...above]) => {
    const through = (part: number) => above[part]! * above[3] + below[part]! * (1 - above[3]);
    return [through(0), through(1), through(2), 1];
  });

const isAlike = (one: Colour, other: Colour) =>
  one.every((part, place) => Math.abs(part - other[place]!) < 2);

function isKnownContrast({ text, ground }: Contrast, colors: Record<string, string>) {
  const colourOf = (name: string) => read(colors[name] ?? name);
  return Object.entries(knownContrast).some(
    ([name, grounds]) =>
      isAlike(colourOf(name), read(text)) &&
      grounds.some((layers) => isAlike(mix(layers.split(' ').map(colourOf)), read(ground))),
  );
}

/** The colour of a text as it was given, and of what is seen below it. */
type Contrast = { text: string; ground: string };

type Fault = { rule: string; html: string; contrast?: Contrast };

/** Waits for what is in front, and looks at that alone. */
const audit = ({ rules, calm }: { rules: string[]; calm: number }) => `(async () => {
  const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));
  const isBusy = () =>
    [...document.querySelectorAll('[role=progressbar], [data-testid^=skeleton-]')].some((one) => one.checkVisibility());
  for (let calm = 0, tries = 0; calm < ${calm} && tries < 40; tries += 1) {
    await wait(50);
    calm = isBusy() ? 0 : calm + 1;
  }
  const isSeen = (screen) => !screen.closest('[inert]') && screen.firstElementChild?.checkVisibility();
  const window = [...document.querySelectorAll('[aria-modal=true], dialog[open]')].at(-1);
  const screen = [...document.querySelectorAll('[data-screen]')].findLast(isSeen);
  const include = window ? [window] : [screen, ...document.querySelectorAll('[data-testid^=bottom_nav]')];
  const nameless = include.flatMap((part) => [
    ...part.querySelectorAll(':is([role=radiogroup], [role=tablist]):not([aria-label], [aria-labelledby])'),
  ]);
  const loose = include.flatMap((part) => [...part.querySelectorAll('[role=radio]')]).filter(
    (radio) => !radio.closest('[role=radiogroup]'),
  );
  const { violations } = await axe.run({ include }, {
    iframes: false,
    preload: false,
    resultTypes: ['violations'],
    runOnly: ${JSON.stringify(rules)},
    // dear, and about styles that nobody writes here
    rules: { 'avoid-inline-spacing': { enabled: false } },
  });
  // the report truncates long elements, in development builds before their testID
  const describe = (element) => {
    const tag = element.cloneNode(false);
    for (const name of ['class', 'style']) tag.removeAttribute(name);
    return tag.outerHTML + element.textContent.slice(0, 100);
  };
  const groups = [
    ...nameless.map((group) => ({ rule: 'group-name', html: describe(group) })),
    ...loose.map((radio) => ({ rule: 'radio-without-group', html: describe(radio) })),
  ];
  return groups.concat(violations.flatMap(({ id, nodes }) => nodes.map(({ html, target, any }) => {
    const element = document.querySelector(target[0]);
    const ground = any[0]?.data?.bgColor;
    return {
      rule: id,
      html: element ? describe(element) : html,
      contrast: element && ground && { text: getComputedStyle(element).color, ground },
    };
  })));
})()`;

const themes = { light: lightTheme.colors, dark: darkTheme.colors };
const allRules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'];

type Look = { theme: keyof typeof themes; rules: string[]; calm: number };

async function faultsIn(page: Page, { theme, ...look }: Look) {
  const found = (await page.evaluate(audit(look))) as Fault[];
  return found
    .filter(({ rule, html, contrast }) =>
      contrast
        ? !isKnownContrast(contrast, themes[theme])
        : !known.some(([id, element]) => id === rule && element.test(html)),
    )
    .map(({ rule, html, contrast }) => {
      const colours = contrast ? ` ${theme}, ${contrast.text} on ${contrast.ground}` : '';
      return `${rule}${colours}: ${html.slice(0, 300)}`;
    });
}

/** In the present theme and then in the other, which stays: to change it is dear. */
async function faultsOn(page: Page, order: Look['theme'][]) {
  const faults: string[] = [];
  // a screen that comes late has no name before
  const isNamed = () => document.title !== 'Tavlo';
  await page.waitForFunction(isNamed, null, { timeout: 5000 }).catch(() => {
    faults.push('nothing says where somebody has come');
  });
  for (const [turn, theme] of order.entries()) {
    if (turn) await page.emulateMedia({ colorScheme: theme });
    const rules = turn ? ['color-contrast'] : allRules;
    let found = await faultsIn(page, { theme, rules, calm: turn ? 0 : 2 });
    // what still fades in is paler
    for (let tries = 0; found.length && tries < 3; tries += 1)
      found = await faultsIn(page, { theme, rules, calm: 6 });
    faults.push(...found);
  }
  return faults;
}

/** They show their first page, which has a route of its own. */
const holders =
  /^(messages|notifications|profile)-tab$|^(wallet|contacts|history|favorites|my-ads|username-password|ad-statistic)$/;
const places = [...everyRoute.filter((route) => !holders.test(route)), ...Object.keys(windows)];

// one for each who walks side by side
const PARTS = 4;
for (let part = 0; part < PARTS; part += 1) {
  test(`who hears the app or sees badly gets along on every screen, part ${part + 1}`, async ({
    page,
    phone,
    signIn,
  }) => {
    test.setTimeout(240_000);
    await signIn('ana');
    await page.getByTestId('home-search-bar').waitFor();
    await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
    const found: Record<string, string[]> = {};
    const order: Look['theme'][] = ['light', 'dark'];
    for (const place of places.filter((_, number) => number % PARTS === part)) {
      await phone.open('home');
      const way =
        ways[place] ?? windows[place] ?? (() => phone.open(place, paramsOf[place as keyof typeof paramsOf]));
      await way({ page, phone });
      const faults = await faultsOn(page, order);
      order.reverse();
      if (faults.length) found[place] = faults;
      // an open system dialog would cover the next screen
      if (await page.locator('dialog[open]').count()) await page.keyboard.press('Escape');
    }
    expect(found).toEqual({});
  });
}

test('what eyes see at a glance is told: hits among options, filters that are on, what is unread or saved', async ({
  page,
  phone,
  signIn,
}) => {
  const status = (text: string | RegExp) => page.getByRole('status').filter({ hasText: text });
  await signIn('ana');
  await openFilter({ page, phone }, 'Transport', '659', 'Marca și modelul');
  const search = page.getByRole('textbox', { name: 'Marca și modelul' });
  await search.fill('nimic');
  await expect(status('0 sugestii')).toBeAttached();
  await search.fill('skod');
  await expect(status('1 sugestie')).toBeAttached();
  await button(page, 'Skoda').click();
  await page.getByRole('switch', { name: /Skoda$/ }).click();
  await button(page, 'Activează').click();
  await expect(button(page, 'Șterge: Filtre, 1')).toBeVisible();

  await phone.open('notifications-list');
  await expect(page.getByRole('button', { name: 'necitit, Preț mai mic', exact: true })).toBeVisible();

  await phone.open('username-settings');
  const login = page.getByRole('textbox', { name: 'Nume de utilizator' });
  await login.fill('ana-popescu');
  await login.press('Enter');
  await expect(status('Datele au fost salvate')).toBeAttached();
  await expect(login).toBeFocused();
});

test.describe('with a browser’s texts twice as large', () => {
  test.use({ viewport: { width: 195, height: 422 } });

  test('rows keep their prices, messages their words, and an offer its number', async ({
    page,
    phone,
    signIn,
  }) => {
    const isWhole = (element: Element) => {
      const { left, right } = element.getBoundingClientRect();
      return left >= 0 && right <= innerWidth && element.scrollWidth <= element.clientWidth;
    };
    await signIn('ana');
    for (const list of ['search-results', 'my-ads']) {
      await phone.open(list);
      const price = page.getByText(/^\d[\d\s]* (€|\$|MDL)$/).filter({ visible: true });
      await expect.poll(() => price.first().evaluate(isWhole), list).toBe(true);
    }
    await phone.open('messages-list');
    await page.getByText('motors', { exact: true }).first().click();
    await phone.arrivesAt('message-user');
    const message = page.getByTestId(/^message-/).getByText(/revin cu un răspuns/);
    await expect.poll(() => message.evaluate(isWhole)).toBe(true);
    await phone.open('subcategory-ad', { id: '90100004' });
    await page.getByTestId('ad-bargain').click();
    const offer = page.getByPlaceholder('Propuneți prețul');
    await offer.fill('1234567');
    expect(await offer.evaluate(isWhole)).toBe(true);
  });
});
