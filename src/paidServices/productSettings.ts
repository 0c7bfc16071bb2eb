import type { ApolloClient } from '@apollo/client';
import { isPackageActive } from '@/adverts/activePackage';
import { emptyAnswerError } from '@/api/failures';
import { Ad_ProductState, type Ad_ProductType } from '@/config/schemaTypes';
import { GetAdProductSettingsDocument, type GetAdProductSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { askAdverts } from './askAdverts';
import { timesPrice } from './money';

const { AdProductStateActive } = Ad_ProductState;

export type ProductSettings = NonNullable<GetAdProductSettingsQuery['getAdProductSettings']>;

export const isOfPackage = ({ ad }: ProductSettings) =>
  isPackageActive(ad?.package) && !!ad?.package?.label?.enable;

/** The package's label while the package runs, else the one that was bought. */
export function runningLabel({ ad, selectedProduct }: ProductSettings) {
  const ofPackage = isPackageActive(ad?.package) ? ad?.package?.label : undefined;
  if (ofPackage?.enable) return ofPackage;
  return selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined;
}

/** Whether its label runs for so many milliseconds more; one without an end does. */
export function isLabelledFor(settings: ProductSettings, ms: number) {
  const running = runningLabel(settings);
  return !!running && (!running.activeUntil || Number(running.activeUntil) * 1000 > Date.now() + ms);
}

/** What highlights the advert now. The settings come fresh with every opening, the advert's own record may be old. */
export function runningHighlight({ ad, selectedProduct }: ProductSettings) {
  const { animation, frame, animationAndFrame } = (isPackageActive(ad?.package) && ad?.package) || {};
  const ofPackage = [animation, frame, animationAndFrame].find((product) => product?.enable);
  return { ofPackage, bought: selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined };
}

/** What an advert has and could have now. */
export async function askProducts(client: ApolloClient<object>, adId: string, productsType: Ad_ProductType) {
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

/** The same after a lost answer, which would have brought the advert's new look, too. */
export async function askProductSettings(
  client: ApolloClient<object>,
  adId: string,
  productsType: Ad_ProductType,
) {
  const [settings] = await Promise.all([askProducts(client, adId, productsType), askAdverts(client, [adId])]);
  return settings;
}

type Choice = { productId: string; labelId?: number | null };

/** All labels share one product id. */
export const findProduct = ({ availableProducts }: ProductSettings, { productId, labelId }: Choice) =>
  availableProducts?.find((offered) =>
    offered?.labelProductData ? offered.labelProductData.label === labelId : offered?.productId === productId,
  );

type OfferedProduct = ReturnType<typeof findProduct>;

/** For so many days, in lei; 0 while the advert can't have it. */
export const totalPriceOf = (product: OfferedProduct, days: number) =>
  product?.available ? timesPrice(product.price, days) : 0;
