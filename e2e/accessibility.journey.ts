/*
 * Opens the app's routes and some windows one by one, checks the front one with axe and two rules
 * of its own, and fails with what isn't accepted. `openers` and `windows` hold the steps for
 * places that a route alone doesn't reach. `audit` is the text of a script for the page;
 * `faultsIn` runs it and drops the accepted results, and `faultsOn` does so for both themes. The
 * page needs axe before the first audit. The last tests check what screen readers are told, and
 * whether text stays whole in a narrow window.
 */
import { createRequire } from 'node:module';
import type { Page } from '@playwright/test';
import { formOf } from './adForm.ts';
import { expect, type Fixtures, test } from './fixtures.ts';
import { chooseInMenu, ownId } from './ownAdvert.ts';
import { button } from './phone.ts';

/**
 * An ES module has no `require` of its own. This one also finds the file of axe that is put into
 * the page below.
 */
const require = createRequire(import.meta.url);
// `require`, since Playwright doesn't see the exports of the app's files when it imports them
const { everyRoute, paramsOf } =
  require('../src/testing/everyRoute.ts') as typeof import('../src/testing/everyRoute.ts');
const { lightTheme, darkTheme } =
  require('../src/theme/themes.ts') as typeof import('../src/theme/themes.ts');

/** The fixtures that open screens. */
type App = Pick<Fixtures, 'page' | 'phone'>;

/**
 * `part` has to match only the start of the button's name, so a button whose name goes on after it
 * is found too. Without `part`, the form itself is the place to check.
 */
const openForm = async ({ page }: App, category: string, subcategory: string, part?: string) => {
  await formOf(page).begin(category, subcategory);
  if (part) await page.getByRole('button', { name: new RegExp(`^${part}`) }).click();
};

/**
 * The buttons are pressed in the order given, so each may lie in what the one before has opened.
 * `last()` takes the latest match in the document, where a screen underneath may hold a button of
 * the same name.
 */
const openFilter = async ({ page }: App, category: string, subcategory: string, ...buttons: string[]) => {
  await page.getByText(category, { exact: true }).first().click();
  await page.getByTestId(`category-item-${subcategory}`).click();
  for (const name of buttons) await button(page, name).last().click();
};

/** How to open screens that need another screen before them. */
const openers: Record<string, (fixtures: App) => Promise<unknown>> = {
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
    // The audit prefers an open modal window to the screen behind it, so the window in front is
    // closed here to get the screen itself checked.
    await chooseInMenu(fixtures, 'republish');
    await fixtures.page.getByTestId('modal-close-button').last().click();
  },
};

