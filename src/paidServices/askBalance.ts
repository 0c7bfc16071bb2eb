/*
 * Reads the wallet's cash from the network and converts it from cents to lei.
 */
import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { GET_USER_WALLET_BALANCE } from '@/api/rest/wallet';
import { HostsName } from '@/config/backends';
import { formatCents } from '@/config/utils/formatCents';

/** What the wallet holds now, in lei. */
export async function askBalance(client: ApolloClient<object>) {
  const { data } = await client.query({
    query: GET_USER_WALLET_BALANCE,
    variables: { input: {} },
    context: { host: HostsName.zidaveZa },
    fetchPolicy: 'network-only',
  });
  // Tests the object, not `cash`: an empty wallet returns 0, while a missing answer must not pass
  // for one.
  if (!data.walletBalance) throw unanswered();
  return formatCents(data.walletBalance.cash);
}
