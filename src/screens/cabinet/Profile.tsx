import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { LogOutModal } from '@/account/LogOutModal';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { useUserProperties } from '@/analytics/useUserProperties';
import Button from '@/components/buttons/Button';
import { BadgeComponent } from '@/components/labels/BadgeComponent';
import SettingsItem from '@/components/rows/SettingsItem';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useUpdateChecker } from '@/hooks/useUpdateChecker';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { LanguageItem } from './LanguageItem';
import { reportCabinetClick } from './reportCabinetClick';
import { UserLogin } from './UserLogin';

/** The personal cabinet: the first screen of the profile tab. */
export function Profile() {
  const { t } = useTranslation();
  const { isLogined } = useAuth();
  const { isUpdateNeeded } = useUpdateChecker();
  const [showLogOutModal, setShowLogOutModal] = useState(false);
  usePageViewAnalytics(AnalyticsLocationsEnum.CABINET);
  useUserProperties();

  const openSettings = () => {
    openRoute(ScreenNamesEnum.SETTINGS, { isUpdateNeeded });
    reportCabinetClick(AnalyticsLocationsEnum.CABINET_SETTINGS);
  };
  const askToLogOut = () => {
    setShowLogOutModal(true);
    reportCabinetClick(AnalyticsLocationsEnum.CABINET_EXIT);
  };

  return (
    <SafeAreaViewContainer>
      <Menu>
        <UserLogin />
        <SettingsItem
          title={t('settings')}
          iconName="settings"
          badge={<BadgeComponent counter={isUpdateNeeded ? 1 : 0} />}
          rightArrow
          handlePress={openSettings}
        />
        <LanguageItem />
        <Gap />
        {isLogined ? (
          <>
            <SettingsItem title={t('logout')} iconName="output" color="error" handlePress={askToLogOut} />
            <LogOutModal showLogOutModal={showLogOutModal} setShowLogOutModal={setShowLogOutModal} />
          </>
        ) : (
          <LoginButton
            text={t('enter_button')}
            textWeight="bold"
            onPress={() => openRoute(ScreenNamesEnum.MULTI_ACCOUNTING)}
          />
        )}
      </Menu>
    </SafeAreaViewContainer>
  );
}

const Menu = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { flexGrow: 1, paddingHorizontal: 17, paddingTop: 10 },
})`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

const Gap = styled.View`
  height: 24px;
`;

const LoginButton = styled(Button)`
  height: 48px;
  margin-top: auto;
  margin-bottom: 8px;
`;
