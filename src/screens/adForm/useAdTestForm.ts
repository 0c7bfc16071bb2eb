/*
 * Joins loading, checking, autosaving and saving of one advert into a single hook for the screen.
 * `useApi` passes the loaded description to `onLoaded`, and its groups then drive the checks of
 * `useAdForm`. `submit` checks the advert, then the package, then the photos, and saves only if
 * all three pass; `saveDraftAd` goes straight to the save. Both end in `showRefusals`, which
 * writes to the form's own errors and to the separate `errors` state.
 */
import { useCallback, useState } from 'react';
import type { FieldErrors, FieldValues, UseFormReturn } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { FeatureTypeId } from '@/config/adForm';
import { usePackageForm } from '@/paidServices/packages/usePackageForm';
import { consentResolver } from './consentResolver';
import { useAutosave } from './draft/useAutosave';
import { type AdFormDescription, useApi } from './load/useApi';
import { lacksAnimationPhotos } from './save/lacksAnimationPhotos';
import { useSaveAd } from './save/useSaveAd';
import { AdUpsertType } from './save/useUpsertOnce';
import type { FormErrors } from './types';
import { useAdForm } from './useAdForm';
import { useFormVariables } from './useFormVariables';
import { useReportFirstField } from './useReportFirstField';

const emptyDescription: AdFormDescription = { groups: [], packages: [], requiredFeatures: {} };

/**
 * Turns the two callbacks of `handleSubmit` into one awaited result: undefined if the values pass,
 * otherwise the errors. Nothing is sent here, so `submit` can check one form after the other.
 */
const problemsOf = <Values extends FieldValues>(form: UseFormReturn<Values>) =>
  new Promise<FieldErrors<Values> | undefined>((resolve) =>
    form.handleSubmit(() => resolve(undefined), resolve)(),
  );

/** Loads the advert's form, checks it and saves the advert. */
export function useAdTestForm() {
  const { t } = useTranslation();
  const { variables, changeVariables } = useFormVariables();
  const [description, setDescription] = useState(emptyDescription);
  const [errors, setErrors] = useState<FormErrors>({});
  // The form must exist before `useApi`, which takes it as an argument. Until the description
  // arrives there are no groups, so the resolver finds no problems.
  const form = useAdForm(description.groups);
  const packageForm = usePackageForm(consentResolver(t('rules_agree')));
  const packageErrors = packageForm.formState.errors;

  // Keeps its identity between renders, so an effect that depends on it doesn't run again. The old
  // errors go because they belong to the fields of the previous description.
  const onLoaded = useCallback((loaded: AdFormDescription) => {
    setDescription(loaded);
    setErrors({});
  }, []);
  const { loading, error, refetch } = useApi({ variables, changeVariables, form, packageForm, onLoaded });
  const draft = useAutosave({ variables, form, requiredFeatures: description.requiredFeatures });
  const save = useSaveAd({ variables, changeVariables, description, onSaved: draft.close });
  useReportFirstField(form);

  /** Shows refusals at their fields, or under the form if they have none. */
  const showRefusals = (refusals: FormErrors) => {
    // A refusal under "12" is set at "12.value", where the resolver also puts its errors, while
    // "root" stays as it is.
    for (const [key, refusal] of Object.entries(refusals)) {
      const { message } = refusal as { message?: string };
      form.setError(key === 'root' ? 'root' : `${key}.value`, { type: 'custom', message });
    }
    setErrors({ ...packageErrors, ...refusals });
  };

  /** Undefined if this offer type has no photos: the form may still hold those of another one. */
  const describedPhotos = (): string[] | undefined =>
    description.groups.some(({ controls }) =>
      controls.some(({ feature }) => feature.id === FeatureTypeId.PHOTO),
    )
      ? (form.getValues(`${FeatureTypeId.PHOTO}.value`) ?? [])
      : undefined;

  const submit = async () => {
    Keyboard.dismiss();
    // The package is checked only after the advert passes. If the advert fails, the package errors
    // shown beside its own are those from the last render.
    const problems = await problemsOf(form);
    if (problems) return setErrors({ ...packageErrors, ...problems });
    const packageProblems = await problemsOf(packageForm);
    if (packageProblems) return setErrors({ ...packageProblems });

    const packageData = packageForm.getValues();
    const chosen = description.packages.find(({ id }) => id === packageData.package.id);
    if (lacksAnimationPhotos({ chosen, own: variables.selectedPackage, photos: describedPhotos() }))
      return showRefusals({ [FeatureTypeId.PHOTO]: { message: t('photo_required') } });

    // A save without refusals gives `{}`: no field is marked, but `errors` still becomes a new
    // object.
    showRefusals(
      (await save.saveNewAd({ data: form.getValues(), upsertType: AdUpsertType.Public, packageData })) ?? {},
    );
  };

  /** A draft is saved without checks. */
  const saveDraftAd = async () => {
    // Drops the errors left on the fields by an earlier check, as a draft doesn't have to pass it.
    form.clearErrors();
    showRefusals((await save.saveNewAd({ data: form.getValues(), upsertType: AdUpsertType.Draft })) ?? {});
  };

  return {
    isEdit: !!variables.edit.editAdId,
    ...description,
    form,
    packageForm,
    errors,
    loading,
    error,
    refetch,
    draft,
    submit,
    saveDraftAd,
    upsertLoading: save.loading,
    isLate: save.isLate,
  };
}
