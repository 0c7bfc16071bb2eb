// A line for every screen: `npm run faults` lets each of its requests fail in each way.
import type { Locator, Page } from '@playwright/test';
import { fillFireworks, formOf } from '../adForm.ts';
import type { Tools } from '../fixtures.ts';
import { PASSWORD } from '../phone.ts';
import { openSearchMap } from '../searchMap.ts';
import { fetchStories, openStories } from '../stories.ts';
import type { FailureName } from './failures.ts';

export type Walker = Tools & { page: Page };

export type Screen = {
  name: string;
  /** Who is signed in from the start. */
  person?: string;
  /** The way there, with all that is typed or picked. */
  arrive?: (walker: Walker) => Promise<unknown>;
  /** The main action; of a screen that only shows something, its opening. */
  act: (walker: Walker) => Promise<unknown>;
  /** In sight after the main action has worked, and not before. */
  success: (page: Page) => Locator;
  /** Requests that the success needs, by operation or by a part of their path (which holds a slash). */
  requests: string[];
  /** Requests that may fail without a loss. */
  extras?: string[];
  /** Faults that wait to be mended, by "request failure", with what is seen. */
  known?: Partial<Record<`${string} ${FailureName}`, string>>;
};

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });
const cabinetOf = (page: Page, login: string) => button(page, `${login}: Alege alt cont`);

/** Somebody else's. */
const carId = '90100006';

async function askInMenu({ page, phone }: Walker, row: string) {
  await phone.open('subcategory-ad', { id: '90100145' });
  await button(page, 'Setări').click();
  await page.getByTestId(row).click();
}

/** Ana's, with a package that runs. */
const packedId = '90100012';

async function openPackages({ page, phone }: Walker) {
  await phone.open('subcategory-ad', { id: packedId });
  await page.getByTestId('promote-ad-click-btn').last().click();
  await page.getByTestId('multiaction-packages').last().click();
}

async function openFormOfFlat({ page, phone }: Walker) {
  await phone.open('home');
  await formOf(page).begin('270', '1404');
}

async function openStreets(page: Page) {
  const { choose } = formOf(page);
  await choose('Municipiu, raion', 'Chișinău mun.');
  await choose('Localitate', 'Chișinău');
  await button(page, 'Strada').click();
}

