import { useCallback, useState } from 'react';
import type { FieldErrors, FieldValues, UseFormReturn } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Keyboard } from 'react-native';
import { FeatureTypeId } from '@/config/adForm';
import { usePackageForm } from '@/paidServices/packages/usePackageForm';
import { needsConsent } from './consent';
import { useKeptDraft } from './draft/useKeptDraft';
import { useFirstField } from './funnel/useFirstField';
import { type AdFormDescription, useApi } from './load/useApi';
import { lacksPhotos } from './save/lacksPhotos';
import { useSaveAd } from './save/useSaveAd';
import { AdUpsertType } from './save/useUpsertOnce';
import type { FormErrors } from './types';
import { useAdForm } from './useAdForm';
import { useFormVariables } from './useFormVariables';

const notDescribed: AdFormDescription = { groups: [], packages: [], requiredFeatures: {} };

const problemsOf = <Values extends FieldValues>(form: UseFormReturn<Values>) =>
  new Promise<FieldErrors<Values> | undefined>((resolve) =>
    form.handleSubmit(() => resolve(undefined), resolve)(),
  );

/** The advert's form from its description to the saved advert. */
export function useAdTestForm() {
  const { t } = useTranslation();
  const { variables, changeVariables } = useFormVariables();
  const [description, setDescription] = useState(notDescribed);
  const [errors, setErrors] = useState<FormErrors>({});
  const form = useAdForm(description.groups);
  const packageForm = usePackageForm(needsConsent(t('rules_agree')));
  const packageErrors = packageForm.formState.errors;

  const onLoaded = useCallback((loaded: AdFormDescription) => {
    setDescription(loaded);
    setErrors({});
  }, []);
  const { loading, error, refetch } = useApi({ variables, changeVariables, form, packageForm, onLoaded });
  const draft = useKeptDraft({ variables, form, requiredFeatures: description.requiredFeatures });
  const save = useSaveAd({ variables, changeVariables, description, onSaved: draft.close });
  useFirstField(form);

  /** Shows refusals at their fields, and what concerns none of them under the form. */
  const refuse = (refusals: FormErrors) => {
    for (const [place, refusal] of Object.entries(refusals)) {
      const { message } = refusal as { message?: string };
      form.setError(place === 'root' ? 'root' : `${place}.value`, { type: 'custom', message });
    }
    setErrors({ ...packageErrors, ...refusals });
  };

  /** Those of another offer type may still be in the form. */
  const askedPhotos = (): string[] | undefined =>
    description.groups.some(({ controls }) =>
      controls.some(({ feature }) => feature.id === FeatureTypeId.PHOTO),
    )
      ? (form.getValues(`${FeatureTypeId.PHOTO}.value`) ?? [])
      : undefined;

  const submit = async () => {
    Keyboard.dismiss();
    const problems = await problemsOf(form);
    if (problems) return setErrors({ ...packageErrors, ...problems });
    const packageProblems = await problemsOf(packageForm);
    if (packageProblems) return setErrors({ ...packageProblems });

    const packageData = packageForm.getValues();
    const chosen = description.packages.find(({ id }) => id === packageData.package.id);
    if (lacksPhotos({ chosen, own: variables.selectedPackage, photos: askedPhotos() }))
      return refuse({ [FeatureTypeId.PHOTO]: { message: t('photo_required') } });

    refuse(
      (await save.saveNewAd({ data: form.getValues(), upsertType: AdUpsertType.Public, packageData })) ?? {},
    );
  };

  /** Drafts are saved as they are. */
  const saveDraftAd = async () => {
    form.clearErrors();
    refuse((await save.saveNewAd({ data: form.getValues(), upsertType: AdUpsertType.Draft })) ?? {});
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
