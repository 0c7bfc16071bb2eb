import type { ApolloClient } from '@apollo/client';
import { askAdverts } from './askAdverts';
import { shortageOf, sumOfLei } from './money';
import { askPaidSince } from './payments';

/** What the seller was shown, in lei. */
export type ShownRepublication = {
  adverts: { id: string; reseted?: string | number | null; price: number }[];
};

/** Which adverts have been republished since the seller was shown them, and paid for since those payments were noted. */
export async function findRepublished(
  client: ApolloClient<object>,
  ids: string[],
  { adverts }: ShownRepublication,
  noted: string[],
) {
  const [now, paid] = await Promise.all([askAdverts(client, ids), askPaidSince(client, noted)]);
  const shownOf = (adId: string) => adverts.find(({ id }) => id === adId);
  const raised = now.filter(({ id, reseted }) => Number(reseted) > Number(shownOf(id)?.reseted ?? 0));
  // a schedule raises adverts too
  const price = sumOfLei(raised.map(({ id }) => shownOf(id)?.price ?? 0));
  return shortageOf(price, sumOfLei(paid.map(({ amount }) => amount))) === 0
    ? raised.map(({ id }) => id)
    : [];
}
