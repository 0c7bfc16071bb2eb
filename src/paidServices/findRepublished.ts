import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { GET_USER_WALLET_BALANCE } from '@/api/rest/wallet';
import { HostsName } from '@/config/backends';
import { formatCents } from '@/config/utils/formatCents';
import { askAdverts } from './askAdverts';
import { shortageOf, sumOfLei } from './money';
import type { PaidAdvert } from './useGetCachedData';

/** Two screens sell it, and neither may take the money again before it is known what became of the other's. */
export const REPUBLICATION = 'republication';

type Shown = {
  ads: PaidAdvert[];
  cash: number;
  /** Of each advert's republication, in lei. */
  priceOf: (adId: string) => number;
};

type Scheduled = {
  autoRepublish?: { enabled?: boolean | null } | null;
  package?: { autoRepublish?: { enable?: boolean | null } | null } | null;
};

const hasSchedule = ({ autoRepublish, package: bought }: Scheduled) =>
  !!autoRepublish?.enabled || !!bought?.autoRepublish?.enable;

/** Which adverts have been republished, and paid for, since the seller was shown them with this balance. */
export async function findRepublished(client: ApolloClient<object>, { ads, cash, priceOf }: Shown) {
  const [now, balance] = await Promise.all([
    askAdverts(
      client,
      ads.flatMap(({ id }) => id ?? []),
    ),
    client.query({
      query: GET_USER_WALLET_BALANCE,
      variables: { input: {} },
      context: { host: HostsName.zidaveZa },
      fetchPolicy: 'network-only',
    }),
  ]);
  if (!balance.data.walletBalance) throw unanswered();
  const cashNow = formatCents(balance.data.walletBalance.cash);
  const spent = shortageOf(cash, cashNow);
  const raised = now.filter(({ id, reseted }) => {
    const shown = ads.find((advert) => advert.id === id);
    return Number(reseted) > Number(shown?.reseted ?? 0);
  });
  const isSpent = shortageOf(sumOfLei(raised.map(({ id }) => priceOf(id))), spent) === 0;
  // topped up since, the wallet tells nothing: the advert does, unless a schedule raises it too
  const paid = cashNow > cash ? raised.filter((advert) => !hasSchedule(advert)) : [];
  return (isSpent ? raised : paid).map(({ id }) => id);
}
