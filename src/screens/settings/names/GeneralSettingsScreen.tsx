/*
 * Shows two text fields for the names and saves both together. The initial values come from the
 * current user, `useOwnDataForm` holds what is typed and runs the save, and `OwnDataScreen` adds
 * the buttons. The keyboard's submit key leads from the first field to the second, and from there
 * to the save.
 */
import { useTranslation } from 'react-i18next';
import { Field } from '@/components/forms/Field';
import { useAuth } from '@/platform/account/auth';
import { changeOwnData } from '@/platform/account/signIn';
import { OwnDataScreen } from '../ownData/OwnDataScreen';
import { checkUser, useOwnDataForm } from '../ownData/useOwnDataForm';

const LONGEST_NAME = 50;
const nameInput = {
  rules: { required: false },
  maxLength: LONGEST_NAME,
  autoCapitalize: 'words',
} as const;

/** First and last name. A user without one is shown by their login. */
export function GeneralSettingsScreen({ onPressCancel }: { onPressCancel: () => void }) {
  const { t } = useTranslation();
  // Without a user or a name, the fields start with empty strings.
  const { firstName = '', lastName = '' } = useAuth().currentUser ?? {};
  const { control, setFocus, ...form } = useOwnDataForm({
    name: 'names',
    stored: { firstName, lastName },
    save: (names) => changeOwnData('names', trimmed(names)),
    check: (names) => {
      // Compares with what was sent, not with what was typed: for " Ana " the request carries
      // "Ana", so the raw text would not match the saved name.
      const wanted = trimmed(names);
      return checkUser((user) => user.firstName === wanted.firstName && user.lastName === wanted.lastName);
    },
  });

  return (
    <OwnDataScreen form={form} onPressCancel={onPressCancel}>
      <Field
        {...nameInput}
        control={control}
        name="firstName"
        label={t('first_name')}
        textContentType="givenName"
        autoComplete="given-name"
        onSubmitEditing={() => setFocus('lastName')}
      />
      <Field
        {...nameInput}
        control={control}
        name="lastName"
        label={t('last_name')}
        textContentType="familyName"
        autoComplete="family-name"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </OwnDataScreen>
  );
}

const trimmed = ({ firstName, lastName }: { firstName: string; lastName: string }) => ({
  firstName: firstName.trim(),
  lastName: lastName.trim(),
});
