/*
 * Takes an advert through its form, from the choice of a category to publishing or saving a draft,
 * and also covers the packages of a published advert and the phones of a seller. The helpers hold
 * steps that several entries share, and the same step can be a preparation in one entry and the
 * action in another, depending on which request is under test. Entries for late steps of the form
 * repeat the earlier ones in their preparation. Where a first attempt leaves the page in another
 * state than it found it, the entry has its own retry that leads back to the action.
 */
import type { Page } from '@playwright/test';
import { fillFireworks, formOf } from '../../adForm.ts';
import type { Fixtures } from '../../fixtures.ts';
import { button, field, pickPhoto } from '../../phone.ts';
import type { Screen } from './screen.ts';

/** An advert of ana with an active package. */
const packageId = '90100012';

/**
 * The exact match is needed because Playwright otherwise looks for substrings, and "4" would also
 * match houses such as 14 or 40.
 */
const chooseHouse = (page: Page) =>
  page.getByTestId('adress-search-list-item').getByText('4', { exact: true }).click();

/**
 * Serves as the action where the requests for the packages are under test, and as the preparation
 * where a later step is. Taking the last match avoids Playwright's error for a click on a locator
 * with several matches.
 */
async function openPackages({ page, phone }: Fixtures) {
  await phone.open('subcategory-ad', { id: packageId });
  await page.getByTestId('promote-ad-click-btn').last().click();
  await page.getByTestId('multiaction-packages').last().click();
}

async function openFormOfFlat({ page, phone }: Fixtures) {
  await phone.open('home');
  await formOf(page).begin('270', '1404');
}

/**
 * The pattern is anchored only at the start because the button's label goes on with the chosen
 * town, so it finds the button before and after a choice.
 */
const openTowns = (page: Page) => page.getByRole('button', { name: /^Localitate/ }).click();

async function openStreets(page: Page) {
  await formOf(page).chooseTown();
  await button(page, 'Strada').click();
}

/**
 * Waits for the canvas because choosePlace clicks at coordinates, and such a click doesn't wait
 * for an element. Without this it could land on the form.
 */
async function openPlaceMap(page: Page) {
  await button(page, 'Adaugă adresa').click();
  await page.locator('canvas').waitFor();
}

/**
 * The point must lie on the map, in pixels from the top left corner of the page. Errors of the
 * second click are swallowed, so this resolves either way and the entry's success locator decides.
 * The limit of 5000 ms leaves room for an answer that comes late, after 8000 / 4 = 2000 ms, but
 * ends before the app's own time-out of 8000 ms.
 */
async function choosePlace(page: Page) {
  await page.mouse.click(200, 380);
  const goOn = button(page, 'Continuă').last();
  // a failure shows its alert instead of this button
  await goOn.click({ timeout: 5000 }).catch(() => {});
}

