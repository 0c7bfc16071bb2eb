import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import Button from '@/components/buttons/Button';
import SettingsItem from '@/components/rows/SettingsItem';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { Body2 } from '@/components/text/Typography';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useUpdateChecker } from '@/hooks/useUpdateChecker';
import type { TextKey } from '@/i18n/textOf';
import { useAuth } from '@/platform/account/auth';
import { settings } from '@/platform/settings';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { DeleteAccountItem } from './deletion/DeleteAccountItem';
import { ProfileAvatar } from './ProfileAvatar';
import { ThemeItem } from './ThemeItem';

const { GENERAL_SETTINGS, USERNAME_PASSWORD, CONTACTS, BUSINESS_ACCOUNT } = ScreenNamesEnum;

export function SettingsList() {
  const { isUpdateNeeded } = useScreenParams(ScreenNamesEnum.SETTINGS);
  const { t, i18n } = useTranslation();
  const { currentUser } = useAuth();
  const { update } = useUpdateChecker();
  usePageViewAnalytics(AnalyticsLocationsEnum.SETTINGS);

  const openVerification = () =>
    openRoute(ScreenNamesEnum.WEB_VIEW, {
      title: 'settings',
      url: `${settings.SITE_URL}/zelk/${i18n.language}/user/account-verification`,
      withSignIn: true,
    });

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="settings" />
      <List>
        {currentUser && <ProfileAvatar avatar={currentUser.avatar} />}
        {isUpdateNeeded && (
          <UpdateButton text={t('update_action_button')} textWeight="medium" onPress={update} />
        )}
        {currentUser && (
          <>
            <SettingsItem
              title={t('profile')}
              iconName="user_security"
              value={
                <Verification $isVerified={currentUser.isVerified}>
                  {t(currentUser.isVerified ? 'verified' : 'unverified')}
                </Verification>
              }
              rightArrow
              handlePress={openVerification}
            />
            <Gap />
            <ScreenItem title="general" screen={GENERAL_SETTINGS} />
            <ScreenItem title="login_password" screen={USERNAME_PASSWORD} />
            <ScreenItem title="contacts" screen={CONTACTS} />
            <ScreenItem title="business_account" screen={BUSINESS_ACCOUNT} />
            <Gap />
            <ScreenItem title="blocked_users" screen={ScreenNamesEnum.BLOCKED_USERS} />
            <Gap />
          </>
        )}
        <ThemeItem />
        <ScreenItem title="about_app" screen={ScreenNamesEnum.ABOUT_APP} />
        {currentUser && (
          <>
            <Gap />
            <DeleteAccountItem title={t('delete_account')} login={currentUser.login} />
          </>
        )}
      </List>
    </SafeAreaViewContainer>
  );
}

function ScreenItem({ title, screen }: { title: TextKey; screen: ScreenNamesEnum }) {
  const { t } = useTranslation();

  return <SettingsItem title={t(title)} rightArrow handlePress={() => openRoute(screen)} />;
}

const List = styled(PageBackgroundScrollView).attrs({ contentContainerStyle: { padding: 16 } })``;

const UpdateButton = styled(Button)`
  height: 50px;
  margin-bottom: 16px;
  background-color: ${({ theme }) => theme.colors.red};
`;

const Verification = styled(Body2)<{ $isVerified: boolean }>`
  color: ${({ theme, $isVerified }) => ($isVerified ? theme.colors.green : theme.colors.red)};
`;

const Gap = styled.View`
  height: 24px;
`;
