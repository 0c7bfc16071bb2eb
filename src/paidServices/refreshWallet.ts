import type { ApolloClient, DocumentNode } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { GET_AD_PRODUCT_SETTINGS_INFO } from '@/api/rest/adProduct';
import { GET_CADASTR_INFO } from '@/api/rest/cadastre';
import { GET_USER_WALLET_BALANCE, GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { GetAdProductSettingsDocument, GetBoostersSettingsDocument } from '@/graphql/generated';

const askAnew = (client: ApolloClient<object>, documents: DocumentNode[]) => {
  const names = documents.map(getOperationName);
  client.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => names.includes(queryName ?? null),
  });
};

/** After a payment: the wallet shows in the cabinet, which may be in front by now. */
export const refreshWallet = (client: ApolloClient<object>) => askAnew(client, [GET_USER_WALLET_INFO]);

/** For paid screens that stay open while what they show of the wallet and of running services is no longer true. */
export const refreshOffers = (client: ApolloClient<object>) =>
  askAnew(client, [
    GET_USER_WALLET_BALANCE,
    GetBoostersSettingsDocument,
    GetAdProductSettingsDocument,
    GET_AD_PRODUCT_SETTINGS_INFO,
    GET_CADASTR_INFO,
  ]);
