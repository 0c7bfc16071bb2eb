/*
 * Runs `findRepublished` and `askAdverts` against hand-made clients, whose `query` returns fixed
 * data instead of using the network. The last test also subscribes to the changes of own adverts,
 * to see what `askAdverts` announces.
 */
import type { ApolloClient } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import { onOwnAdvertsChange } from '@/state/ownAdverts';
import { askAdverts } from './askAdverts';
import { findRepublished } from './findRepublished';

const advert = (id: string, reseted: number, enabled = false) =>
  ({ id, reseted, autoRepublish: { enabled } }) as unknown as { id: string };
/**
 * Both adverts were confirmed at 100. An answer with 200 counts as raised; one with 100 doesn't,
 * as the comparison is strict.
 */
const shown = ['1', '2'].map((id) => ({ id, reseted: 100, price: 5 }));

test.each<[string, { id: string }[], number, string[]]>([
  ['paid', [advert('1', 200), advert('2', 200)], 1000, ['1', '2']],
  ['not paid', [advert('1', 100), advert('2', 100)], 2000, []],
  ['paid in part', [advert('1', 200), advert('2', 100)], 1500, ['1']],
  ['raised before, not paid', [advert('1', 200), advert('2', 100)], 2000, []],
  ['raised by a schedule alone', [advert('1', 200, true), advert('2', 100)], 1600, []],
  ['paid, and the wallet topped up', [advert('1', 200), advert('2', 200)], 9000, ['1', '2']],
  ['scheduled, and the wallet topped up', [advert('1', 200, true), advert('2', 100)], 9000, []],
])('adverts are found to be %s', async (_, ads, cash, ids) => {
  // One function stands for both servers: variables with `ids` get the adverts, others the wallet.
  const query = async ({ variables }: { variables: { input: { ids?: string[] } } }) => ({
    data: variables.input.ids ? { getAdsByIds: { ads } } : { walletBalance: { cash } },
  });
  const client = { query } as unknown as ApolloClient<object>;
  expect(await findRepublished(client, ['1', '2'], { adverts: shown, cash: 20 })).toEqual(ids);
});

it('tells the lists of own adverts what a lost answer would have told them', async () => {
  const ads = [{ id: '1', state: Ad_State.AdStatePublic }];
  const client = {
    query: async () => ({ data: { getAdsByIds: { ads } } }),
  } as unknown as ApolloClient<object>;
  const listen = jest.fn();
  const stop = onOwnAdvertsChange(listen);
  await askAdverts(client, ['1']);
  // Unsubscribes before the assertion, so that a failed one leaves no listener behind.
  stop();
  expect(listen).toHaveBeenCalledWith({ ids: ['1'], state: Ad_State.AdStatePublic, areRenewed: true });
});
