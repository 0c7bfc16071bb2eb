import type { ApolloClient } from '@apollo/client';
import { equal } from '@wry/equality';
import { type AdFormVars, FeatureTypeId } from '@/config/adForm';
import { GetAdsByIdsDocument, type GetAdsByIdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { fetchForm } from '../load/fetchForm';
import { getFormatData } from '../load/getFormatData';
import { formatFeaturesNew, type SentFeature } from './formatFeaturesNew';
import { isPackageLeftOut } from './isPackageLeftOut';

type Sent = { variables: AdFormVars; features: SentFeature[]; packageId?: string; isBusiness: boolean };

/** Without the old price: the server writes it when the price changes. */
const byId = (features: SentFeature[]) =>
  Object.fromEntries(
    features.flatMap(({ id, value }) => (id === FeatureTypeId.OLD_PRICE ? [] : [[id, value]])),
  );

/** After a lost answer: the advert, if the server has exactly what was sent, except for a package that is no longer sold. */
export async function findSavedAdvert(
  client: ApolloClient<object>,
  { variables, features, packageId, isBusiness }: Sent,
) {
  const [{ groups, phones, packages }, { data }] = await Promise.all([
    // the form of the advert's own offer type, which may differ from the chosen one
    fetchForm(client, { ...variables, offerType: null }),
    client.query<GetAdsByIdsQuery>(
      onGateway({
        query: GetAdsByIdsDocument,
        variables: { input: { ids: [variables.edit.editAdId] } },
        fetchPolicy: 'network-only' as const,
      }),
    ),
  ]);
  const { formFields } = getFormatData({ groups, phones });
  const isSaved = equal(byId(formatFeaturesNew(formFields, false, isBusiness)), byId(features));
  const advert = data.getAdsByIds?.ads?.[0];
  return isSaved && advert && !isPackageLeftOut(advert, packages, packageId) ? advert : undefined;
}
