import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { type AdProductInfo, GET_AD_PRODUCT_SETTINGS_INFO } from '@/api/rest/adProduct';
import { BoosterProductId } from '@/config/adverts';
import { i18n } from '@/i18n/i18n';

type Settings = AdProductInfo['settings'];

export const isWide = (settings: Settings | undefined) => {
  const { enabled, productId } = settings?.adProductSettings ?? {};
  return !!enabled && productId === BoosterProductId.WIDE_CARD;
};

export async function hasWideCard(client: ApolloClient<object>, adId: string) {
  const { data } = await client.query({
    query: GET_AD_PRODUCT_SETTINGS_INFO,
    variables: { adId, productId: BoosterProductId.WIDE_CARD, lang: i18n.language },
    fetchPolicy: 'no-cache',
  });
  if (!data.adProductInfo?.settings) throw unanswered();
  return isWide(data.adProductInfo.settings);
}
