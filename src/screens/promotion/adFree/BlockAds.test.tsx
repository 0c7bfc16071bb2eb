/*
 * Mounts the ad-free screen with an Apollo client whose link answers from memory, leaves the
 * introduction, ticks the consent while the money is short, and then signals a top-up to check
 * that the pay button is enabled.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act, fireEvent, screen } from '@testing-library/react';
import { topUps } from '@/paidServices/topUps';
import { render } from '@/testing/render';
import { BlockAds } from './BlockAds';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useRoute: () => ({}),
}));

it('keeps the consent while the buyer tops up the wallet', async () => {
  const offer = { __typename: 'BlockAdsInfo', success: true, productInfo: { price: 49 }, subscription: null };
  // The link reads this variable at every request, so a later answer carries the new sum: 1 is
  // short of the price of 49, and 50 covers it.
  let cash = 1;
  const link = new ApolloLink(() =>
    Observable.of({ data: { blockAdsInfo: { ...offer, dateFrom: '1', dateEnd: '30', cash } } }),
  );
  render(<BlockAds />, { client: new ApolloClient({ link, cache: new InMemoryCache() }) });
  fireEvent.click(await screen.findByRole('button', { name: 'Activați' }));
  fireEvent.click(screen.getByRole('checkbox'));

  cash = 50;
  await act(async () => {
    topUps({ count: topUps().count + 1, isAwaited: false });
  });
  expect(await screen.findByRole('button', { name: 'Achită' })).toHaveProperty('disabled', false);
});
