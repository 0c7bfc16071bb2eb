/*
 * Covers the pages of sellers and companies, following them, and the whole life of a review:
 * writing, answering, rating, deleting and switching reviews off. The user of each entry is chosen
 * for their relation to the profile, for example ion answers reviews on his own profile while ana
 * writes on someone else's. Success is often the opposite control, such as a pressed star, or a
 * form that is offered again after a deletion.
 */
import type { Fixtures } from '../../fixtures.ts';
import { button } from '../../phone.ts';
import type { Screen } from './screen.ts';

/**
 * Opens the profile directly on its reviews, so the entries don't depend on the profile's adverts.
 */
const openReviews = ({ phone }: Fixtures, userLogin: string) =>
  phone.open('seller-profile', { userLogin, screen: 'reviews' });

/**
 * Both presses belong to the main action: the first only opens the dialog, and the request follows
 * its confirmation. A repeated attempt thus opens the dialog anew.
 */
async function deleteBy({ page }: Fixtures, name: string) {
  await button(page, name).click();
  await page.getByTestId('modal-activate-button').click();
}

export const sellersScreens: Screen[] = [
  {
    name: "a seller's profile",
    act: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    success: (page) => page.getByTestId('seller-ad-0'),
    requests: ['getAccountByLogin', 'GetProfileAds'],
    optionalRequests: ['profile', 'GetBoostersChunks', 'RegisterBoosterImpression'],
  },
  {
    name: 'following a seller',
    user: 'ion',
    prepare: ({ phone }) => phone.open('seller-profile', { userLogin: 'motors' }),
    act: ({ page }) => page.getByTestId('seller-star').click(),
    // The star exists before and after the action, so its pressed state has to be part of the
    // selector.
    success: (page) => page.locator('[data-testid=seller-star][aria-pressed=true]'),
    requests: ['UpsertSubscription'],
  },
  {
    name: 'writing a review',
    user: 'ana',
    prepare: async (fixtures) => {
      const { page } = fixtures;
      // Writes about casa-noua, because ana already has a review of motors, the one that another
      // entry deletes.
      await openReviews(fixtures, 'casa-noua');
      await page.getByTestId('review-star-4').click();
      await page.getByTestId('review-text').fill('Agent punctual');
    },
    act: ({ page }) => page.getByTestId('review-send').click(),
    // The message about the failure has to be closed before the form can be used. The stars and
    // the text are not entered again, so the form must have kept them.
    retry: async ({ page }) => {
      await button(page, 'Închide').last().click();
      await page.getByTestId('review-send').click();
    },
    success: (page) => page.getByText('Recenzia a fost adăugată'),
    requests: ['UpsertReview'],
    optionalRequests: ['ReviewsTopic', 'ReviewsList'],
  },
  {
    name: 'answering a review',
    user: 'ion',
    prepare: async (fixtures) => {
      const { page } = fixtures;
      await openReviews(fixtures, 'ion');
      await page.getByRole('button', { name: 'Răspunde' }).first().click();
      await page.getByTestId('review-answer-text').fill('Vă așteptăm din nou');
    },
    act: ({ page }) => page.getByTestId('review-answer-send').click(),
    // Looks for the answer inside a review whose test id begins with review-5. The answer's own
    // field, review-answer-text, doesn't match this pattern.
    success: (page) => page.getByTestId(/^review-5/).getByText('Vă așteptăm din nou'),
    requests: ['UpsertResponse'],
  },
  {
    name: 'deleting a review',
    user: 'ana',
    prepare: async (fixtures) => {
      await openReviews(fixtures, 'motors');
      // the user's right to write a review comes with the number of reviews
      await fixtures.page.getByText(/^\d+ recenzi/).waitFor();
    },
    act: (fixtures) => deleteBy(fixtures, 'Șterge: Recenzia dvs.'),
    // The form comes back only when the user may write a review again, so it proves more than the
    // missing text would.
    success: (page) => page.getByTestId('review-form'),
    requests: ['DeleteReview'],
    optionalRequests: ['ReviewsTopic'],
  },
  {
    name: 'deleting an answer to a review',
    user: 'ion',
    prepare: (fixtures) => openReviews(fixtures, 'ion'),
    act: (fixtures) => deleteBy(fixtures, 'Șterge: motors'),
    // Once the answer is gone, the review from motors offers to be answered again.
    success: (page) => button(page, 'Răspunde: motors'),
    requests: ['DeleteResponse'],
  },
  {
    name: 'switching reviews off',
    user: 'ana',
    prepare: (fixtures) => openReviews(fixtures, 'ana'),
    act: ({ page }) => page.getByTestId('reviews-switch').click(),
    success: (page) => page.getByText('Recenziile sunt dezactivate'),
    requests: ['UpdateUserPolicy'],
  },
  {
    name: 'rating a review',
    // a user without reactions
    user: 'nou',
    prepare: (fixtures) => openReviews(fixtures, 'ion'),
    // Skips buttons that are disabled, which a click would otherwise wait for until it times out.
    act: ({ page }) => page.locator('button[aria-label^="Utilă"]:enabled').first().click(),
    // The digit after the dash keeps out test ids such as review-form or review-star-4, so first()
    // is a review and not a part of the form.
    success: (page) =>
      page
        .getByTestId(/^review-\d/)
        .first()
        .locator('[aria-label^="Utilă"][aria-pressed=true]'),
    requests: ['InsertReaction'],
  },
  {
    name: "a company's page",
    act: ({ phone }) => phone.open('company-page', { companyId: 'c0a70000-0000-4000-8000-000000000003' }),
    success: (page) => page.getByTestId('company-ad-0'),
    requests: ['/company?'],
  },
  {
    name: 'following a company',
    user: 'ion',
    prepare: ({ phone }) => phone.open('company-page', { companyId: 'c0a70000-0000-4000-8000-000000000003' }),
    act: ({ page }) => page.getByTestId('company-star').click(),
    // Following a seller uses a named operation, but this is a path, which doesn't tell a change
    // from a read. That is why this entry sets changes.
    success: (page) => page.locator('[data-testid=company-star][aria-pressed=true]'),
    requests: ['/user/subscriptions?'],
    changes: true,
    optionalRequests: ['/company?'],
  },
];
