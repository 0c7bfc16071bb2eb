/*
 * Shows the account's e-mail address, or a form to change it in edit mode. The form hook gets the
 * stored address, a function that saves the typed one, and a check that recognises it in the
 * user's data.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Field } from '@/components/forms/Field';
import { FieldLabel } from '@/components/forms/FieldParts';
import { FormScreen } from '@/components/forms/FormScreen';
import { Subtitle1 } from '@/components/text/Typography';
import { useAuth } from '@/platform/account/auth';
import { changeOwnData } from '@/platform/account/signIn';
import { OwnDataScreen } from '../ownData/OwnDataScreen';
import { HEIGHT_WITH_TABS } from '../ownData/SettingsTabsComponent';
import { checkUser, useOwnDataForm } from '../ownData/useOwnDataForm';

export function EmailScreen({ editMode }: { editMode: boolean }) {
  const { t } = useTranslation();
  // Without a user or an address this is an empty string, which reading mode replaces with a
  // translated text.
  const { email = '' } = useAuth().currentUser ?? {};
  // called in both modes, so that the typed text survives a change of mode
  const { control, ...form } = useOwnDataForm({
    name: 'email',
    stored: { email },
    // Spaces around the address are cut off here and in the check, so both work with the same
    // value.
    save: (typed) => changeOwnData('email', { email: typed.email.trim() }),
    // Both sides are compared in lower case: a typed " Ana@Mail " matches a stored "ana@mail".
    check: (typed) => checkUser((user) => user.email.toLowerCase() === typed.email.trim().toLowerCase()),
  });

  // This return has to stay below the hooks, since React needs the same hooks in the same order in
  // both modes.
  if (!editMode)
    return (
      <FormScreen>
        <FieldLabel title={t('email')} />
        <Address>{email || t('email_none')}</Address>
      </FormScreen>
    );

  return (
    <OwnDataScreen form={form} headerHeight={HEIGHT_WITH_TABS}>
      <Field
        control={control}
        name="email"
        label={t('email')}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoComplete="email"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </OwnDataScreen>
  );
}

const Address = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
