import { type DefaultValues, type FieldValues, type Path, useForm } from 'react-hook-form';
import { useOneRequest } from '@/hooks/useOneRequest';

/** Why the server refused the form, and the field that it concerns, if any. */
export type Refusal = { text: string; field?: string };

type Options<Values extends FieldValues, Answer> = {
  defaultValues: DefaultValues<Values>;
  send: (values: Values) => Promise<Answer>;
  /** Called after a success, unless the user has left the form meanwhile. */
  goOn: (answer: Answer) => void;
  describe: (error: unknown) => Refusal;
};

/**
 * A form that sends one request. Further presses are ignored while it is pending. Errors are shown at their fields, or
 * as `failure` above the button, and the typed values stay.
 */
export function useRequestForm<Values extends FieldValues, Answer>({
  defaultValues,
  send,
  goOn,
  describe,
}: Options<Values, Answer>) {
  const { control, handleSubmit, setError, setFocus, reset, getValues, formState } = useForm<Values>({
    defaultValues,
  });
  const { isDirty, errors } = formState;
  const { run, isRunning } = useOneRequest();

  const showFailure = (error: unknown, values: Values) => {
    const { text, field } = describe(error);
    if (field && field in values) setError(field as Path<Values>, { message: text }, { shouldFocus: true });
    else setError('root', { message: text });
  };

  const submit = handleSubmit(async (values) => {
    // wrapped, since `run` treats an empty answer as a failure, but it can be a success here
    const request = async () => ({ of: await send(values) });
    const outcome = await run(request, {
      signsIn: true,
      showFailure: (error) => showFailure(error, values),
    });
    if (outcome?.answer && !outcome.isLate) goOn(outcome.answer.of);
  });

  return {
    control,
    setFocus,
    reset,
    getValues,
    isTouched: isDirty,
    isSubmitting: isRunning,
    failure: errors.root?.message,
    submit,
  };
}
