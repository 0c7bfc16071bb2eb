/*
 * Puts together the cabinet screen from the account header, the menu rows and the onboarding. With
 * a connection it shows a scrollable menu whose rows depend on currentUser; without one it shows
 * the header, an error page and, for a user, the log-out row. Pull-to-refresh and the error page's
 * retry share one refresh function and one refreshing flag. The refs made here go both to the rows
 * and to the onboarding, which uses them to find the rows.
 */
import { useIsFocused, useScrollToTop } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { ScrollView, View } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { useUserProperties } from '@/analytics/useUserProperties';
import { RefreshControl } from '@/components/screen/RefreshControl';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenName } from '@/components/screen/ScreenName';
import ErrorPage from '@/components/states/ErrorPage';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { NETWORK_FAILED } from '@/platform/fetch';
import { useIsConnected } from '@/platform/reachability';
import { openRoute } from '@/routes/openRoute';
import { LoginButton } from './LoginButton';
import { CommonRows, Gap, LogOutRow, OwnRows } from './menuRows';
import { ProfileOnboarding } from './tour/ProfileOnboarding';
import { UserLogin } from './UserLogin';

/**
 * Kept outside the component so that each render passes the same object to the error page.
 */
const offline = { message: NETWORK_FAILED };

/** The user's cabinet, the first screen of the profile tab. */
export function Profile() {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const { currentUser, isLogined } = useAuth();
  const isConnected = useIsConnected();
  // The onboarding is mounted only while this screen has the focus and there is a connection,
  // because the rows it points at exist only in the connected menu.
  const isFocused = useIsFocused();
  const { refreshing, refresh } = useRefreshedUser();
  const refs = {
    scroll: useRef<ScrollView>(null),
    ads: useRef<View>(null),
    favorites: useRef<View>(null),
    business: useRef<View>(null),
    auth: useRef<View>(null),
  };
  // A press on the already active tab scrolls the menu back to its top.
  useScrollToTop(refs.scroll);
  usePageViewAnalytics(AnalyticsLocationsEnum.CABINET);
  useUserProperties();

  return (
    <SafeAreaViewContainer>
      <ScreenName>{t('profile')}</ScreenName>
      <ProfileWrapper>
        {isConnected ? (
          <Menu
            ref={refs.scroll}
            refreshControl={
              currentUser && (
                <RefreshControl refreshing={refreshing} onRefresh={refresh} tintColor={colors.labelColor1} />
              )
            }
          >
            <UserLogin />
            {currentUser && <OwnRows refs={refs} />}
            <CommonRows />
            {currentUser && <LogOutRow />}
            <Gap />
            {!isLogined && (
              <Bottom>
                <LoginButton
                  aref={refs.auth}
                  mb={8}
                  onPress={() => openRoute(ScreenNamesEnum.MULTI_ACCOUNTING)}
                />
              </Bottom>
            )}
          </Menu>
        ) : (
          <>
            <UserLogin />
            <ErrorPage error={offline} refetch={refresh} loading={refreshing} />
            {currentUser && <LogOutRow />}
            <Gap />
          </>
        )}
      </ProfileWrapper>
      {isConnected && isFocused && <ProfileOnboarding refs={refs} />}
    </SafeAreaViewContainer>
  );
}

/**
 * Refetches the user and tells whether that is still running. A rejected refetch is swallowed, so
 * refreshing goes back to false after a failure too and the indicator doesn't spin on.
 */
function useRefreshedUser() {
  const { refetchUser } = useAuth();
  const [refreshing, setRefreshing] = useState(false);

  const refresh = async () => {
    setRefreshing(true);
    await refetchUser().catch(() => {});
    setRefreshing(false);
  };

  return { refreshing, refresh };
}

const ProfileWrapper = styled.View`
  flex: 1;
  padding: 10px 17px 0;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;

/**
 * flexGrow lets short content fill the whole height of the scroll view. Without it Bottom would
 * have no spare space to take up.
 */
const Menu = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { flexGrow: 1 },
})`
  flex: 1;
`;

/**
 * Takes the height left under the rows and pushes the login button to its lower end.
 */
const Bottom = styled.View`
  flex: 1;
  justify-content: flex-end;
`;
