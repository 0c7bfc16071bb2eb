import { useFormState, useWatch } from 'react-hook-form';
import type { AdForm } from '@/config/adFormTypes';
import type { FieldProblem } from '../rules';

/** Milliseconds that a press takes at most. */
const PRESS = 200;

/**
 * One place in the form's values, "id.value" or below it, with the error of its feature. Drawing a field changes nothing
 * in the form, so an advert that is only looked at is saved as it was.
 */
export function useFieldController<Value>(form: AdForm, path: `${number}.value${string}`) {
  const id = path.slice(0, path.indexOf('.'));
  const place = `${id}.value` as const;
  const value = useWatch({ control: form.control, name: path }) as Value | null | undefined;
  const { errors } = useFormState({ control: form.control, name: place });

  const validate = () => {
    form.trigger(place);
  };

  const formError = errors[id]?.value as
    | { type?: FieldProblem['type'] | 'custom'; message?: string }
    | undefined;

  return {
    value,
    formError,
    /** For a field that loses the focus. */
    leave: () => {
      // often a press takes the focus: a message would move what is under the finger away from it
      setTimeout(() => {
        // somebody else's objection stands until the value changes; it may have come just now
        if (form.getFieldState(place).error?.type !== 'custom') validate();
      }, PRESS);
    },
    onFormFieldChange: (next: Value) => {
      form.setValue(path, next as never, { shouldDirty: true });
      validate();
    },
  };
}
