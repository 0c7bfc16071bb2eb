import { useFormState, useWatch } from 'react-hook-form';
import type { AdForm } from '@/config/adFormTypes';
import type { FieldProblem } from '../rules';

/** Milliseconds. Most presses are shorter. */
const PRESS_DURATION = 200;

/**
 * Connects a field with the form's value at `path`: "id.value" or a part of it. Rendering a field never changes the
 * value, so an advert that was opened but not edited is saved unchanged.
 */
export function useFieldController<Value>(form: AdForm, path: `${number}.value${string}`) {
  const id = path.slice(0, path.indexOf('.'));
  const featurePath = `${id}.value` as const;
  const value = useWatch({ control: form.control, name: path }) as Value | null | undefined;
  const { errors } = useFormState({ control: form.control, name: featurePath });

  const validate = () => {
    form.trigger(featurePath);
  };

  const formError = errors[id]?.value as
    | { type?: FieldProblem['type'] | 'custom'; message?: string }
    | undefined;

  return {
    value,
    formError,
    /** Checks the value when the field has lost the focus. */
    leave: () => {
      // if a press has taken the focus, an error message would move the pressed button away from the finger
      setTimeout(() => {
        // a check would remove the server's objection, which holds until the value changes
        if (form.getFieldState(featurePath).error?.type !== 'custom') validate();
      }, PRESS_DURATION);
    },
    onFormFieldChange: (next: Value) => {
      form.setValue(path, next as never, { shouldDirty: true });
      validate();
    },
  };
}
