import type { ApolloClient } from '@apollo/client';
import { getOperationName } from '@apollo/client/utilities';
import { GET_AD_PRODUCT_SETTINGS_INFO } from '@/api/rest/adProduct';
import { GET_CADASTR_INFO } from '@/api/rest/cadastre';
import { GET_USER_WALLET_BALANCE } from '@/api/rest/wallet';
import { GetAdProductSettingsDocument, GetBoostersSettingsDocument } from '@/graphql/generated';

const names = [
  GET_USER_WALLET_BALANCE,
  GetBoostersSettingsDocument,
  GetAdProductSettingsDocument,
  GET_AD_PRODUCT_SETTINGS_INFO,
  GET_CADASTR_INFO,
].map(getOperationName);

/** For paid screens that stay open while what they show of the wallet and of running services is no longer true. */
export const refreshOffers = (client: ApolloClient<object>) =>
  client.refetchQueries({
    include: 'active',
    onQueryUpdated: ({ queryName }) => names.includes(queryName ?? null),
  });
