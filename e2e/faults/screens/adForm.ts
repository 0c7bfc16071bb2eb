import type { Page } from '@playwright/test';
import { fillFireworks, formOf } from '../../adForm.ts';
import { button, field, pickPhoto, type Screen, type Walker } from './screen.ts';

/** Ana's, with a package that runs. */
const packedId = '90100012';

const chooseHouse = (page: Page) =>
  page.getByTestId('adress-search-list-item').getByText('4', { exact: true }).click();

async function openPackages({ page, phone }: Walker) {
  await phone.open('subcategory-ad', { id: packedId });
  await page.getByTestId('promote-ad-click-btn').last().click();
  await page.getByTestId('multiaction-packages').last().click();
}

async function openFormOfFlat({ page, phone }: Walker) {
  await phone.open('home');
  await formOf(page).begin('270', '1404');
}

const openTowns = (page: Page) => page.getByRole('button', { name: /^Localitate/ }).click();

async function openStreets(page: Page) {
  await formOf(page).chooseTown();
  await button(page, 'Strada').click();
}

async function openPlaceMap(page: Page) {
  await button(page, 'Adaugă adresa').click();
  await page.locator('canvas').waitFor();
}

async function choosePlace(page: Page) {
  await page.mouse.click(200, 380);
  const goOn = button(page, 'Continuă').last();
  // an alert may come first
  await goOn.click({ timeout: 5000 }).catch(() => {});
}

