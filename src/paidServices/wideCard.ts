/*
 * Loads an advert's settings for the wide card and reads from them whether it is on and what a day
 * costs. `isWide` and `wideCardPrice` take settings already loaded, or undefined, which gives
 * false and 0.
 */
import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { type AdProductInfo, GET_AD_PRODUCT_SETTINGS_INFO } from '@/api/rest/adProduct';
import { BoosterProductId } from '@/config/adverts';
import { i18n } from '@/i18n/i18n';

type Settings = AdProductInfo['settings'];

export const isWide = (settings: Settings | undefined) => {
  const { enabled, productId } = settings?.adProductSettings ?? {};
  // The settings name one product, so `enabled` alone could belong to another.
  return !!enabled && productId === BoosterProductId.WIDE_CARD;
};

/** The price for one day, in lei. */
export const wideCardPrice = (settings: Settings | undefined) =>
  settings?.prices?.find(({ productId }) => productId === BoosterProductId.WIDE_CARD)?.price ?? 0;

export async function fetchWideCard(client: ApolloClient<object>, adId: string) {
  const { data } = await client.query({
    query: GET_AD_PRODUCT_SETTINGS_INFO,
    variables: { adId, productId: BoosterProductId.WIDE_CARD, lang: i18n.language },
    fetchPolicy: 'no-cache',
  });
  // Rejecting keeps an empty answer from passing for a card that is off.
  if (!data.adProductInfo?.settings) throw emptyAnswerError();
  return data.adProductInfo.settings;
}

export const hasWideCard = async (client: ApolloClient<object>, adId: string) =>
  isWide(await fetchWideCard(client, adId));
