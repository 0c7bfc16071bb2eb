import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { GET_BLOCK_ADS_INFO } from '@/api/rest/adFree';
import { i18n } from '@/i18n/i18n';

/** Whether the person's subscription without advertising is renewed. */
export async function isAdFree(client: ApolloClient<object>) {
  const { data } = await client.query({
    query: GET_BLOCK_ADS_INFO,
    variables: { lang: i18n.language },
    fetchPolicy: 'no-cache',
  });
  if (!data.blockAdsInfo?.productInfo) throw unanswered();
  const { subscription } = data.blockAdsInfo;
  return !!subscription && !subscription.isCanceled;
}
