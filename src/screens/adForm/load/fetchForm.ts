/*
 * Loads what the advert form needs in one uncached query and turns the answer into groups,
 * packages, phones and a partial set of form variables. When an advert is edited, a second query
 * follows for its category, whose id is known only from the first answer. An answer without groups
 * ends the loading with an error before that.
 */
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

const variablesOf = ({
  edit: { editAdId },
  subcategory,
  offerType,
}: AdFormVars): GetAllAdDataQueryVariables => {
  // An edited advert is found by its id, so the form's input leaves the category out; a new one
  // sends the category and no id. The packages and the free advert restriction are asked with
  // both.
  const input = { adId: editAdId || undefined, categoryId: Number(subcategory.id) };
  return {
    AdFormInput: {
      id: input.adId,
      category: editAdId ? undefined : input.categoryId,
      offerType: Number(offerType) || undefined,
    },
    AdPackagesInput: input,
    Ad_FreeAdInput: input,
    withPackages: true,
  };
};

/** The form's description with its packages, the account's phones and the advert's categories. Fails without a description. */
export async function fetchForm(client: ApolloClient<object>, advert: AdFormVars) {
  const ask = async <Data>(query: typeof GetAllAdDataDocument, variables: object) => {
    // GraphQL errors are dropped and whatever data came is used, hence the defaults for missing
    // parts below. A network failure still rejects.
    const options = { query, variables, fetchPolicy: 'no-cache', errorPolicy: 'ignore' } as const;
    return (await client.query<Data | undefined>(onGateway(options))).data;
  };
  /** Fails only if the category isn't known from the screen that opened the form. */
  const askForCategory = async (id: number) => {
    try {
      return (await ask<CategoryByIdQuery>(CategoryByIdDocument, { input: { id } }))?.category;
    } catch (error) {
      if (advert.category.id && advert.subcategory.id) return undefined;
      throw error;
    }
  };

  const answer = await ask<GetAllAdDataQuery>(GetAllAdDataDocument, variablesOf(advert));
  const { categoryId, products, groups } = answer?.getAdForm ?? {};
  // An empty list counts as no description, as does an answer without data.
  if (!groups?.length) throw new Error('The server describes no form');

  const isEdit = !!advert.edit.editAdId;
  const found = getCategories(isEdit && categoryId ? await askForCategory(categoryId) : undefined);
  // The payment product is the first available one of this type, or null if the server offers
  // none.
  const sale = isEdit ? ProductType.ProductRepublish : ProductType.ProductPublish;
  // The category and subcategory are included only if both have an id, so the returned variables
  // never hold half of the pair.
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
