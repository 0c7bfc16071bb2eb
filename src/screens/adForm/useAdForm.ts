import { type FieldErrors, useForm } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import type { AdForm, AdFormGroup, AdFormValues } from '@/config/adFormTypes';
import { useAuth } from '@/platform/account/auth';
import { setAdFormVars } from '@/state/adForm';
import { isDrawn } from './controlTypes';
import { findProblem } from './rules';

/**
 * The form's values, checked by the server's description: also what stands on another page, or isn't drawn yet. The one
 * error of a feature, whatever part of it is wrong, stands at "id.value"; set the server's refusals there too.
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
          isDrawn(field, subcategoryId) && findProblem(field, values[id]?.value, { t, isBusiness });
        if (problem) errors[id] = { value: problem };
      }
      return Object.keys(errors).length > 0 ? { values: {}, errors } : { values, errors: {} };
    },
  });
}
