/*
 * A form for the old and the new password. What saving means, and how a change is recognised
 * afterwards, comes from usePasswordChange, while OwnDataScreen receives the rest of the form. The
 * return key leads from the first field to the second and submits from there.
 */
import { useTranslation } from 'react-i18next';
import { Field } from '@/components/forms/Field';
import { OwnDataScreen } from '../ownData/OwnDataScreen';
import { HEIGHT_WITH_TABS } from '../ownData/SettingsTabsComponent';
import { useOwnDataForm } from '../ownData/useOwnDataForm';
import { usePasswordChange } from './usePasswordChange';

export function PasswordScreen({ onPressCancel }: { onPressCancel: () => void }) {
  const { t } = useTranslation();
  // There is no stored value to show, so both fields start empty. The spread supplies save and
  // check.
  const { control, setFocus, ...form } = useOwnDataForm({
    stored: { oldPassword: '', password: '' },
    ...usePasswordChange(),
  });

  return (
    <OwnDataScreen form={form} headerHeight={HEIGHT_WITH_TABS} onPressCancel={onPressCancel}>
      <Field
        control={control}
        name="oldPassword"
        label={t('present_password')}
        secureTextEntry
        textContentType="password"
        autoComplete="current-password"
        onSubmitEditing={() => setFocus('password')}
      />
      <Field
        control={control}
        name="password"
        label={t('new_password')}
        hint={t('sign_up_password_hint')}
        secureTextEntry
        textContentType="newPassword"
        autoComplete="new-password"
        returnKeyType="done"
        onSubmitEditing={form.submit}
      />
    </OwnDataScreen>
  );
}
