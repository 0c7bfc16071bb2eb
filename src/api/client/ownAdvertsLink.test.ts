/*
 * Sends operations through `ownAdvertsLink` to a link that answers at once, and compares what
 * listeners of own adverts are told. The cases differ in where the new state comes from, and in
 * whether there is anything to tell.
 */
import { ApolloLink, execute, gql, Observable } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import { type OwnAdvertsChange, onOwnAdvertsChange } from '@/state/ownAdverts';
import { ownAdvertsLink } from './ownAdvertsLink';

const { AdStateHidden, AdStateNeedPay, AdStatePublic } = Ad_State;
const paid = (id: string, state: Ad_State) => ({
  ad: { __typename: 'Advert', id, state },
  transactionInfo: { id: 't1', state: 'PAID' },
});

// Three republished adverts in two states make two announcements, in the order in which the states
// first appear. The favorite is an advert with a state too, but that operation announces nothing.
test.each<[string, object, object | null, Partial<OwnAdvertsChange>[]]>([
  ['HideAds', { hideAds: { ads: [] } }, null, [{ ids: ['1', '2'], state: AdStateHidden }]],
  [
    'RepublishAds',
    {
      republishAds: {
        adsWithTransactions: [paid('1', AdStatePublic), paid('2', AdStateNeedPay), paid('3', AdStatePublic)],
      },
    },
    null,
    [
      { ids: ['1', '3'], state: AdStatePublic, areRenewed: true },
      { ids: ['2'], state: AdStateNeedPay },
    ],
  ],
  ['UpsertFavorite', { upsertFavorite: { __typename: 'Advert', id: '1', state: AdStatePublic } }, null, []],
  ['DeleteAds', { deleteAds: null }, { message: 'no' }, []],
])('%s reports the adverts that it has changed', async (name, data, error, expected) => {
  const told: OwnAdvertsChange[] = [];
  const stop = onOwnAdvertsChange((change) => told.push(change));
  const answer = { data, ...(error && { errors: [error] }) } as never;
  const query = gql`mutation ${name}($input: Input) { change(input: $input) }`;
  const link = ApolloLink.from([ownAdvertsLink, new ApolloLink(() => Observable.of(answer))]);
  // These ids matter to `HideAds`, whose announcement is made from the request because its answer
  // lists no adverts.
  const request = execute(link, { query, variables: { input: { ids: ['1', '2'] } } });
  await new Promise<void>((complete) => request.subscribe({ complete }));
  stop();

  // The match is partial: expected changes may leave out fields such as `adverts`.
  expect(told).toMatchObject(expected);
  expect(told).toHaveLength(expected.length);
});
