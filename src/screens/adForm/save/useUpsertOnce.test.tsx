/*
 * Runs the hook against an imitated server: an Apollo link that keeps one seller's adverts in
 * `adverts` and counts the saves of each. The tests steer it through `connection` and
 * `failingLists`, and `openForm` stands for a visit to the form, with a stored draft if one is
 * passed. A repeated save has to raise `saves` of the same advert, while a new entry means that a
 * second advert was created. These variables are shared by all tests, so each test sets those it
 * depends on.
 */
import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { type AdFormVars, FeatureTypeId, initialCreationVars } from '@/config/adForm';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { AdUpsertType, useUpsertOnce } from './useUpsertOnce';

/** The adverts of a seller, which all look the same. */
let adverts: { id: string; saves: number }[] = [];
const prices: Record<string, unknown> = {};
let connection: 'works' | 'is cut' | 'loses the answer' | 'is slow' = 'works';
/** How many of the next requests for the seller's adverts fail. */
let failingLists = 0;

/**
 * Title, photos and subcategory are the same for all, so only the id and the price tell adverts
 * apart.
 */
const listed = ({ id }: { id: string }) => ({
  __typename: 'Advert',
  id,
  title: '',
  posted: Date.now() / 1000,
  subCategory: { __typename: 'Category', id: 659 },
  price: { __typename: 'FeatureValue', value: prices[id] ?? null },
  images: null,
});

const gateway = new ApolloLink(
  ({ operationName, variables }) =>
    new Observable((observer) => {
      if (operationName === 'CabinetAds') {
        // Counts on below zero: from 2, the next two requests leave 1 and 0 and fail, and the
        // third leaves -1 and is answered.
        failingLists -= 1;
        if (failingLists >= 0) return observer.error(new Error('Network request failed'));
        const { skip, limit } = variables.input.pagination;
        // New adverts are added at the end, so the reversed list has the latest first, as the hook
        // expects.
        const page = adverts.toReversed().slice(skip, skip + limit);
        observer.next({ data: { cabinetAds: { ads: page.map(listed) } } });
        return observer.complete();
      }
      // Fails before anything is stored, unlike a lost answer.
      if (connection === 'is cut') return observer.error(new Error('Network request failed'));
      // A new advert gets the next number: after four adverts it is '5'.
      const id = variables.input.id ?? String(adverts.length + 1);
      prices[id] = variables.input.features[0]?.value;
      const known = adverts.find((advert) => advert.id === id);
      if (known) known.saves += 1;
      else adverts.push({ id, saves: 1 });
      // The advert is stored by now, so the client sees a failure of a save that has worked. Only
      // one answer is lost, and the next request gets through.
      if (connection === 'loses the answer') {
        connection = 'works';
        return observer.error(new Error('Network request failed'));
      }
      const answer = () => {
        observer.next({ data: { upsertAd: { __typename: 'Advert', id } } });
        observer.complete();
      };
      // The result of this function is taken as the observable's cleanup, so `void` keeps the
      // timer's id out of it.
      return connection === 'is slow' ? void setTimeout(answer, 50) : answer();
    }),
);

/**
 * The same subcategory as in `listed`, or no advert would ever match a sent one.
 */
const newAdvert = { ...initialCreationVars, subcategory: { id: '659', title: '', url: '' } };

async function openForm(advert: AdFormVars = newAdvert) {
  const client = new ApolloClient({
    link: gateway,
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { fetchPolicy: 'no-cache' } },
  });
  setAdFormVars(advert);
  const { result, unmount } = renderHook(
    () =>
      useUpsertOnce({
        variables: setAdFormVars(),
        changeVariables: (members: Partial<AdFormVars>) => patch(setAdFormVars, members),
      }),
    {
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    },
  );
  // the form loads the earlier adverts when it opens
  await act(async () => {});
  const publish = (price?: number) => {
    const features = price ? [{ id: Number(FeatureTypeId.PRICE), value: { value: price } }] : [];
    return result.current({ features }, AdUpsertType.Public).catch(() => 'failed');
  };
  return { publish, leave: unmount };
}

