import { useApolloClient } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import { isPackageActive } from '@/adverts/activePackage';
import { readMatchingDraft } from '@/adverts/draft/localDraft';
import { readPendingPhoto } from '@/components/pictures/pendingPhoto';
import { type AdFormVars, BASIC_PACKAGE_ID } from '@/config/adForm';
import type { AdForm, AdFormGroup, AdFormValues, PackageForm } from '@/config/adFormTypes';
import { Ad_State } from '@/config/schemaTypes';
import { photoPlace, takeEdits } from '../draft/unsavedEdits';
import { fetchForm, type OfferedPackage } from './fetchForm';
import { getFormatData, type RequiredFeatures } from './getFormatData';

export type AdFormDescription = {
  groups: AdFormGroup[];
  packages: OfferedPackage[];
  requiredFeatures: RequiredFeatures;
};

type Options = {
  variables: AdFormVars;
  changeVariables: (members: Partial<AdFormVars>) => void;
  form: AdForm;
  packageForm: PackageForm;
  onLoaded: (description: AdFormDescription) => void;
};

/** Loads the form's description, again for each offer type, and fills in the form. */
export function useApi({ variables, changeVariables, form, packageForm, onLoaded }: Options) {
  const client = useApolloClient();
  const [{ loading, error }, setProgress] = useState<{ loading: boolean; error?: Error }>({ loading: true });
  const { editAdId } = variables.edit;
  const offerType = Number(variables.offerType);
  // an edited advert's category comes with the answer, which must not start another request
  const newAdCategoryId = editAdId ? undefined : Number(variables.subcategory.id);

  const latest = useRef({ variables, hasLoaded: false, request: 0 });
  latest.current.variables = variables;

  const load = useCallback(async () => {
    latest.current.request += 1;
    const { request, variables: advert, hasLoaded } = latest.current;
    const isEdit = !!advert.edit.editAdId;
    const isOutdated = () => request !== latest.current.request;

    setProgress({ loading: true });
    try {
      const { groups, packages, phones, variables: found } = await fetchForm(client, advert);
      const draft = hasLoaded || isEdit ? undefined : await readMatchingDraft(advert);
      const pendingPhoto = isEdit ? await readPendingPhoto(photoPlace(advert)) : undefined;
      if (isOutdated()) return;

      // unanswered saves belong to the draft's advert; an empty form is a different one
      changeVariables(hasLoaded ? found : { ...found, unheard: draft?.unheard ?? [] });
      const described = { groups, phones, offerType: advert.offerType };
      const typedBefore = isEdit
        ? (takeEdits(advert.edit.editAdId) ?? (pendingPhoto?.typed as AdFormValues | undefined))
        : draft?.features;
      const { formFields, requiredFields } = getFormatData({
        ...described,
        typed: hasLoaded ? form.getValues() : typedBefore,
      });
      // the server's values are the defaults: what differs from them are the changes
      if (isEdit && !hasLoaded) form.reset(getFormatData(described).formFields);
      form.reset(formFields, { keepDefaultValues: isEdit });
      if (isEdit && !hasLoaded) packageForm.reset(packageOf(advert, packages));
      latest.current.hasLoaded = true;
      onLoaded({ groups, packages, requiredFeatures: requiredFields });
      setProgress({ loading: false });
    } catch (failure) {
      if (!isOutdated()) setProgress({ loading: false, error: failure as Error });
    }
  }, [client, changeVariables, form, packageForm, onLoaded]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: `load` reads these values from `latest`
  useEffect(() => {
    load();
    // ignore an answer that arrives later
    return () => {
      latest.current.request += 1;
    };
  }, [load, editAdId, newAdCategoryId, offerType]);

  return { loading, error, refetch: load };
}

/** An edited advert starts with its running package. Unless it is a draft, the consent was given before. */
function packageOf({ edit, selectedPackage }: AdFormVars, packages: OfferedPackage[]) {
  const running = isPackageActive(selectedPackage)
    ? packages.find(({ alias }) => alias === selectedPackage.alias)
    : undefined;
  return {
    agreement: edit.adState !== Ad_State.AdStateDraft,
    package: { id: running?.id ?? BASIC_PACKAGE_ID, autoRenew: selectedPackage.renew },
  };
}