export const adFormScreens: Screen[] = [
  {
    name: "seller's phones",
    // The profile is opened beforehand, since the phones are requested only when the contacts tab
    // is pressed.
    prepare: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    act: ({ page }) => page.getByTestId('seller-tab-contacts').click(),
    success: (page) => page.getByText('+373 221 23 403'),
    requests: ['userPhoneNumbers'],
  },
  {
    name: 'packages for a published advert',
    user: 'ana',
    act: openPackages,
    success: (page) => page.getByTestId('package-turbo'),
    requests: ['GetAdsByIds', 'GetPackages'],
  },
  {
    name: 'stopping a package',
    user: 'ana',
    // Stops at the open confirmation, so that the action is the single press that sends the
    // request.
    prepare: async (fixtures) => {
      await openPackages(fixtures);
      await fixtures.page.getByTestId('simple-button').click();
    },
    act: ({ page }) =>
      page.getByTestId('packages-confirm-modal').getByRole('button', { name: 'Dezactivează' }).click(),
    success: (page) => button(page, 'Selectat'),
    requests: ['StopPackage'],
  },
  {
    name: "changing a package's renewal",
    user: 'ana',
    prepare: openPackages,
    act: ({ page }) => page.getByTestId('switcher').click(),
    success: (page) => page.getByText('Reînnoirea automată a fost dezactivată'),
    requests: ['StartPackage'],
    // Removes the package in the sandbox, without the app taking part. The computed key limits
    // this to the advert that openPackages shows: { adverts: { '90100012': { package: null } } }.
    endElsewhere: ({ sandbox }) => sandbox.state({ adverts: { [packageId]: { package: null } } }),
  },
  {
    name: 'choosing the town of a new advert',
    user: 'ana',
    // The region comes first because the towns depend on it. Loading them has its own entry below,
    // so here it is part of the preparation, which leaves the list open for the action.
    prepare: async (fixtures) => {
      const { page } = fixtures;
      await openFormOfFlat(fixtures);
      await formOf(page).choose('Municipiu, raion', 'Chișinău mun.');
      await page.getByRole('button', { name: /^Localitate/ }).click();
    },
    // The filter looks for a substring, so it relies on a single option containing this name. With
    // several, Playwright would refuse the click.
    act: ({ page }) =>
      page
        .getByTestId(/^option-item/)
        .filter({ hasText: 'Chișinău' })
        .click(),
    success: (page) => page.getByRole('button', { name: /^Localitate.*Chișinău/ }),
    requests: ['/list_cities'],
    optionalRequests: ['GetFeatureOptions'],
    skipped: {
      '/list_cities answers null': 'towns that the map service does not know can be chosen, too',
    },
  },
  {
    name: 'choosing the place of a new advert on the map',
    user: 'ana',
    prepare: async (fixtures) => {
      await openFormOfFlat(fixtures);
      await openPlaceMap(fixtures.page);
    },
    act: ({ page }) => choosePlace(page),
    // isVisible answers at once without waiting. If the form is shown, the map has to be opened
    // again; otherwise the map is still there and another click on it is enough.
    retry: async ({ page }) => {
      // after an answer without a street the form is open again
      if (await button(page, 'Adaugă adresa').isVisible()) await openPlaceMap(page);
      await choosePlace(page);
    },
    success: (page) => page.locator('[data-testid=Strada-input][value]:not([value=""])'),
    requests: ['/near_address'],
  },
  {
    name: 'towns of a region',
    user: 'ana',
    prepare: openFormOfFlat,
    // Choosing the region is part of the action, because the request for its towns depends on that
    // choice.
    act: async ({ page }) => {
      await formOf(page).choose('Municipiu, raion', 'Chișinău mun.');
      await openTowns(page);
    },
    // The region stays chosen after a failure, so opening the list again is enough to ask for the
    // towns.
    retry: ({ page }) => openTowns(page),
    success: (page) => page.getByTestId(/^option-item/).filter({ hasText: 'Codru' }),
    requests: ['GetFeatureOptions'],
  },
  {
    name: 'searching for the street of a new advert',
    user: 'ana',
    prepare: async (fixtures) => {
      await openFormOfFlat(fixtures);
      await openStreets(fixtures.page);
    },
    act: ({ page }) => page.getByTestId('adress-search-input').fill('stefan'),
    success: (page) => page.getByTestId('adress-search-list-item'),
    requests: ['/search_street'],
  },
  {
    name: 'choosing the house of a new advert',
    user: 'ana',
    // Goes through town and street first, since the houses belong to a street, and leaves the list
    // of houses open.
    prepare: async (fixtures) => {
      const { page } = fixtures;
      await openFormOfFlat(fixtures);
      await openStreets(page);
      await page.getByTestId('adress-search-input').fill('stefan');
      await page.getByTestId('adress-search-list-item').click();
      await button(page, 'Numărul casei').click();
    },
    act: ({ page }) => chooseHouse(page),
    // Has to open the list of houses again, whereas the action finds it already opened by the
    // preparation.
    retry: async ({ page }) => {
      await button(page, 'Numărul casei').click();
      await chooseHouse(page);
    },
    // The label gains the number once a house is chosen, so the button without it doesn't count.
    success: (page) => button(page, 'Numărul casei: 4'),
    requests: ['/get_street'],
  },
  {
    name: 'uploading a photo for a new advert',
    user: 'ana',
    prepare: openFormOfFlat,
    act: async ({ page }) => {
      await button(page, 'Adaugă: Foto').click();
      await pickPhoto(page);
    },
    success: (page) => button(page, 'Foto 1'),
    requests: ['/upload/'],
    changes: true,
    optionalRequests: ['AdPremoderate'],
  },
  {
    name: 'searching for a company',
    user: 'ana',
    prepare: ({ phone }) => phone.open('creation-companies'),
    act: ({ page }) => field(page, 'Introduceți denumirea companiei').fill('casa'),
    success: (page) => page.getByText('Casa Nouă'),
    requests: ['/company/autocomplete'],
  },
  {
    name: 'categories for a new advert',
    user: 'ana',
    // Opening the page is the action here, since that is when the tree is requested. The entries
    // below do the same in their preparation, where the fault must not hit it.
    act: ({ phone }) => phone.open('ad-creation-select-category'),
    success: (page) => page.getByTestId('form-select-category'),
    requests: ['CategoryTree'],
  },
  {
    name: 'subcategories for a new advert',
    user: 'ana',
    prepare: ({ phone }) => phone.open('ad-creation-select-category'),
    act: ({ page }) => page.getByTestId('category-item-658').click(),
    success: (page) => page.getByTestId('category-item-659'),
    requests: ['SubCategoryTree'],
  },
  {
    name: 'searching for a subcategory',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('ad-creation-select-category');
      // The bar and the input are different elements: pressing the bar brings up the input that
      // the action fills in.
      await page.getByTestId('creation-search-bar').click();
    },
    act: ({ page }) => page.getByTestId('creation-search-input').fill('auto'),
    success: (page) => page.getByTestId('search-autocomplete-subcategories').first(),
    requests: ['Suggestions'],
  },
  {
    name: 'form of a new advert',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('ad-creation-select-category');
      await page.getByTestId('category-item-658').click();
    },
    act: ({ page }) => page.getByTestId('category-item-659').click(),
    success: (page) => page.getByTestId('adForm-next-button'),
    requests: ['GetAllAdData'],
    optionalRequests: ['CabinetAds'],
  },
  {
    name: 'form of a published advert',
    user: 'ana',
    prepare: async ({ page, phone }) => {
      await phone.open('subcategory-ad', { id: packageId });
      await button(page, 'Setări').last().click();
    },
    act: ({ page }) => page.getByTestId('multiaction-edit').click(),
    success: (page) => page.getByTestId('adForm-next-button'),
    requests: ['GetAllAdData'],
    optionalRequests: ['CategoryById', 'GetFeatureOptions'],
  },
  {
    name: 'publishing an advert',
    user: 'ana',
    // Fills in the whole form beforehand, so that a single press publishes the advert.
    prepare: ({ page, phone }) => fillFireworks(page, phone),
    act: ({ page }) => page.getByTestId('adForm-next-button').click(),
    success: (page) => page.getByText('Anunțul așteaptă verificarea'),
    requests: ['UpsertAd'],
    optionalRequests: ['CabinetAds', 'AdsViews'],
    once: true,
  },
  {
    name: 'saving a draft on the server',
    user: 'ana',
    // Leaving a filled form brings up the question whose answer saves the draft.
    prepare: async ({ page, phone }) => {
      await fillFireworks(page, phone);
      await page.goBack();
    },
    act: ({ page }) => button(page, 'Continuă mai târziu').click(),
    // Leaves the form once more to get the question back, as the first answer has closed it.
    retry: async ({ page }) => {
      await page.goBack();
      await button(page, 'Continuă mai târziu').click();
    },
    success: (page) => page.getByRole('heading', { name: 'Anunțurile mele' }),
    requests: ['UpsertDraftAd'],
    once: true,
  },
];
