import { useEffect, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import type { AdForm, AdFormControl, AdFormOption, AdFormValues } from '@/config/adFormTypes';
import { api } from '@/graphql/api';
import { setAdFormVars } from '@/state/adForm';

/** Sent if the form doesn't have the parent. */
const NO_PARENT = -1;

/** The options of a feature. They may depend on the option chosen for its parent, as towns do on the region. */
export function useCreationDependentOptions(
  { feature }: AdFormControl,
  form: AdForm,
  chosenId: number | string,
) {
  const { id, parentId, parentChoice: describedChoice, options: ownOptions } = feature;
  const subcategoryId = Number(setAdFormVars().subcategory.id);
  const parent = useWatch({ control: form.control, name: `${parentId}` }) as AdFormValues[string] | undefined;
  const parentChoice: number | string | undefined = parent?.value?.value;
  const isDependent = parentId !== null;
  const isParentChosen = !isDependent || !parent || !!parentChoice;

  const isRequested = isDependent && !!subcategoryId && isParentChosen;
  const { data, loading, refetch } = api.ad_form.GetFeatureOptions({
    variables: { input: { id, parentId: Number(parentChoice ?? NO_PARENT), categoryId: subcategoryId } },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isRequested,
  });

  const previous = useRef({ parentChoice, chosenId });
  useEffect(() => {
    const before = previous.current;
    previous.current = { parentChoice, chosenId };
    const hasParentChanged = before.parentChoice && before.parentChoice !== parentChoice;
    // a choice that changed together with its parent's, as from a stored draft, is valid
    if (!isDependent || !hasParentChanged || !chosenId || before.chosenId !== chosenId) return;
    // without a check: the seller has just changed the parent, and the empty field shouldn't show an error yet
    form.setValue(`${id}.value`, '', { shouldDirty: true });
  }, [parentChoice, chosenId, isDependent, id, form]);

  const loaded: AdFormOption[] = data?.feature?.options ?? [];
  /** The form's description has the options for one choice of the parent. */
  const hasOwnOptions = !isDependent || !parent || String(parentChoice) === String(describedChoice);

  return {
    options: loaded.length > 0 ? loaded : hasOwnOptions ? ownOptions : [],
    isParentChosen,
    loading,
    hasFailed: isRequested && !loading && !data?.feature,
    refetch,
  };
}
