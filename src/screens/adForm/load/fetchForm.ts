import type { ApolloClient } from '@apollo/client';
import type { AdFormVars } from '@/config/adForm';
import { ProductType } from '@/config/schemaTypes';
import { getCategories } from '@/config/utils/getCategories';
import {
  CategoryByIdDocument,
  type CategoryByIdQuery,
  GetAllAdDataDocument,
  type GetAllAdDataQuery,
  type GetAllAdDataQueryVariables,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { currentLanguage } from '@/i18n/i18n';
import { readGroups } from '../readGroups';

export type OfferedPackage = NonNullable<NonNullable<GetAllAdDataQuery['getPackages']>['packages']>[number];

const askedFor = ({ edit: { editAdId }, subcategory, offerType }: AdFormVars): GetAllAdDataQueryVariables => {
  const place = { adId: editAdId || undefined, categoryId: Number(subcategory.id) };
  return {
    AdFormInput: {
      id: place.adId,
      category: editAdId ? undefined : place.categoryId,
      offerType: Number(offerType) || undefined,
    },
    AdPackagesInput: place,
    Ad_FreeAdInput: place,
    withPackages: true,
  };
};

/** All that the server says of an advert's form. Without a description there is no form, so that is a failure. */
export async function fetchForm(client: ApolloClient<object>, advert: AdFormVars) {
  const ask = async <Data>(query: typeof GetAllAdDataDocument, variables: object) => {
    const options = { query, variables, fetchPolicy: 'no-cache', errorPolicy: 'ignore' } as const;
    return (await client.query<Data | undefined>(onGateway(options))).data;
  };
  /** Whoever opened the form mostly knows the category, so its name alone may fail to come. */
  const askForCategory = async (id: number) => {
    try {
      return (await ask<CategoryByIdQuery>(CategoryByIdDocument, { input: { id } }))?.category;
    } catch (error) {
      if (advert.category.id && advert.subcategory.id) return undefined;
      throw error;
    }
  };

  const answer = await ask<GetAllAdDataQuery>(GetAllAdDataDocument, askedFor(advert));
  const { categoryId, products, groups } = answer?.getAdForm ?? {};
  if (!groups?.length) throw new Error('The server describes no form');

  const isEdit = !!advert.edit.editAdId;
  const found = getCategories(isEdit && categoryId ? await askForCategory(categoryId) : undefined);
  const sale = isEdit ? ProductType.ProductRepublish : ProductType.ProductPublish;
  return {
    groups: readGroups(groups),
    packages: answer?.getPackages?.packages ?? [],
    phones: answer?.myAccount?.phones ?? [],
    variables: {
      lang: currentLanguage(),
      freeAdRestriction: answer?.freeAdRestriction ?? null,
      paymentProduct: products?.find(({ available, type }) => available && type === sale) ?? null,
      ...(found.category.id && found.subcategory.id && found),
    } satisfies Partial<AdFormVars>,
  };
}
