import { useApolloClient } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type AdFormVars, BASIC_PACKAGE_ID } from '@/config/adForm';
import type { AdForm, AdFormGroup, PackageForm } from '@/config/adFormTypes';
import { Ad_ProductState, Ad_State, ProductType } from '@/config/schemaTypes';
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
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';
import { readDraftOf } from '../draft/localDraft';
import { readGroups } from '../readGroups';
import { getFormatData, type RequiredFeatures } from './getFormatData';

export type OfferedPackage = NonNullable<NonNullable<GetAllAdDataQuery['getPackages']>['packages']>[number];

export type AdFormDescription = {
  groups: AdFormGroup[];
  packages: OfferedPackage[];
  requiredFeatures: RequiredFeatures;
};

type Options = {
  variables: AdFormVars;
  form: AdForm;
  packageForm: PackageForm;
  onLoaded: (description: AdFormDescription) => void;
};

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

/** Asks for the form's description, again for each offer type, and fills the form. */
export function useApi({ variables, form, packageForm, onLoaded }: Options) {
  const client = useApolloClient();
  const { changeVariables } = useAdFormChangeVars();
  const [{ loading, error }, setProgress] = useState<{ loading: boolean; error?: Error }>({ loading: true });
  const { editAdId } = variables.edit;
  const offerType = Number(variables.offerType);
  // writing an edited advert's category back must not ask again
  const newIn = editAdId ? undefined : Number(variables.subcategory.id);

  const latest = useRef({ variables, hasLoaded: false, request: 0 });
  latest.current.variables = variables;

  const load = useCallback(async () => {
    latest.current.request += 1;
    const { request } = latest.current;
    const isOutdated = () => request !== latest.current.request;
    const ask = async <Data>(query: typeof GetAllAdDataDocument, asked: object) =>
      (
        await client.query<Data | undefined>(
          onGateway({ query, variables: asked, fetchPolicy: 'no-cache', errorPolicy: 'ignore' }),
        )
      ).data;

    setProgress({ loading: true });
    try {
      const { variables: advert, hasLoaded } = latest.current;
      const answer = await ask<GetAllAdDataQuery>(GetAllAdDataDocument, askedFor(advert));
      const { categoryId, products, groups: described } = answer?.getAdForm ?? {};
      const isEdit = !!advert.edit.editAdId;
      const found =
        isEdit && categoryId
          ? await ask<CategoryByIdQuery>(CategoryByIdDocument, { input: { id: categoryId } }).catch(
              (failure) => {
                // whoever opened the form mostly knows the category
                if (!advert.category.id || !advert.subcategory.id) throw failure;
              },
            )
          : undefined;
      const draft = hasLoaded || isEdit ? undefined : await readDraftOf(advert);
      if (isOutdated()) return;

      const { category, subcategory } = getCategories(found?.category);
      const sale = isEdit ? ProductType.ProductRepublish : ProductType.ProductPublish;
      changeVariables({
        lang: currentLanguage(),
        freeAdRestriction: answer?.freeAdRestriction ?? null,
        paymentProduct: products?.find(({ available, type }) => available && type === sale) ?? null,
        ...(category.id && subcategory.id && { category, subcategory }),
      });

      const groups = readGroups(described);
      const packages = answer?.getPackages?.packages ?? [];
      const { formFields, requiredFields } = getFormatData({
        groups,
        phones: answer?.myAccount?.phones ?? [],
        offerType: advert.offerType,
        typed: hasLoaded ? form.getValues() : draft?.features,
      });
      form.reset(formFields);
      if (isEdit && !hasLoaded) packageForm.reset(packageOf(advert, packages));
      latest.current.hasLoaded ||= groups.length > 0;
      onLoaded({ groups, packages, requiredFeatures: requiredFields });
      setProgress({ loading: false });
    } catch (failure) {
      if (!isOutdated()) setProgress({ loading: false, error: failure as Error });
    }
  }, [client, changeVariables, form, packageForm, onLoaded]);

  useEffect(() => {
    load();
    // an answer after this belongs to nobody
    return () => {
      latest.current.request += 1;
    };
  }, [load, editAdId, newIn, offerType]);

  return { loading, error, refetch: load };
}

/** The consent and the package with which an edited advert is published already. */
function packageOf({ edit, selectedPackage }: AdFormVars, packages: OfferedPackage[]) {
  const running =
    selectedPackage.state === Ad_ProductState.AdProductStateActive
      ? packages.find(({ alias }) => alias === selectedPackage.alias)
      : undefined;
  return {
    agreement: edit.adState !== Ad_State.AdStateDraft,
    package: { id: running?.id ?? BASIC_PACKAGE_ID, autoRenew: selectedPackage.renew },
  };
}
