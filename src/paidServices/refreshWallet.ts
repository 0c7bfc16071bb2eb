import type { ApolloClient } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';

const walletQuery = getOperationName(GET_USER_WALLET_INFO);

/** After a payment: the wallet shows in the cabinet, which may be in front by now. */
export const refreshWallet = (client: ApolloClient<object>) =>
  client.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => queryName === walletQuery,
  });