/** Windows that are checked besides the screens. */
const windows: typeof openers = {
  'the menu of an advert': async ({ page, phone }) => {
    await phone.open('subcategory-ad', { id: ownId });
    await button(page, 'Setări').last().click();
  },
  'a confirmation': (fixtures) => chooseInMenu(fixtures, 'delete'),
  'an alert': async ({ page, phone }) => {
    await phone.open('my-credit-cards');
    // by keyboard, since the button is hidden until the row is swiped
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

/** Accepted violations. */
const accepted: [rule: string, element: RegExp, reason: string][] = [
  ['aria-required-children', /^<div role="tablist"/, 'the tab bar contains the button for a new advert'],
  ['link-in-text-block', /^<span role="link"/, 'links in a sentence differ only by their colour'],
  ['scrollable-region-focusable', /^<div/, 'browsers scroll a list without buttons by keyboard'],
  [
    'aria-prohibited-attr',
    /^<div aria-label="Închide" tabindex="-1"/,
    'the area beside a window, which closes it by touch',
  ],
  ['nested-interactive', /aria-label="(Strada|Numărul casei)/, 'a hidden input shows the text in the button'],
  ['label-content-name-mismatch', /aria-label="Perioada: /, 'the rule joins two texts into one word'],
  [
    'label-content-name-mismatch',
    /autorepublish-day-button/,
    'days are shown by two letters, and named in full',
  ],
];

/**
 * Accepted low contrasts: text colours with their backgrounds. A background may have several layers, from the top one down
 * to the first opaque one.
 */
const acceptedContrasts: { [text: string]: string[] } = {
  // faded on purpose: blocked users, and adverts that aren't public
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
  // stories use the dark theme's colours in both themes
  '#317fff': ['white'],
  green: ['pageBackground', 'cardBackground', 'greenM background2'],
  // the last ones are labels of adverts, whose colours come from the server
  labelColorWhite: ['blue', 'pressableLight', 'active', 'red', 'green', '#e83e3e', '#ec821e', '#2e7dd4'],
};

/**
 * Red, green and blue run from 0 to 255, the opacity from 0 to 1.
 */
type Colour = [red: number, green: number, blue: number, opacity: number];

/**
 * Reads `#rgb` and `#rrggbb`, and otherwise takes the numbers of a text such as `rgba(0, 0, 0,
 * 0.5)` in their order. Three digits are doubled first: `#38f` becomes `#3388ff` and then 51, 136,
 * 255. Without a fourth number the colour is opaque. A text without any digit, such as an unknown
 * colour name, makes it throw.
 */
function parseColour(colour: string): Colour {
  const hexadecimal = colour.replace(/^#(.)(.)(.)$/, '#$1$1$2$2$3$3').match(/^#(..)(..)(..)$/);
  const parts = hexadecimal?.slice(1).map((part) => Number.parseInt(part, 16));
  const [red = 0, green = 0, blue = 0, opacity = 1] = parts ?? colour.match(/[\d.]+/g)!.map(Number);
  return [red, green, blue, opacity];
}

/** The visible colour of several layers. */
const blend = (layers: Colour[]) =>
  layers.reduceRight((below, [...above]) => {
    // Starts with the lowest layer and lays each higher one over the result: white with an opacity
    // of 0.2 on black gives 255 * 0.2 + 0 * 0.8 = 51. The sum counts as opaque, which is right
    // only if the last layer is. A single layer comes back unchanged.
    const through = (part: number) => above[part]! * above[3] + below[part]! * (1 - above[3]);
    return [through(0), through(1), through(2), 1];
  });

/**
 * Blending gives fractions where the browser reports rounded numbers, so each part may differ by
 * less than 2: 51 matches 52.5, but not 53.
 */
const isSimilar = (one: Colour, other: Colour) =>
  one.every((part, place) => Math.abs(part - other[place]!) < 2);

/**
 * One entry has to fit both the text and its ground. Names are looked up in the current theme;
 * what isn't found there is read as a colour, which is how `#317fff` can be a key. A ground such
 * as `blue3 pageBackground` is split and blended first, because the audit reports only the colour
 * that is seen in the end.
 */
function isAcceptedContrast({ text, ground }: Contrast, colors: Record<string, string>) {
  const colourOf = (name: string) => parseColour(colors[name] ?? name);
  return Object.entries(acceptedContrasts).some(
    ([name, grounds]) =>
      isSimilar(colourOf(name), parseColour(text)) &&
      grounds.some((layers) => isSimilar(blend(layers.split(' ').map(colourOf)), parseColour(ground))),
  );
}

/** The text's colour from its style, and the visible colour of its background. */
type Contrast = { text: string; ground: string };

/**
 * `contrast` is filled only for results that come with a background colour, and decides which list
 * of exceptions applies.
 */
type Fault = { rule: string; html: string; contrast?: Contrast };

/** Waits until the front window or screen has loaded, and checks it alone. */
const audit = ({ rules, idleChecks }: { rules: string[]; idleChecks: number }) => `(async () => {
  const wait = (time) => new Promise((resolve) => setTimeout(resolve, time));
  const isBusy = () =>
    [...document.querySelectorAll('[role=progressbar], [data-testid^=skeleton-]')].some((one) => one.checkVisibility());
  for (let idle = 0, tries = 0; idle < ${idleChecks} && tries < 40; tries += 1) {
    await wait(50);
    idle = isBusy() ? 0 : idle + 1;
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
    // slow, and about inline styles that the app doesn't have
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

/**
 * The keys are also the values that `emulateMedia` takes, so one name both switches the page and
 * picks the colours to compare with.
 */
const themes = { light: lightTheme.colors, dark: darkTheme.colors };
/**
 * Axe's tags for the levels A and AA of WCAG 2.0 and 2.1. They include the contrast rule, so the
 * first theme needs no separate run for it.
 */
const allRules = ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa'];

type Look = { theme: keyof typeof themes; rules: string[]; idleChecks: number };

/**
 * `theme` stays here for the comparison, and the rest goes into the script. A result with a
 * contrast is judged by its colours alone, whatever its element; any other needs an entry in
 * `accepted` that fits both rule and element. So an exception for a contrast has no effect in
 * `accepted`.
 */
async function faultsIn(page: Page, { theme, ...look }: Look) {
  const found = (await page.evaluate(audit(look))) as Fault[];
  return found
    .filter(({ rule, html, contrast }) =>
      contrast
        ? !isAcceptedContrast(contrast, themes[theme])
        : !accepted.some(([id, element]) => id === rule && element.test(html)),
    )
    .map(({ rule, html, contrast }) => {
      // The theme and both colours are written out, since the same element may pass in one theme
      // and fail in the other. They are also what a new entry in `acceptedContrasts` has to match.
      const colours = contrast ? ` ${theme}, ${contrast.text} on ${contrast.ground}` : '';
      return `${rule}${colours}: ${html.slice(0, 300)}`;
    });
}

/** Checks the current theme and then the other one, which stays on for the next screen: switching is slow. */
async function faultsOn(page: Page, order: Look['theme'][]) {
  const faults: string[] = [];
  // a lazy-loaded screen gets its name late
  const isNamed = () => document.title !== 'Tavlo';
  // A title that is still the app's bare name after 5 seconds counts as a fault, but doesn't keep
  // the other checks from running.
  await page.waitForFunction(isNamed, null, { timeout: 5000 }).catch(() => {
    faults.push('the screen has no name');
  });
  for (const [turn, theme] of order.entries()) {
    if (turn) await page.emulateMedia({ colorScheme: theme });
    // A change of theme alters colours, not roles or names, so the second turn repeats only the
    // contrast rule.
    const rules = turn ? ['color-contrast'] : allRules;
    // Two idle checks in a row, 50 ms apart, are enough at first, and none after a switch, since
    // the content is there already. A repetition asks for six, thus at least 300 ms, and replaces
    // the earlier result: only what the last try still finds is reported. The script stops waiting
    // after 40 checks, about 2 seconds, even if something still loads.
    let found = await faultsIn(page, { theme, rules, idleChecks: turn ? 0 : 2 });
    // repeats after a failure: the contrast is lower while something fades in
    for (let tries = 0; found.length && tries < 3; tries += 1)
      found = await faultsIn(page, { theme, rules, idleChecks: 6 });
    faults.push(...found);
  }
  return faults;
}

/** Routes that only show the first of their tabs, which has a route of its own. */
const tabContainers =
  /^(messages|notifications|profile)-tab$|^(wallet|contacts|history|favorites|my-ads|username-password|ad-statistic)$/;
/**
 * A new key in `windows` adds a place by itself, whereas one in `openers` only changes the way to
 * a route that `everyRoute` has.
 */
const places = [...everyRoute.filter((route) => !tabContainers.test(route)), ...Object.keys(windows)];

// for parallel workers
const PARTS = 4;
for (let part = 0; part < PARTS; part += 1) {
  test(`every screen passes the accessibility checks in both themes, part ${part + 1}`, async ({
    page,
    phone,
    signIn,
  }) => {
    // One test goes through a quarter of the places, each in two themes, hence the long limit.
    test.setTimeout(240_000);
    await signIn('ana');
    await page.getByTestId('home-search-bar').waitFor();
    // Gives the page the global `axe` that the audit calls. It is gone with the document, so
    // nothing in the loop may load the page anew.
    await page.addScriptTag({ path: require.resolve('axe-core/axe.min.js') });
    const found: Record<string, string[]> = {};
    const order: Look['theme'][] = ['light', 'dark'];
    // The remainder deals the places out, so each belongs to exactly one part: part 0 takes the
    // places 0, 4, 8 and so on.
    for (const place of places.filter((_, number) => number % PARTS === part)) {
      // Every place starts from the home screen, where `openFilter`, for one, looks for its
      // category.
      await phone.open('home');
      const open =
        openers[place] ??
        windows[place] ??
        (() => phone.open(place, paramsOf[place as keyof typeof paramsOf]));
      await open({ page, phone });
      const faults = await faultsOn(page, order);
      // After `light, dark` the page is left dark, so the next place begins with `dark`.
      // `faultsOn` relies on this: it doesn't set the theme of its first turn.
      order.reverse();
      if (faults.length) found[place] = faults;
      // an open system dialog would cover the next screen
      if (await page.locator('dialog[open]').count()) await page.keyboard.press('Escape');
    }
    // Compared only at the end, so one run lists the faults of all places in this part under their
    // names.
    expect(found).toEqual({});
  });
}

test('screen readers are told how many options match, which filters are on, and what is unread or saved', async ({
  page,
  phone,
  signIn,
}) => {
  // Screen readers announce a `status` without moving the focus. Its text need not be visible, so
  // the checks below ask only that it is attached.
  const status = (text: string | RegExp) => page.getByRole('status').filter({ hasText: text });
  await signIn('ana');
  await openFilter({ page, phone }, 'Transport', '659', 'Marca și modelul');
  const search = page.getByRole('textbox', { name: 'Marca și modelul' });
  await search.fill('nimic');
  await expect(status('0 sugestii')).toBeAttached();
  // One match needs the singular: `1 sugestie` instead of `sugestii`.
  await search.fill('skod');
  await expect(status('1 sugestie')).toBeAttached();
  await button(page, 'Skoda').click();
  await page.getByRole('switch', { name: /Skoda$/ }).click();
  await button(page, 'Activează').click();
  // The number of active filters is part of the button's name, so it is heard and not only seen.
  await expect(button(page, 'Șterge: Filtre, 1')).toBeVisible();

  await phone.open('notifications-list');
  await expect(page.getByRole('button', { name: 'necitit, Preț mai mic', exact: true })).toBeVisible();

  await phone.open('username-settings');
  const login = page.getByRole('textbox', { name: 'Nume de utilizator' });
  await login.fill('ana-popescu');
  await login.press('Enter');
  await expect(status('Datele au fost salvate')).toBeAttached();
  // Saving must leave the focus in the field, or keyboard users would lose their place in the
  // form.
  await expect(login).toBeFocused();
});

test.describe('at a zoom of 200 %', () => {
  // Zoom is imitated by a smaller window: a phone of 390 by 844 has half of each, 195 by 422, left
  // at 200 %.
  test.use({ viewport: { width: 195, height: 422 } });

  test('prices and names in lists, messages and a price offer stay fully visible', async ({
    page,
    phone,
    signIn,
  }) => {
    // The element must lie between the window's side edges, and its content must fit: text that is
    // cut off has a `scrollWidth` above its `clientWidth`. At a width of 195, an element that ends
    // at 200 fails. The function runs in the browser, so it can't use variables of the test.
    const isWhole = (element: Element) => {
      const { left, right } = element.getBoundingClientRect();
      return left >= 0 && right <= innerWidth && element.scrollWidth <= element.clientWidth;
    };
    await signIn('ana');
    for (const list of ['search-results', 'my-ads']) {
      await phone.open(list);
      // Matches a whole price such as `12 500 €`. Hidden ones are left out, since a covered screen
      // may still be in the document.
      const price = page.getByText(/^\d[\d\s]* (€|\$|MDL)$/).filter({ visible: true });
      // Polls because the layout may still be settling, and names the list in the failure.
      await expect.poll(() => price.first().evaluate(isWhole), list).toBe(true);
    }
    await phone.open('profile');
    const wallet = page.getByText('Portofel', { exact: true }).filter({ visible: true });
    await expect.poll(() => wallet.evaluate(isWhole), 'the row of the wallet').toBe(true);
    await phone.open('messages-list');
    const contact = page.getByText('motors', { exact: true }).first();
    await expect.poll(() => contact.evaluate(isWhole), 'the name of a contact').toBe(true);
    await contact.click();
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
