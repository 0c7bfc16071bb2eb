import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GET_BLOCK_ADS_INFO } from '@/api/rest/adFree';
import { i18n } from '@/i18n/i18n';

async function fetchInfo(client: ApolloClient<object>) {
  const { data } = await client.query({
    query: GET_BLOCK_ADS_INFO,
    variables: { lang: i18n.language },
    fetchPolicy: 'no-cache',
  });
  if (!data.blockAdsInfo?.productInfo) throw emptyAnswerError();
  return data.blockAdsInfo;
}

/** The user's ad-free subscription, until its paid days are over. */
export const fetchAdFree = async (client: ApolloClient<object>) => (await fetchInfo(client)).subscription;

/** In lei. */
export const fetchAdFreePrice = async (client: ApolloClient<object>) =>
  (await fetchInfo(client)).productInfo?.price;

/** Whether the user has a subscription that will be renewed. */
export async function isAdFree(client: ApolloClient<object>) {
  const subscription = await fetchAdFree(client);
  return !!subscription && !subscription.isCanceled;
}
