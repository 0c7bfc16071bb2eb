import { type DefaultValues, type FieldValues, type Path, useForm } from 'react-hook-form';
import { useOneRequest } from '@/hooks/useOneRequest';

/** Words for somebody whose form was refused, and the name of the field that they are about, if any. */
export type Refusal = { text: string; field?: string };

type Options<Values extends FieldValues, Answer> = {
  defaultValues: DefaultValues<Values>;
  send: (values: Values) => Promise<Answer>;
  /** After a success, unless the person has left the form meanwhile. */
  goOn: (answer: Answer) => void;
  describe: (error: unknown) => Refusal;
};

/**
 * A form that ends in one request: a second press while it is on its way sends nothing. Refusals show at the fields that
 * they are about, or as `failure` above the button, and what was typed stays.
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
    // whether an answer says enough is for `send` to judge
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
