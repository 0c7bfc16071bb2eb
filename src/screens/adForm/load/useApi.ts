import { useApolloClient } from '@apollo/client';
import { useCallback, useEffect, useRef, useState } from 'react';
import { isPackageActive } from '@/adverts/activePackage';
import { readMatchingDraft } from '@/adverts/draft/localDraft';
import { readPendingPhoto } from '@/components/pictures/pendingPhoto';
import { type AdFormVars, BASIC_PACKAGE_ID } from '@/config/adForm';
import type { AdForm, AdFormGroup, AdFormValues, PackageForm } from '@/config/adFormTypes';
import { Ad_State } from '@/config/schemaTypes';
import { photoPlace, takeEdits } from '../draft/typedEdits';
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

/** Asks for the form's description, again for each offer type, and fills the form. */
export function useApi({ variables, changeVariables, form, packageForm, onLoaded }: Options) {
  const client = useApolloClient();
  const [{ loading, error }, setProgress] = useState<{ loading: boolean; error?: Error }>({ loading: true });
  const { editAdId } = variables.edit;
  const offerType = Number(variables.offerType);
  // writing an edited advert's category back must not ask again
  const newIn = editAdId ? undefined : Number(variables.subcategory.id);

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
      const behindCamera = isEdit ? await readPendingPhoto(photoPlace(advert)) : undefined;
      if (isOutdated()) return;

      // what was sent before belongs to the draft's advert; an empty form is about another one
      changeVariables(hasLoaded ? found : { ...found, unheard: draft?.unheard ?? [] });
      const described = { groups, phones, offerType: advert.offerType };
      const typedBefore = isEdit
        ? (takeEdits(advert.edit.editAdId) ?? (behindCamera?.typed as AdFormValues | undefined))
        : draft?.features;
      const { formFields, requiredFields } = getFormatData({
        ...described,
        typed: hasLoaded ? form.getValues() : typedBefore,
      });
      // what differs from the advert as it stands are the changes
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

  // biome-ignore lint/correctness/useExhaustiveDependencies: `load` reads in `latest` what it asks for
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
  const running = isPackageActive(selectedPackage)
    ? packages.find(({ alias }) => alias === selectedPackage.alias)
    : undefined;
  return {
    agreement: edit.adState !== Ad_State.AdStateDraft,
    package: { id: running?.id ?? BASIC_PACKAGE_ID, autoRenew: selectedPackage.renew },
  };
}
