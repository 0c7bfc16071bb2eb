import type { ApolloClient } from '@apollo/client';
import { isPackageActive } from '@/adverts/activePackage';
import { emptyAnswerError } from '@/api/failures';
import { Ad_ProductState, type Ad_ProductType } from '@/config/schemaTypes';
import { GetAdProductSettingsDocument, type GetAdProductSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { fetchAdverts } from './fetchAdverts';
import { timesPrice } from './money';

const { AdProductStateActive } = Ad_ProductState;

export type ProductSettings = NonNullable<GetAdProductSettingsQuery['getAdProductSettings']>;

export const hasPackageLabel = ({ ad }: ProductSettings) =>
  isPackageActive(ad?.package) && !!ad?.package?.label?.enable;

/** The label of the running package, else the one that was bought. */
export function runningLabel({ ad, selectedProduct }: ProductSettings) {
  const ofPackage = isPackageActive(ad?.package) ? ad?.package?.label : undefined;
  if (ofPackage?.enable) return ofPackage;
  return selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined;
}

/** Whether the label runs for at least `ms` more milliseconds. One without an end does. */
export function isLabelledFor(settings: ProductSettings, ms: number) {
  const running = runningLabel(settings);
  return !!running && (!running.activeUntil || Number(running.activeUntil) * 1000 > Date.now() + ms);
}

/**
 * The running highlight. These settings are loaded each time the screen opens, while the advert's own data may be
 * stale.
 */
export function runningHighlight({ ad, selectedProduct }: ProductSettings) {
  const { animation, frame, animationAndFrame } = (isPackageActive(ad?.package) && ad?.package) || {};
  const ofPackage = [animation, frame, animationAndFrame].find((product) => product?.enable);
  return { ofPackage, bought: selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined };
}

/** The running and the available products of an advert. */
export async function fetchProducts(
  client: ApolloClient<object>,
  adId: string,
  productsType: Ad_ProductType,
) {
  const { data } = await client.query<GetAdProductSettingsQuery>(
    onGateway({
      query: GetAdProductSettingsDocument,
      variables: { input: { adId, productsType } },
      fetchPolicy: 'no-cache' as const,
    }),
  );
  if (!data.getAdProductSettings) throw emptyAnswerError();
  return data.getAdProductSettings;
}

/** After a lost answer: also reloads the advert, which the answer would have updated. */
export async function fetchProductSettings(
  client: ApolloClient<object>,
  adId: string,
  productsType: Ad_ProductType,
) {
  const [settings] = await Promise.all([
    fetchProducts(client, adId, productsType),
    fetchAdverts(client, [adId]),
  ]);
  return settings;
}

type Choice = { productId: string; labelId?: number | null };

/** All labels share one product id. */
export const findProduct = ({ availableProducts }: ProductSettings, { productId, labelId }: Choice) =>
  availableProducts?.find((offered) =>
    offered?.labelProductData ? offered.labelProductData.label === labelId : offered?.productId === productId,
  );

type OfferedProduct = ReturnType<typeof findProduct>;

/** The price in lei for that many days, or 0 if the product isn't available for the advert. */
export const totalPriceOf = (product: OfferedProduct, days: number) =>
  product?.available ? timesPrice(product.price, days) : 0;
