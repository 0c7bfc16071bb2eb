import { type FieldErrors, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { AdForm, AdFormGroup, AdFormValues } from '@/config/adFormTypes';
import { useAuth } from '@/platform/account/auth';
import { setAdFormVars } from '@/state/adForm';
import { isShown } from './controlTypes';
import { findProblem } from './rules';

/**
 * The form's values, checked by the server's description, also those on other pages. A feature has one error at
 * "id.value", whichever part of the value is wrong. Set the server's refusals there too.
 */
export function useAdForm(groups: AdFormGroup[]): AdForm {
  const { t } = useTranslation();
  const isBusiness = !!useAuth().currentUser?.businessPlan;

  return useForm<AdFormValues>({
    mode: 'all',
    resolver: (values) => {
      const errors: FieldErrors<AdFormValues> = {};
      const subcategoryId = setAdFormVars().subcategory.id;
      for (const field of groups.flatMap(({ controls }) => controls)) {
        const { id } = field.feature;
        const problem =
          isShown(field, subcategoryId) && findProblem(field, values[id]?.value, { t, isBusiness });
        if (problem) errors[id] = { value: problem };
      }
      return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
    },
  });
}