export const adFormScreens: Screen[] = [
  {
    name: "seller's phones",
    arrive: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    act: ({ page }) => page.getByTestId('seller-tab-contacts').click(),
    success: (page) => page.getByText('+373 221 23 403'),
    requests: ['userPhoneNumbers'],
  },
  {
    name: 'packages of a published advert',
    person: 'ana',
    act: openPackages,
    success: (page) => page.getByTestId('package-turbo'),
    requests: ['GetAdsByIds', 'GetPackages'],
  },
  {
    name: 'end of a package',
    person: 'ana',
    arrive: async (walker) => {
      await openPackages(walker);
      await walker.page.getByTestId('simple-button').click();
    },
    act: ({ page }) =>
      page.getByTestId('packages-confirm-modal').getByRole('button', { name: 'Dezactivează' }).click(),
    success: (page) => button(page, 'Selectat'),
    requests: ['StopPackage'],
  },
  {
    name: 'renewal of a package',
    person: 'ana',
    arrive: openPackages,
    act: ({ page }) => page.getByTestId('switcher').click(),
    success: (page) => page.getByText('Reînnoirea automată a fost dezactivată'),
    requests: ['StartPackage'],
    end: ({ sandbox }) => sandbox.state({ adverts: { [packedId]: { package: null } } }),
  },
  {
    name: 'town of a new advert',
    person: 'ana',
    arrive: async (walker) => {
      const { page } = walker;
      await openFormOfFlat(walker);
      await formOf(page).choose('Municipiu, raion', 'Chișinău mun.');
      await page.getByRole('button', { name: /^Localitate/ }).click();
    },
    act: ({ page }) =>
      page
        .getByTestId(/^option-item/)
        .filter({ hasText: 'Chișinău' })
        .click(),
    success: (page) => page.getByRole('button', { name: /^Localitate.*Chișinău/ }),
    requests: ['/list_cities'],
    extras: ['GetFeatureOptions'],
    known: {
      '/list_cities answers null': 'a town that the map service does not know is chosen all the same',
    },
  },
  {
    name: 'place of a new advert',
    person: 'ana',
    arrive: async (walker) => {
      await openFormOfFlat(walker);
      await openPlaceMap(walker.page);
    },
    act: ({ page }) => choosePlace(page),
    again: async ({ page }) => {
      // an answer that knows no street leads back to the form
      if (await button(page, 'Adaugă adresa').isVisible()) await openPlaceMap(page);
      await choosePlace(page);
    },
    success: (page) => page.locator('[data-testid=Strada-input][value]:not([value=""])'),
    requests: ['/near_address'],
  },
  {
    name: 'towns of a region',
    person: 'ana',
    arrive: openFormOfFlat,
    act: async ({ page }) => {
      await formOf(page).choose('Municipiu, raion', 'Chișinău mun.');
      await openTowns(page);
    },
    again: ({ page }) => openTowns(page),
    success: (page) => page.getByTestId(/^option-item/).filter({ hasText: 'Codru' }),
    requests: ['GetFeatureOptions'],
  },
  {
    name: 'street of a new advert',
    person: 'ana',
    arrive: async (walker) => {
      await openFormOfFlat(walker);
      await openStreets(walker.page);
    },
    act: ({ page }) => page.getByTestId('adress-search-input').fill('stefan'),
    success: (page) => page.getByTestId('adress-search-list-item'),
    requests: ['/search_street'],
  },
  {
    name: 'house of a new advert',
    person: 'ana',
    arrive: async (walker) => {
      const { page } = walker;
      await openFormOfFlat(walker);
      await openStreets(page);
      await page.getByTestId('adress-search-input').fill('stefan');
      await page.getByTestId('adress-search-list-item').click();
      await button(page, 'Numărul casei').click();
    },
    act: ({ page }) => chooseHouse(page),
    again: async ({ page }) => {
      await button(page, 'Numărul casei').click();
      await chooseHouse(page);
    },
    success: (page) => button(page, 'Numărul casei: 4'),
    requests: ['/get_street'],
  },
  {
    name: 'photo of a new advert',
    person: 'ana',
    arrive: openFormOfFlat,
    act: async ({ page }) => {
      await button(page, 'Adaugă: Foto').click();
      await pickPhoto(page);
    },
    again: async ({ page }) => {
      await button(page, 'Încearcă din nou').click();
      await pickPhoto(page);
    },
    success: (page) => button(page, 'Foto 1'),
    requests: ['/upload/'],
    extras: ['AdPremoderate'],
  },
  {
    name: 'company to choose',
    person: 'ana',
    arrive: ({ phone }) => phone.open('creation-companies'),
    act: ({ page }) => field(page, 'Introduceți denumirea companiei').fill('casa'),
    success: (page) => page.getByText('Casa Nouă'),
    requests: ['/company/autocomplete'],
  },
  {
    name: 'category of a new advert',
    person: 'ana',
    act: ({ phone }) => phone.open('ad-creation-select-category'),
    success: (page) => page.getByTestId('form-select-category'),
    requests: ['CategoryTree'],
  },
  {
    name: 'subcategory of a new advert',
    person: 'ana',
    arrive: ({ phone }) => phone.open('ad-creation-select-category'),
    act: ({ page }) => page.getByTestId('category-item-658').click(),
    success: (page) => page.getByTestId('category-item-659'),
    requests: ['SubCategoryTree'],
  },
  {
    name: 'search for a subcategory',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('ad-creation-select-category');
      await page.getByTestId('creation-search-bar').click();
    },
    act: ({ page }) => page.getByTestId('creation-search-input').fill('auto'),
    success: (page) => page.getByTestId('search-autocomplete-subcategories').first(),
    requests: ['Suggestions'],
  },
  {
    name: 'form of a new advert',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('ad-creation-select-category');
      await page.getByTestId('category-item-658').click();
    },
    act: ({ page }) => page.getByTestId('category-item-659').click(),
    success: (page) => page.getByTestId('adForm-next-button'),
    requests: ['GetAllAdData'],
    extras: ['CabinetAds'],
  },
  {
    name: 'form of a published advert',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('subcategory-ad', { id: packedId });
      await button(page, 'Setări').last().click();
    },
    act: ({ page }) => page.getByTestId('multiaction-edit').click(),
    success: (page) => page.getByTestId('adForm-next-button'),
    requests: ['GetAllAdData'],
    extras: ['CategoryById', 'GetFeatureOptions'],
  },
  {
    name: 'publication',
    person: 'ana',
    arrive: ({ page, phone }) => fillFireworks(page, phone),
    act: ({ page }) => page.getByTestId('adForm-next-button').click(),
    success: (page) => page.getByText('Anunțul așteaptă verificarea'),
    requests: ['UpsertAd'],
    extras: ['CabinetAds', 'AdsViews'],
    once: true,
  },
  {
    name: 'draft on the server',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await fillFireworks(page, phone);
      await page.goBack();
    },
    act: ({ page }) => button(page, 'Continuă mai târziu').click(),
    again: async ({ page }) => {
      await page.goBack();
      await button(page, 'Continuă mai târziu').click();
    },
    success: (page) => page.getByRole('heading', { name: 'Anunțurile mele' }),
    requests: ['UpsertDraftAd'],
    once: true,
  },
];
