import { button, type Screen, type Walker } from './screen.ts';

const openReviews = ({ phone }: Walker, userLogin: string) =>
  phone.open('seller-profile', { userLogin, screen: 'reviews' });

async function deleteBy({ page }: Walker, name: string) {
  await button(page, name).click();
  await page.getByTestId('modal-activate-button').click();
}

export const sellersScreens: Screen[] = [
  {
    name: 'seller',
    act: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    success: (page) => page.getByTestId('seller-ad-0'),
    requests: ['getAccountByLogin', 'GetProfileAds'],
    extras: ['profile', 'GetBoostersChunks', 'RegisterBoosterImpression'],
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
    arrive: async (walker) => {
      const { page } = walker;
      await openReviews(walker, 'casa-noua');
      await page.getByTestId('review-star-4').click();
      await page.getByTestId('review-text').fill('Agent punctual');
    },
    act: ({ page }) => page.getByTestId('review-send').click(),
    again: async ({ page }) => {
      await button(page, 'Închide').last().click();
      await page.getByTestId('review-send').click();
    },
    success: (page) => page.getByText('Recenzia a fost adăugată'),
    requests: ['UpsertReview'],
    extras: ['ReviewsTopic', 'ReviewsList'],
  },
  {
    name: 'answer to a review',
    person: 'ion',
    arrive: async (walker) => {
      const { page } = walker;
      await openReviews(walker, 'ion');
      await page.getByRole('button', { name: 'Răspunde' }).first().click();
      await page.getByTestId('review-answer-text').fill('Vă așteptăm din nou');
    },
    act: ({ page }) => page.getByTestId('review-answer-send').click(),
    success: (page) => page.getByTestId(/^review-5/).getByText('Vă așteptăm din nou'),
    requests: ['UpsertResponse'],
  },
  {
    name: 'deletion of a review',
    person: 'ana',
    arrive: async (walker) => {
      await openReviews(walker, 'motors');
      // who may write is known with the numbers
      await walker.page.getByText(/^\d+ recenzi/).waitFor();
    },
    act: (walker) => deleteBy(walker, 'Șterge: Recenzia dvs.'),
    success: (page) => page.getByTestId('review-form'),
    requests: ['DeleteReview'],
    extras: ['ReviewsTopic'],
  },
  {
    name: 'deletion of an answer',
    person: 'ion',
    arrive: (walker) => openReviews(walker, 'ion'),
    act: (walker) => deleteBy(walker, 'Șterge: motors'),
    success: (page) => button(page, 'Răspunde: motors'),
    requests: ['DeleteResponse'],
  },
  {
    name: 'refusal of all reviews',
    person: 'ana',
    arrive: (walker) => openReviews(walker, 'ana'),
    act: ({ page }) => page.getByTestId('reviews-switch').click(),
    success: (page) => page.getByText('Recenziile sunt dezactivate'),
    requests: ['UpdateUserPolicy'],
  },
  {
    name: 'reaction to a review',
    // has judged none so far
    person: 'nou',
    arrive: (walker) => openReviews(walker, 'ion'),
    act: ({ page }) => page.locator('button[aria-label^="Utilă"]:enabled').first().click(),
    success: (page) =>
      page
        .getByTestId(/^review-\d/)
        .first()
        .locator('[aria-label^="Utilă"][aria-pressed=true]'),
    requests: ['InsertReaction'],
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
    changes: true,
    extras: ['/company?'],
  },
];