export const screens: Screen[] = [
  {
    name: 'home',
    act: ({ page }) => page.reload(),
    success: (page) => page.getByTestId('home-recommended-ads-0'),
    requests: ['GetHomepageAds'],
    extras: ['GetBanners', 'CategoryTree', 'GetInfinityScrollAds', '/flags/api/features', '/remote-config'],
  },
  {
    name: 'search suggestions',
    arrive: ({ page }) => page.getByTestId('home-search-bar').getByRole('button').first().click(),
    act: ({ page }) => page.getByTestId('autocomplete-query').fill('apart'),
    success: (page) => page.getByTestId('autocomplete-suggestion-apartament cu o cameră'),
    requests: ['Suggestions'],
    extras: ['GetBoostersChunks'],
  },
  {
    name: 'search results',
    act: ({ phone }) => phone.open('search-results'),
    success: (page) => page.getByTestId('search-ad-item-0'),
    requests: ['GetAds'],
    extras: ['GetBoostersChunks'],
  },
  {
    name: 'saved search',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('search-results');
      await page.getByTestId('search-bar').click();
      await field(page, 'Căutare').fill('bmw');
      await page.keyboard.press('Enter');
      await page.getByTestId('search-subscribe_false').click();
    },
    act: ({ page }) => button(page, 'Salvează').click(),
    success: (page) => page.getByTestId('search-subscribe_true'),
    requests: ['UpsertSubscription'],
  },
  {
    name: 'sign-in',
    arrive: async ({ page, phone }) => {
      await phone.open('profile');
      await phone.open('login');
      await field(page, 'Nume de utilizator').fill('ana');
      await field(page, 'Parolă').fill(PASSWORD);
    },
    act: ({ page }) => button(page, 'Intră în cont').click(),
    success: (page) => cabinetOf(page, 'ana'),
    requests: ['/account/api/sign-in'],
  },
  {
    name: 'sign-up',
    arrive: async ({ page, phone }) => {
      await phone.open('login', { registration: true });
      await field(page, 'Nume de utilizator').fill('mihai');
      await field(page, 'Număr de telefon').fill('069555444');
      await field(page, 'Parolă').fill('secret123');
    },
    act: ({ page }) => button(page, 'Înregistrare').click(),
    success: (page) => field(page, 'Codul din SMS'),
    requests: ['/account/api/registration'],
  },
  {
    name: 'code of the sign-up',
    arrive: async ({ page, phone }) => {
      await phone.open('profile');
      await phone.open('login', { registration: true });
      await field(page, 'Nume de utilizator').fill('mihai');
      await field(page, 'Număr de telefon').fill('069555444');
      await field(page, 'Parolă').fill('secret123');
      await button(page, 'Înregistrare').click();
      await field(page, 'Codul din SMS').fill('1234');
    },
    act: ({ page }) => button(page, 'Continuă').click(),
    success: (page) => cabinetOf(page, 'mihai'),
    requests: ['/account/api/registration/confirm'],
  },
  {
    name: 'account switcher',
    person: 'ana',
    arrive: async ({ page, phone, signIn }) => {
      await signIn('ion');
      await phone.open('profile');
      await cabinetOf(page, 'ion').click();
    },
    act: ({ page }) => page.getByRole('radio', { name: 'ana' }).click(),
    success: (page) => cabinetOf(page, 'ana'),
    requests: ['/account/api/user'],
  },
  {
    name: 'stories',
    act: async ({ phone, sandbox }) => openStories(phone, (await fetchStories(sandbox.url)).slice(0, 2)),
    success: (page) => page.getByTestId('stories-list'),
    requests: [],
    extras: ['/booster/impressions', '/boosters?source=android&lang'],
  },
  {
    name: 'complaint about a story',
    person: 'ana',
    arrive: async ({ page, phone, sandbox }) => {
      const stories = await fetchStories(sandbox.url);
      await openStories(
        phone,
        stories.filter(({ boosters: [story] }) => story?.account.login === 'fermierul').slice(0, 1),
      );
      await button(page, 'Acțiuni').first().click();
      await page.getByTestId('button-story-complaint').getByRole('button').click();
      await page.getByTestId('complaint-modal-list').getByText('Fraudă').click();
      await page.getByTestId('complaint-modal-list').getByRole('textbox').fill('Cere bani înainte');
    },
    act: ({ page }) =>
      page.getByTestId('complaint-modal-list').getByRole('button', { name: 'Trimite' }).click(),
    success: (page) => page.getByText('Reclamația a fost trimisă'),
    requests: ['/complaints'],
    known: {
      '/complaints answers null': 'the status alone says that a complaint has arrived',
      '/complaints answers nothing': 'the status alone says that a complaint has arrived',
    },
  },
  {
    name: 'advert',
    // a guest has a history only under the installation's number
    arrive: ({ page }) => page.waitForFunction('localStorage.getItem("UserTrackingId")'),
    act: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    success: (page) => page.getByTestId('ad-price').getByText('22 550 €'),
    requests: ['Advert'],
    extras: ['GetMainCurrenciesRates', 'AdViews', 'UpsertView', 'ViewedAd'],
  },
  {
    name: 'complaint about an advert',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('subcategory-ad', { id: carId });
      await page.getByTestId('ad-complain').click();
      await page.getByTestId('complaint-modal-list').getByText('Alt motiv').click();
      await page.getByTestId('complaint-modal-list').getByRole('textbox').fill('Cere bani înainte');
    },
    act: ({ page }) =>
      page.getByTestId('complaint-modal-list').getByRole('button', { name: 'Trimite' }).click(),
    success: (page) => page.getByText('Reclamația a fost trimisă'),
    requests: ['AddComplaint'],
  },
  {
    name: 'reasons of a complaint',
    person: 'ana',
    arrive: ({ phone }) => phone.open('subcategory-ad', { id: carId }),
    act: ({ page }) => page.getByTestId('ad-complain').click(),
    success: (page) => page.getByTestId('complaint-modal-list').getByText('Alt motiv'),
    requests: ['ComplaintReasonsList'],
  },
  {
    name: 'hiding an advert',
    person: 'ana',
    arrive: (walker) => askInMenu(walker, 'multiaction-hide-ad'),
    act: ({ page }) => page.getByTestId('modal-activate-button').click(),
    success: (page) => page.getByText('Anunțul este ascuns de către utilizator.'),
    requests: ['HideAds'],
  },
  {
    name: 'deleting an advert',
    person: 'ana',
    arrive: (walker) => askInMenu(walker, 'multiaction-delete'),
    act: ({ page }) => page.getByTestId('modal-activate-button').click(),
    success: (page) => page.getByText('Anunțul nu este disponibil'),
    requests: ['DeleteAds'],
  },
  {
    name: 'all categories',
    act: ({ phone }) => phone.open('all-categories'),
    success: (page) => page.getByTestId('all-categories'),
    requests: ['GetCategoryTree'],
  },
  {
    name: 'subcategories',
    act: ({ page }) => page.getByText('Transport', { exact: true }).click(),
    success: (page) => page.getByTestId('all-subcategories'),
    requests: ['GetCategoryTree'],
  },
  {
    name: 'filters',
    arrive: ({ page }) => page.getByText('Transport', { exact: true }).click(),
    act: ({ page }) => page.getByTestId('category-item-659').click(),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetFilters'],
    extras: ['GetCategory', 'GetCounterAds', 'GetBoostersChunks'],
  },
  {
    name: 'options of a filter',
    arrive: async ({ page }) => {
      await page.getByText('Transport', { exact: true }).click();
      await page.getByTestId('category-item-659').click();
    },
    act: ({ page }) => button(page, 'Marca și modelul').click(),
    success: (page) => button(page, 'Dacia'),
    requests: ['GetFeature'],
  },
  {
    name: 'older choice of a subcategory',
    act: ({ phone }) => phone.open('select-subcategory', { categoryUrl: 'transport' }),
    success: (page) => page.getByTestId('category-item-659'),
    requests: ['/categories/transport'],
  },
  {
    name: 'link to a category',
    act: ({ phone }) => phone.link('https://tavlo.example/ro/category/cars'),
    success: (page) => page.getByTestId('filter-item-6'),
    requests: ['GetCategory'],
  },
  {
    name: 'search map',
    act: ({ page }) => openSearchMap(page),
    success: (page) => button(page, 'Arată lista'),
    requests: [],
    extras: ['Clusters', '/style.json'],
  },
  {
    name: 'adverts on the map',
    act: async ({ page }) => {
      const map = await openSearchMap(page);
      await map.openHouse(page.getByRole('dialog'));
    },
    success: (page) => page.getByRole('dialog').getByText('Apartament').first(),
    requests: ['GetBuildingAds'],
  },
  {
    name: 'map of an advert',
    act: ({ phone }) =>
      phone.open('map-ad-view', {
        centerCoordinates: [28.841, 47.023],
        tooltipText: 'str. Mihai Eminescu 12',
      }),
    success: (page) => page.getByText('str. Mihai Eminescu 12'),
    requests: [],
    extras: ['/style.json', '/tiles/land/', '/tiles/fonts/'],
    known: {
      '/tiles/land/ never comes': "the map's library asks for these itself, with a patience of its own",
      '/tiles/fonts/ never comes': "the map's library asks for these itself, with a patience of its own",
    },
  },
  {
    name: 'rules',
    act: ({ phone }) => phone.open('project-policy-page', { path: 'rules', title: 'rules' }),
    success: (page) => page.getByText('Ce nu se vinde').last(),
    requests: ['/content/pages/'],
  },
  {
    name: 'article',
    act: ({ phone }) => phone.open('blog-element', { itemId: '23' }),
    success: (page) => page.getByText('Cum verifici o mașină înainte de cumpărare'),
    requests: ['/content/'],
  },
  {
    name: 'language',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('profile');
      await page.getByText('Limba', { exact: true }).click();
    },
    act: ({ page }) => page.getByText('Русский', { exact: true }).click(),
    success: (page) => page.getByRole('tab', { name: 'Главная' }),
    requests: [],
    extras: ['GetHomepageAds'],
  },
  {
    name: 'favourites heart',
    // has no favourites, so that each heart is empty
    person: 'nou',
    arrive: ({ page }) => page.getByTestId('home-recommended-ads-1').scrollIntoViewIfNeeded(),
    act: ({ page }) =>
      page.getByTestId('home-recommended-ads-1').getByRole('button', { name: 'Favorite' }).click(),
    success: (page) =>
      page.getByTestId('home-recommended-ads-1').getByTestId('ad-list-item-icon-favorite active'),
    requests: ['UpsertFavorite'],
  },
  {
    name: 'seller',
    act: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    success: (page) => page.getByTestId('seller-ad-0'),
    requests: ['getAccountByLogin', 'GetProfileAds'],
    extras: ['profile', 'GetBoostersChunks', 'RegisterBoosterImpression'],
  },
  {
    name: "seller's phones",
    arrive: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    act: ({ page }) => page.getByTestId('seller-tab-contacts').click(),
    success: (page) => page.getByText('+373 221 23 403'),
    requests: ['userPhoneNumbers'],
  },
  {
    name: 'following a seller',
    person: 'ion',
    arrive: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    act: ({ page }) => page.getByTestId('seller-star').click(),
    success: (page) => page.locator('[data-testid=seller-star][aria-pressed=true]'),
    requests: ['UpsertSubscription'],
  },
  {
    name: 'review',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
      await page.getByTestId('review-star-4').click();
      await page.getByTestId('review-text').fill('Agent punctual');
    },
    act: ({ page }) => page.getByTestId('review-send').click(),
    success: (page) => page.getByText('Recenzia a fost adăugată'),
    requests: ['UpsertReview'],
    extras: ['ReviewsTopic', 'ReviewsList'],
  },
  {
    name: 'answer to a review',
    person: 'ion',
    arrive: async ({ page, phone }) => {
      await phone.open('seller-profile', { userLogin: 'ion', screen: 'reviews' });
      await button(page, 'Răspunde').first().click();
      await page.getByTestId('review-answer-text').fill('Vă așteptăm din nou');
    },
    act: ({ page }) => page.getByTestId('review-answer-send').click(),
    success: (page) => page.getByTestId(/^review-5/).getByText('Vă așteptăm din nou'),
    requests: ['UpsertResponse'],
  },
  {
    name: 'company',
    act: ({ phone }) => phone.open('company-page', { companyId: 'c0a70000-0000-4000-8000-000000000003' }),
    success: (page) => page.getByTestId('company-ad-0'),
    requests: ['/company?'],
  },
  {
    name: 'following a company',
    person: 'ion',
    arrive: ({ phone }) => phone.open('company-page', { companyId: 'c0a70000-0000-4000-8000-000000000003' }),
    act: ({ page }) => page.getByTestId('company-star').click(),
    success: (page) => page.locator('[data-testid=company-star][aria-pressed=true]'),
    requests: ['/user/subscriptions?'],
    extras: ['/company?'],
  },
  {
    name: 'conversations',
    person: 'ana',
    act: async ({ page, phone }) => {
      await page.reload();
      await phone.open('messages-list');
    },
    success: (page) => page.getByTestId('chat-motors'),
    requests: ['/chat/ajax/contacts?', '/chat/ajax/messages/search'],
    extras: ['/chat/ajax/unread_counter'],
    known: {
      '/chat/ajax/messages/search answers null': 'no found messages are no reason to hide the conversations',
      '/chat/ajax/messages/search answers nothing': 'the same',
    },
  },
  {
    name: 'conversation',
    person: 'ana',
    arrive: ({ phone }) => phone.open('messages-list'),
    act: ({ page }) => page.getByTestId('chat-motors').click(),
    success: (page) => page.getByTestId('conversation').getByText('A fost în accident?'),
    requests: ['/chat/ajax/messages?'],
    extras: ['/read'],
  },
  {
    name: 'message',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await phone.open('messages-list');
      await page.getByTestId('chat-motors').click();
      await field(page, 'Scrieți un mesaj').fill('Vin mâine la zece');
    },
    act: ({ page }) => page.getByTestId('chat-send').click(),
    success: (page) => page.getByTestId('conversation').getByText('Vin mâine la zece'),
    requests: ['/chat/ajax/messages'],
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
    known: {
      '/list_cities answers null': 'a town that the map service does not know is chosen all the same',
      '/list_cities answers nothing': 'the same',
    },
  },
  {
    name: 'place of a new advert',
    person: 'ana',
    arrive: async (walker) => {
      await openFormOfFlat(walker);
      await button(walker.page, 'Adaugă adresa').click();
      await walker.page.locator('canvas').waitFor();
    },
    act: async ({ page }) => {
      await page.mouse.click(200, 380);
      // an alert may come first
      await button(page, 'Continuă')
        .last()
        .click({ timeout: 1000 })
        .catch(() => {});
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
      await page.getByRole('button', { name: /^Localitate/ }).click();
    },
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
    act: ({ page }) => page.getByTestId('adress-search-list-item').getByText('4', { exact: true }).click(),
    success: (page) => button(page, 'Numărul casei: 4'),
    requests: ['/get_street'],
  },
  {
    name: 'photo of a new advert',
    person: 'ana',
    arrive: openFormOfFlat,
    act: async ({ page }) => {
      await button(page, 'Adaugă: Foto').click();
      const chooser = page.waitForEvent('filechooser');
      await button(page, 'Alege din galerie').click();
      const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 40, height: 30 } });
      await (await chooser).setFiles({ name: 'foto.png', mimeType: 'image/png', buffer });
    },
    success: (page) => button(page, 'Foto 1'),
    requests: ['/upload/'],
    known: { '/upload/ never comes': 'an upload may pause for longer than the walk waits' },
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
    extras: ['CategoryById'],
  },
  {
    name: 'publication',
    person: 'ana',
    arrive: ({ page, phone }) => fillFireworks(page, phone),
    act: ({ page }) => page.getByTestId('adForm-next-button').click(),
    success: (page) => page.getByText('Anunțul așteaptă verificarea'),
    requests: ['UpsertAd'],
  },
  {
    name: 'draft on the server',
    person: 'ana',
    arrive: async ({ page, phone }) => {
      await fillFireworks(page, phone);
      await page.goBack();
    },
    act: ({ page }) => button(page, 'Continuă mai târziu').click(),
    success: (page) => page.getByRole('heading', { name: 'Anunțurile mele' }),
    requests: ['UpsertDraftAd'],
  },
];
