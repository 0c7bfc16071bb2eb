/*
 * Tests the hook that gathers adverts, prices and balance for a payment, using a real Apollo
 * client and cache over a fake link. `open` selects adverts and renders the hook, the link records
 * each request in `asked` and answers from `answers`, and `shown` holds the latest result. Setting
 * `failing` to an operation name makes that request fail until it is reset.
 */
import { ApolloClient, ApolloLink, InMemoryCache, Observable } from '@apollo/client';
import { act } from '@testing-library/react';
import { typePolicies } from '@/api/client/cachePolicies';
import type { FlowParams } from '@/config/screenParams';
import { adsMultiActionIds, selectAdverts } from '@/state/paidServices';
import { render } from '@/testing/render';
import { topUps } from './topUps';
import { useConfirmedAdverts } from './useConfirmedAdverts';

/**
 * Fills the remaining advert fields with null, so that the answers have a value for them.
 */
const nothingElse = Object.fromEntries(
  'images price offerType state autoRepublish title posted reseted expire owner subCategory package booster label frame animation animationAndFrame'
    .split(' ')
    .map((field) => [field, null]),
);
const advert = (id: string) => ({ __typename: 'Advert', ...nothingElse, id });
const price = (adId: string, cents: number | null) => ({
  __typename: 'Ad_ProductInfo',
  ...{ adId, price: cents, available: true, title: '', labelId: null, note: '', id: '' },
});

const answers: Record<string, (ids: string[]) => object> = {
  GetUserWalletBalance: () => ({ walletBalance: { cash: 330 } }),
  // the server no longer knows the advert "gone"
  GetSmallAdsByIds: (ids) => ({
    getAdsByIds: { ads: ids.filter((id) => id !== 'gone').map(advert) },
  }),
  ProductInfo: ([id = '']) => ({ productInfo: { product: [price(id, 110)] } }),
  // Prices grow with the position: 110, 220 and 330 cents for three ids. The removed advert gets
  // one too, so a total that wrongly included it would show.
  MultiProductsInfo: (ids) => ({
    multiProductInfo: { product: ids.map((id, i) => price(id, id === 'unpriced' ? null : 110 * (i + 1))) },
  }),
};

let asked: string[];
let failing: string;
/**
 * Replaced at each render, so it has to be read again after every `act`.
 */
let shown: ReturnType<typeof useConfirmedAdverts>;

const link = new ApolloLink(
  ({ operationName, variables: { input } }) =>
    new Observable((observer) => {
      // The operations name their ids differently. The balance has none, which leaves an empty
      // text that `trim` removes from the record.
      const ids = input.ids ?? input.adIds ?? [input.adId];
      asked.push(`${operationName} ${ids.join('+')}`.trim());
      if (operationName === failing) observer.error(new Error('down'));
      else observer.next({ data: answers[operationName]?.(ids) });
      observer.complete();
    }),
);

function Screen({ flow }: { flow?: FlowParams }) {
  shown = useConfirmedAdverts({ flow });
  return null;
}

const open = async (ids: string[], flow?: FlowParams) => {
  selectAdverts(ids);
  // A new cache for each test keeps earlier answers from standing in for requests.
  const client = new ApolloClient({ link, cache: new InMemoryCache({ typePolicies }) });
  await act(async () => {
    render(<Screen flow={flow} />, { client });
  });
};

beforeEach(() => {
  asked = [];
  failing = '';
});

it('adds up whole cents for the loaded adverts, without removed ones', async () => {
  await open(['1', '2', 'gone']);
  // Sorted, because the order in which the requests leave doesn't matter here.
  expect(asked.sort()).toEqual([
    'GetSmallAdsByIds 1+2+gone',
    'GetUserWalletBalance',
    'MultiProductsInfo 1+2+gone',
  ]);
  // 110 + 220 = 330 cents make 3.3, whereas adding 1.1 and 2.2 as fractions gives
  // 3.3000000000000003. The 330 cents of "gone" are left out.
  expect(shown).toMatchObject({ cash: 3.3, totalCount: 3.3, ads: [{ id: '1' }, { id: '2' }] });

  act(() => shown.deleteCardItem('1'));
  expect(shown).toMatchObject({ totalCount: 2.2, ads: [{ id: '2' }] });
  expect(adsMultiActionIds()).toEqual(['2', 'gone']);
  // Removing a card needs no new request: the total falls to 2.2 from the prices already there.
  expect(asked).toHaveLength(3);
});

it('refreshes the prices without deleted adverts, for which the server refuses all of them', async () => {
  await open(['1', '2', 'gone']);
  await act(async () => void (await shown.refresh()));
  expect(asked.at(-1)).toBe('MultiProductsInfo 1+2');
  expect(shown).toMatchObject({ totalCount: 3.3, ads: [{ id: '1' }, { id: '2' }] });
});

it('ignores products without a price, which would be shown as free', async () => {
  await open(['1', 'unpriced']);
  // Only the 110 cents of the first advert count.
  expect(shown.totalCount).toBe(1.1);
  expect(shown.adsPrices.unpriced).toBeUndefined();
});

it('keeps the adverts that it was opened with when others are selected', async () => {
  const onRemoveAdvert = jest.fn();
  await open(['7'], { adIds: ['1', '2'], onRemoveAdvert });
  // The ids in `flow` win over the selection, both at the opening and after a later change. A
  // removal is then reported to the flow's own callback.
  act(() => void selectAdverts(['8']));
  expect(shown.ads.map(({ id }) => id)).toEqual(['1', '2']);
  act(() => shown.deleteCardItem('2'));
  expect(onRemoveAdvert).toHaveBeenCalledWith('2');
});

it('treats the balance as outdated after a top-up until the next answer', async () => {
  await open(['1']);
  failing = 'GetUserWalletBalance';
  await act(async () => {
    // A higher count is the sign of a finished top-up.
    topUps({ count: topUps().count + 1, isAwaited: false });
  });
  // The old balance must not be offered for paying while the new one is unknown. The failure shows
  // up only after the wait below.
  expect(shown.loading).toBe(true);
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(shown.error).toBeTruthy();

  failing = '';
  await act(async () => void (await shown.refetch()));
  expect(shown).toMatchObject({ loading: false, error: undefined, cash: 3.3 });
});

// A single advert is priced through `ProductInfo`, so that is the price request which fails here.
test.each(['GetSmallAdsByIds', 'ProductInfo', 'GetUserWalletBalance'])(
  'nothing can be paid where %s fails, until all is there',
  async (operation) => {
    failing = operation;
    await open(['1']);
    expect(shown.error).toBeTruthy();
    failing = '';
    // One `refetch` has to recover from a failure in whichever of the three requests it was.
    await act(async () => void (await shown.refetch()));
    expect(shown).toMatchObject({ error: undefined, totalCount: 1.1, ads: [{ id: '1' }] });
  },
);
