/*
 * A form for the login name, filled with the present one. The form hook gets the stored name, a
 * function that saves the typed one, and a check against the user's data.
 */
import { useTranslation } from 'react-i18next';
import { Field } from '@/components/forms/Field';
import { useAuth } from '@/platform/account/auth';
import { changeOwnData } from '@/platform/account/signIn';
import { OwnDataScreen } from '../ownData/OwnDataScreen';
import { HEIGHT_WITH_TABS } from '../ownData/SettingsTabsComponent';
import { checkUser, useOwnDataForm } from '../ownData/useOwnDataForm';

export function UsernameScreen({ onPressCancel }: { onPressCancel: () => void }) {
  const { t } = useTranslation();
  const { login = '' } = useAuth().currentUser ?? {};
  const { control, ...form } = useOwnDataForm({
    name: 'login',
    stored: { login },
    // Spaces around the name are not sent.
    save: (typed) => changeOwnData('login', { login: typed.login.trim() }),
    // Upper and lower case count here: a typed " Ana " matches the stored "Ana", but not "ana".
    check: (typed) => checkUser((user) => user.login === typed.login.trim()),
  });

  return (
    <OwnDataScreen form={form} headerHeight={HEIGHT_WITH_TABS} onPressCancel={onPressCancel}>
      <Field
        control={control}
        name="login"
        label={t('username')}
        hint={t('sign_up_login_hint')}
        textContentType="username"
        autoComplete="username"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </OwnDataScreen>
  );
}
