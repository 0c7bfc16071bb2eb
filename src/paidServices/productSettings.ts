import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { Ad_ProductState, type Ad_ProductType } from '@/config/schemaTypes';
import { GetAdProductSettingsDocument, type GetAdProductSettingsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { askAdverts } from './askAdverts';

const { AdProductStateActive } = Ad_ProductState;

export type ProductSettings = NonNullable<GetAdProductSettingsQuery['getAdProductSettings']>;

export const isOfPackage = ({ ad }: ProductSettings) =>
  ad?.package?.state === AdProductStateActive && !!ad.package.label?.enable;

/** The package's label while the package runs, else the one that was bought. */
export function runningLabel({ ad, selectedProduct }: ProductSettings) {
  const { state, label } = ad?.package ?? {};
  if (state === AdProductStateActive && label?.enable) return label;
  return selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined;
}

/** What highlights the advert now. The settings come fresh with every opening, the advert's own record may be old. */
export function runningHighlight({ ad, selectedProduct }: ProductSettings) {
  const { state, animation, frame, animationAndFrame } = ad?.package ?? {};
  const ofPackage =
    state === AdProductStateActive
      ? [animation, frame, animationAndFrame].find((product) => product?.enable)
      : undefined;
  return { ofPackage, bought: selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined };
}

/** What an advert has by now. Only a lost answer would have brought its new look, so that is read too. */
export async function askProductSettings(
  client: ApolloClient<object>,
  adId: string,
  productsType: Ad_ProductType,
) {
  const [{ data }] = await Promise.all([
    client.query<GetAdProductSettingsQuery>(
      onGateway({
        query: GetAdProductSettingsDocument,
        variables: { input: { adId, productsType } },
        fetchPolicy: 'no-cache' as const,
      }),
    ),
    askAdverts(client, [adId]),
  ]);
  if (!data.getAdProductSettings) throw unanswered();
  return data.getAdProductSettings;
}
