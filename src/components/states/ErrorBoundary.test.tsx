/*
 * Checks what happens when a part of a page throws while rendering: the rest stays, the error is
 * reported, and the part comes back with new data. The first test changes the boundary's
 * `subject`, the second presses the retry button of a block whose data comes from a query. Both
 * break `Price` by giving it a number.
 */
import { ApolloClient, ApolloLink, gql, InMemoryCache, Observable, useQuery } from '@apollo/client';
import { fireEvent, screen, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { typePolicies } from '@/api/client/cachePolicies';
import { i18n } from '@/i18n/i18n';
import { captureException } from '@/platform/errorReporter';
import { render } from '@/testing/render';
import { BlockBoundary } from './BlockBoundary';
import { ErrorBoundary } from './ErrorBoundary';

// The mock keeps the calls, so that the test can count the reports.
jest.mock('@/platform/errorReporter', () => ({ captureException: jest.fn() }));

const page = (content: ReactNode) => (
  <>
    {content}
    the rest
  </>
);

/** A number instead of the expected text. */
const odd = 250 as unknown as string;
/**
 * A number has no `trim`, so `odd` makes this throw a `TypeError` during rendering.
 */
const Price = ({ value }: { value: string }) => value.trim();

// React logs every caught error
beforeEach(() => jest.spyOn(console, 'error').mockImplementation());

it('removes a part that throws, reports it once, and renders the next subject', () => {
  const card = (value: string) =>
    page(
      <ErrorBoundary place="card" subject={value}>
        <Price value={value} />
      </ErrorBoundary>,
    );
  // The surrounding text is all that is left, as no `Failure` is given.
  const { container, rerender } = render(card(odd));
  expect(container.textContent).toBe('the rest');
  // The subject is still 250, so the boundary stays failed and doesn't try `Price` again. A second
  // try would add a second report.
  rerender(card(odd));
  expect(jest.mocked(captureException).mock.calls).toEqual([
    [expect.any(TypeError), expect.objectContaining({ tags: { place: 'card' } })],
  ]);
  // A different subject resets the boundary, and its children are rendered again.
  rerender(card('250 €'));
  expect(container.textContent).toBe('250 €the rest');
});

const PRICE = gql`query Price { price }`;
const FAVOURITES = gql`query Favourites { favorites { favorites { id } } }`;

const PriceBlock = () => <Price value={useQuery(PRICE).data?.price ?? ''} />;
const Favourites = () => useQuery(FAVOURITES).data?.favorites.favorites.length ?? null;

it('refetches the answer that broke a block, but not the lists of other screens', async () => {
  // The first request gets the number that breaks the block, the second one the text that repairs
  // it.
  const prices = [odd, '250 €'];
  const asked: string[] = [];
  const link = new ApolloLink(({ operationName }) => {
    asked.push(operationName);
    const rows = [1, 2, 3].map((id) => ({ __typename: 'Favourite', id }));
    const favorites = { __typename: 'Favourites', favorites: rows };
    return Observable.of({ data: operationName === 'Price' ? { price: prices.shift() } : { favorites } });
  });
  const client = new ApolloClient({ cache: new InMemoryCache({ typePolicies }), link });
  const { container } = render(
    <>
      <BlockBoundary place="block">
        <PriceBlock />
      </BlockBoundary>
      <Favourites />
    </>,
    { client },
  );
  // The button appears only after the first answer has arrived and broken the block, hence
  // `findByText`.
  fireEvent.click(await screen.findByText(i18n.t('repeat')));
  // The 3 at the end is the number of favourites, rendered next to the block.
  await waitFor(() => expect(container.textContent).toBe('250 €3'));
  // The last entry comes from the retry. A second `Favourites` would mean that a query outside of
  // the block was sent again.
  expect(asked).toEqual(['Price', 'Favourites', 'Price']);
});
