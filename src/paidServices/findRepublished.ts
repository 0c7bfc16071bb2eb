import type { ApolloClient } from '@apollo/client';
import { askAdverts } from './askAdverts';
import { askBalance } from './askBalance';
import { shortageOf, sumOfLei } from './money';

/** What the seller was shown, in lei. */
export type ShownRepublication = {
  adverts: { id: string; reseted?: string | number | null; price: number }[];
  cash: number;
};

type Scheduled = {
  autoRepublish?: { enabled?: boolean | null } | null;
  package?: { autoRepublish?: { enable?: boolean | null } | null } | null;
};

const hasSchedule = ({ autoRepublish, package: bought }: Scheduled) =>
  !!autoRepublish?.enabled || !!bought?.autoRepublish?.enable;

/** Which adverts have been republished, and paid for, since the seller was shown them with this balance. */
export async function findRepublished(
  client: ApolloClient<object>,
  ids: string[],
  { adverts, cash }: ShownRepublication,
) {
  const [now, cashNow] = await Promise.all([askAdverts(client, ids), askBalance(client)]);
  const spent = shortageOf(cash, cashNow);
  const shownOf = (adId: string) => adverts.find(({ id }) => id === adId);
  const raised = now.filter(({ id, reseted }) => Number(reseted) > Number(shownOf(id)?.reseted ?? 0));
  const isSpent = shortageOf(sumOfLei(raised.map(({ id }) => shownOf(id)?.price ?? 0)), spent) === 0;
  // topped up since, the wallet tells nothing: the advert does, unless a schedule raises it too
  const paid = cashNow > cash ? raised.filter((advert) => !hasSchedule(advert)) : [];
  return (isSpent ? raised : paid).map(({ id }) => id);
}
