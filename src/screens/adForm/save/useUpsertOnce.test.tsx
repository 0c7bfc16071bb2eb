import { ApolloClient, ApolloLink, ApolloProvider, InMemoryCache, Observable } from '@apollo/client';
import { act, renderHook } from '@testing-library/react';
import { type AdFormVars, initialCreationVars } from '@/config/adForm';
import { setAdFormVars } from '@/state/adForm';
import { patch } from '@/state/change';
import { AdUpsertType, useUpsertOnce } from './useUpsertOnce';

/** The adverts of a seller, all alike. */
let adverts: { id: string; saves: number }[] = [];
let connection: 'works' | 'is cut' | 'loses the answer' = 'works';

const listed = ({ id }: { id: string }) => ({
  __typename: 'Advert',
  id,
  title: '',
  posted: Date.now() / 1000,
  subCategory: { __typename: 'Category', id: 659 },
  price: null,
  images: null,
});

const gateway = new ApolloLink(
  ({ operationName, variables }) =>
    new Observable((observer) => {
      if (operationName === 'CabinetAds') {
        observer.next({ data: { cabinetAds: { ads: adverts.map(listed) } } });
        return observer.complete();
      }
      if (connection === 'is cut') return observer.error(new Error('Network request failed'));
      const id = variables.input.id ?? String(adverts.length + 1);
      const known = adverts.find((advert) => advert.id === id);
      if (known) known.saves += 1;
      else adverts.push({ id, saves: 1 });
      if (connection === 'loses the answer') {
        connection = 'works';
        return observer.error(new Error('Network request failed'));
      }
      observer.next({ data: { upsertAd: { __typename: 'Advert', id } } });
      return observer.complete();
    }),
);

async function openForm() {
  const client = new ApolloClient({
    link: gateway,
    cache: new InMemoryCache(),
    defaultOptions: { mutate: { fetchPolicy: 'no-cache' } },
  });
  setAdFormVars({ ...initialCreationVars, subcategory: { id: '659', title: '', url: '' } });
  const { result } = renderHook(
    () =>
      useUpsertOnce({
        variables: setAdFormVars(),
        changeVariables: (members: Partial<AdFormVars>) => patch(setAdFormVars, members),
      }),
    {
      wrapper: ({ children }) => <ApolloProvider client={client}>{children}</ApolloProvider>,
    },
  );
  // the form learns what is there while it is filled in
  await act(async () => {});
  return () => act(() => result.current({ features: [] }, AdUpsertType.Public).catch(() => 'failed'));
}

it('sends an advert that got lost again, and leaves those alone that look like it', async () => {
  adverts = [{ id: '1', saves: 1 }];
  const publish = await openForm();
  connection = 'is cut';
  expect(await publish()).toBe('failed');
  connection = 'works';
  await publish();
  expect(adverts).toEqual([
    { id: '1', saves: 1 },
    { id: '2', saves: 1 },
  ]);

  const publishNext = await openForm();
  connection = 'loses the answer';
  expect(await publishNext()).toMatchObject({ id: '3' });
  expect(adverts.map(({ saves }) => saves)).toEqual([1, 1, 2]);
});
