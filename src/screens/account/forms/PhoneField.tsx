/*
 * A phone number field for any form that has a value under `name`. Its rule only tests whether
 * `readPhone` can read the text, and shows a message if not. A form that needs the number itself
 * has to call `readPhone` again, as `PhoneConfirmationScreen` does.
 */
import type { Control, FieldValues, Path } from 'react-hook-form';
import { useTranslation } from 'react-i18next';
import { Field } from '@/components/forms/Field';
import { readPhone } from './phoneNumbers';

type Props<Values extends FieldValues> = {
  control: Control<Values>;
  name: Path<Values>;
  onSubmitEditing: () => void;
};

export function PhoneField<Values extends FieldValues>({ control, name, onSubmitEditing }: Props<Values>) {
  const { t } = useTranslation();

  return (
    <Field
      control={control}
      name={name}
      label={t('phone_number')}
      placeholder="069 123 456"
      rules={{ validate: (text) => !!readPhone(text) || t('sign_in_errors.wrong_phone') }}
      keyboardType="phone-pad"
      textContentType="telephoneNumber"
      autoComplete="tel"
      returnKeyType="done"
      onSubmitEditing={onSubmitEditing}
    />
  );
}
