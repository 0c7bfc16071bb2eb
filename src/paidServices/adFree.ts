import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GET_BLOCK_ADS_INFO } from '@/api/rest/adFree';
import { i18n } from '@/i18n/i18n';

async function askInfo(client: ApolloClient<object>) {
  const { data } = await client.query({
    query: GET_BLOCK_ADS_INFO,
    variables: { lang: i18n.language },
    fetchPolicy: 'no-cache',
  });
  if (!data.blockAdsInfo?.productInfo) throw emptyAnswerError();
  return data.blockAdsInfo;
}

/** The person's subscription without advertising, as long as its days last. */
export const askAdFree = async (client: ApolloClient<object>) => (await askInfo(client)).subscription;

/** In lei. */
export const askAdFreePrice = async (client: ApolloClient<object>) =>
  (await askInfo(client)).productInfo?.price;

/** Whether it is renewed. */
export async function isAdFree(client: ApolloClient<object>) {
  const subscription = await askAdFree(client);
  return !!subscription && !subscription.isCanceled;
}