it('creates one advert when a save is repeated, and changes no similar ones', async () => {
  adverts = [{ id: '1', saves: 1 }];
  const { publish } = await openForm();
  connection = 'is cut';
  expect(await act(() => publish())).toBe('failed');
  connection = 'works';
  await act(() => publish());
  expect(adverts).toEqual([
    { id: '1', saves: 1 },
    { id: '2', saves: 1 },
  ]);

  // Advert 3 is created but its answer is lost. The hook finds it in the list and saves it again
  // by its id, so this one press succeeds with two saves.
  const { publish: publishNext } = await openForm();
  connection = 'loses the answer';
  expect(await act(() => publishNext())).toMatchObject({ id: '3' });
  expect(adverts.map(({ saves }) => saves)).toEqual([1, 1, 2]);
});

it('saves nothing while the earlier adverts are unknown: a retry could create a second advert', async () => {
  adverts = ['1', '2', '3', '4'].map((id) => ({ id, saves: 1 }));
  // Fails the load on opening and its repetition during the first press, which therefore ends
  // before sending anything.
  failingLists = 2;
  const { publish } = await openForm();
  connection = 'loses the answer';
  expect(await act(() => publish())).toBe('failed');
  expect(adverts).toHaveLength(4);
  // The answer is still to be lost, as the first press never got that far. Hence 5 is created,
  // found and saved a second time.
  expect(await act(() => publish())).toMatchObject({ id: '5' });
  expect(adverts.map(({ saves }) => saves)).toEqual([1, 1, 1, 1, 2]);
});

it('publishing the draft of an advert that is still being saved changes that advert', async () => {
  adverts = [];
  connection = 'is slow';
  const form = await openForm();
  const first = form.publish();
  // Can be read without waiting for the save, because the hook stores the unanswered save in the
  // variables before its first `await`.
  const draft = setAdFormVars();
  form.leave();

  const { publish } = await openForm(draft);
  // The hook waits for the outcome of the first save, gets id 1 from it and changes that advert.
  await act(() => publish());
  await first;
  // This form doesn't continue the draft, so the same content has to become an advert of its own.
  const { publish: publishAlike } = await openForm();
  await act(() => publishAlike());
  expect(adverts).toEqual([
    { id: '1', saves: 2 },
    { id: '2', saves: 1 },
  ]);
});

it('creates no second advert when the changed draft is sent and its answer is lost too', async () => {
  // the saves of these were answered
  const others = ['1', '2', '3', '4', '5'].map((id) => ({ id, saves: 1 }));
  // A copy, since the server adds to `adverts` while the expected list is built from `others`.
  adverts = [...others];
  connection = 'works';
  const form = await openForm();
  connection = 'loses the answer';
  // Set after opening, so the earlier adverts are known and the failure hits the search that
  // follows the lost answer.
  failingLists = 1;
  expect(await act(() => form.publish(100))).toBe('failed');
  const draft = setAdFormVars();
  form.leave();

  const { publish } = await openForm(draft);
  connection = 'loses the answer';
  // Advert 6 is recognised by its price of 100 and changed to 200, but this answer is lost too. As
  // its id was known, the hook rejects without another search.
  expect(await act(() => publish(200))).toBe('failed');
  // The price is 200 now, so the description of the second save has to match. It leaves 6 out of
  // the earlier adverts, or 6 would be ruled out.
  expect(await act(() => publish(200))).toMatchObject({ id: '6' });
  expect(adverts).toEqual([...others, { id: '6', saves: 3 }]);
});

it('finds a created advert below pages of others that were published since', async () => {
  const others = Array.from({ length: 45 }, (_, i) => ({ id: `other ${i}`, saves: 1 }));
  adverts = others.slice(0, 10);
  const { publish } = await openForm();
  connection = 'loses the answer';
  failingLists = 1;
  expect(await act(() => publish(300))).toBe('failed');
  // These 35 come after advert 11, so they stand above it in the list.
  adverts.push(...others.slice(10));
  expect(await act(() => publish(300))).toMatchObject({ id: '11' });
  expect(adverts).toHaveLength(others.length + 1);
});
