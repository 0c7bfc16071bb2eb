import { useEffect, useRef } from 'react';
import { useWatch } from 'react-hook-form';
import type { AdForm, AdFormControl, AdFormOption, AdFormValues } from '@/config/adFormTypes';
import { api } from '@/graphql/api';
import { setAdFormVars } from '@/state/adForm';

/** For a parent that the form doesn't have. */
const NO_PARENT = -1;

/** What a feature offers, which may depend on the choice at another one. */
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
  const isSettled = !isDependent || !parent || !!parentChoice;

  const isAsked = isDependent && !!subcategoryId && isSettled;
  const { data, loading, refetch } = api.ad_form.GetFeatureOptions({
    variables: { input: { id, parentId: Number(parentChoice ?? NO_PARENT), categoryId: subcategoryId } },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
    skip: !isAsked,
  });

  const former = useRef({ parentChoice, chosenId });
  useEffect(() => {
    const before = former.current;
    former.current = { parentChoice, chosenId };
    const isLeftBehind = before.parentChoice && before.parentChoice !== parentChoice;
    // what changed together with its parent, as with a stored draft, belongs to it
    if (!isDependent || !isLeftBehind || !chosenId || before.chosenId !== chosenId) return;
    // an empty child isn't a mistake of the person who has just changed its parent
    form.setValue(`${id}.value`, '', { shouldDirty: true });
  }, [parentChoice, chosenId, isDependent, id, form]);

  const answered: AdFormOption[] = data?.feature?.options ?? [];
  const isDescribed = !isDependent || !parent || String(parentChoice) === String(describedChoice);

  return {
    options: answered.length > 0 ? answered : isDescribed ? ownOptions : [],
    isSettled,
    loading,
    hasFailed: isAsked && !loading && !data?.feature,
    refetch,
  };
}
