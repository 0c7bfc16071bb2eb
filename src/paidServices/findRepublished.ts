import type { ApolloClient } from '@apollo/client';
import { fetchAdverts } from './fetchAdverts';
import { shortageOf, sumOfLei } from './money';
import { fetchPaymentsSince } from './payments';

/** The adverts and prices in lei that the seller has confirmed. */
export type ShownRepublication = {
  adverts: { id: string; reseted?: string | number | null; price: number }[];
};

/** The adverts that were republished after the seller had confirmed them, if the new payments cover their prices. */
export async function findRepublished(
  client: ApolloClient<object>,
  ids: string[],
  { adverts }: ShownRepublication,
  earlierIds: string[],
) {
  const [now, paid] = await Promise.all([fetchAdverts(client, ids), fetchPaymentsSince(client, earlierIds)]);
  const shownOf = (adId: string) => adverts.find(({ id }) => id === adId);
  const raised = now.filter(({ id, reseted }) => Number(reseted) > Number(shownOf(id)?.reseted ?? 0));
  // an automatic republication raises adverts too, so the payments have to cover the prices
  const price = sumOfLei(raised.map(({ id }) => shownOf(id)?.price ?? 0));
  return shortageOf(price, sumOfLei(paid.map(({ amount }) => amount))) === 0
    ? raised.map(({ id }) => id)
    : [];
}
