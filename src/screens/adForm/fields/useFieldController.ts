import { useFormState, useWatch } from 'react-hook-form';
import type { AdForm } from '@/config/adFormTypes';

/**
 * One place in the form's values, "id.value" or below it, with the error of its feature. Drawing a field changes nothing
 * in the form, so an advert that is only looked at is saved as it was.
 */
export function useFieldController<Value>(form: AdForm, path: `${number}.value${string}`) {
  const place = `${path.split('.')[0]}.value` as const;
  const value = useWatch({ control: form.control, name: path }) as Value | null | undefined;
  const { errors } = useFormState({ control: form.control, name: place });
  const formError = errors[place.split('.')[0] as string]?.value as
    | { type?: string; message?: string }
    | undefined;

  return {
    value,
    formError,
    onFormFieldChange: (next: Value) => {
      form.setValue(path, next as never, { shouldDirty: true });
      form.trigger(place);
    },
  };
}
