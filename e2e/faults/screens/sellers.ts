import { button, type Screen } from './screen.ts';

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
    arrive: async ({ page, phone }) => {
      await phone.open('seller-profile', { userLogin: 'casa-noua', screen: 'reviews' });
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
    arrive: async ({ page, phone }) => {
      await phone.open('seller-profile', { userLogin: 'ion', screen: 'reviews' });
      await page.getByRole('button', { name: 'Răspunde' }).first().click();
      await page.getByTestId('review-answer-text').fill('Vă așteptăm din nou');
    },
    act: ({ page }) => page.getByTestId('review-answer-send').click(),
    success: (page) => page.getByTestId(/^review-5/).getByText('Vă așteptăm din nou'),
    requests: ['UpsertResponse'],
  },
  {
    name: 'reaction to a review',
    // has judged none so far
    person: 'nou',
    arrive: ({ phone }) => phone.open('seller-profile', { userLogin: 'ion', screen: 'reviews' }),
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
    extras: ['/company?'],
  },
];
