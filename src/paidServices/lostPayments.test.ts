/*
 * Checks how a purchase is recognised after its answer got lost, by the payments that the wallet
 * has gained since an earlier one. `clientWith` builds a client that serves adverts and a paged
 * list of payments, and the tables run `findRepublished` and the report's `findDoneIds` on it. The
 * remaining tests cover saving reports simultaneously and announcing changed adverts.
 */
import type { ApolloClient } from '@apollo/client';
import { Ad_State } from '@/config/schemaTypes';
import { onOwnAdvertsChange } from '@/state/ownAdverts';
import { actionKinds } from './actionQueue/actionKinds';
import { readReport, saveReport } from './boughtReports';
import { fetchAdverts } from './fetchAdverts';
import { findRepublished } from './findRepublished';

const advert = (id: string, reseted: number) => ({ id, reseted }) as { id: string };
/**
 * At 5 lei each, both adverts together need 10 lei of new payments, one alone needs 5.
 */
const shown = ['1', '2'].map((id) => ({ id, reseted: 100, price: 5 }));

/** The size of a page of payments. */
const PAGE = 2;

/** A wallet with these amounts paid since the earlier payment, all with the same text. */
function clientWith(paid: number[], ads: object[] = [], text = '') {
  const since = paid.map((amount, i) => ({ id: `new ${i}`, amount, products: [{ text }] }));
  // The earlier payment comes last and must not count. Its 35 lei would cover the raised advert in
  // the row without new payments, which expects no ids.
  const transactions = [...since, { id: 'noted', amount: 35 }];
  // Adverts are asked for with `input`, payments without it. Beyond the end of the list a page is
  // empty.
  const query = async ({
    variables: { input, skip = 0 },
  }: {
    variables: { input?: object; skip?: number };
  }) => ({
    data: input
      ? { getAdsByIds: { ads } }
      : { walletTransactionsResponse: { response: { transactions: transactions.slice(skip, skip + PAGE) } } },
  });
  return { query } as unknown as ApolloClient<object>;
}

// The row with several pages has 5 + 1 + 1 + 1 + 2 = 10 lei. The first page holds only 6 of them,
// so stopping there would leave 4 lei missing and find no advert.
test.each<[string, { id: string }[], number[], string[]]>([
  ['paid', [advert('1', 200), advert('2', 200)], [10], ['1', '2']],
  ['not paid', [advert('1', 100), advert('2', 100)], [], []],
  ['paid in part', [advert('1', 200), advert('2', 100)], [5], ['1']],
  ['raised by a schedule, or on another phone', [advert('1', 200), advert('2', 100)], [], []],
  ['paid on more pages than one', [advert('1', 200), advert('2', 200)], [5, 1, 1, 1, 2], ['1', '2']],
  ['paid one by one, whatever was bought before', [advert('1', 200), advert('2', 200)], [5, 5], ['1', '2']],
])('adverts are found to be %s', async (_, ads, paid, ids) => {
  expect(await findRepublished(clientWith(paid, ads), ['1', '2'], { adverts: shown }, ['noted'])).toEqual(
    ids,
  );
});

// A report needs a single payment of its own price: 25 and 10 add up to 35 but don't count. A
// payment with another service's text doesn't either, whereas one with an empty text does.
test.each<[string, number[], string, string[]]>([
  ['paid, beside another service', [5, 35], 'Raport cadastral', ['7']],
  ['paid in the other language', [35], 'Кадастровый отчёт', ['7']],
  ['paid, perhaps, where the wallet has no words', [35], '', ['7']],
  ['not paid, though as much is gone', [25, 10], 'Raport cadastral', []],
  ['not paid, though something else cost as much', [35], 'Etichetă', []],
])('a report is found to be %s', async (_, paid, text, ids) => {
  const client = clientWith(paid, [], text);
  expect(await actionKinds.report.findDoneIds(client, ['7'], { price: 35 }, ['noted'])).toEqual(ids);
});

it('saves two reports that are found at the same time', async () => {
  // Both calls start before either has written. If they didn't wait for each other, both could
  // read the same record, and the later write would drop the other report.
  await Promise.all([saveReport('1', 'report-1'), saveReport('2', 'report-2')]);
  expect(await Promise.all(['1', '2'].map(readReport))).toEqual(['report-1', 'report-2']);
});

it('tells the lists of own adverts about changes after a lost answer', async () => {
  const ads = ['1', '2'].map((id) => ({ id, state: Ad_State.AdStatePublic }));
  const client = {
    query: async () => ({ data: { getAdsByIds: { ads } } }),
  } as unknown as ApolloClient<object>;
  const listen = jest.fn();
  const stop = onOwnAdvertsChange(listen);
  await fetchAdverts(client, ['1', '2']);
  stop();
  // Compares the whole list of calls, so a separate announcement for each advert would fail: two
  // adverts in the same state have to share one.
  expect(listen.mock.calls).toEqual([[{ ids: ['1', '2'], state: Ad_State.AdStatePublic, areRenewed: true }]]);
});
