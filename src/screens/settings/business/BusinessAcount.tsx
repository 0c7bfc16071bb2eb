/*
 * Shows the business subscription of the signed-in user: the parent account with the plan, then
 * the accounts under it. One query feeds both parts, and its result passes through loading, error
 * and no-subscription states before the page is drawn. The header stays outside Content, so it is
 * visible in each of these states.
 */
import { useQuery } from '@apollo/client';
import { useWindowDimensions } from 'react-native';
import styled, { useTheme } from 'styled-components/native';
import { GET_BUSINESS_SUBSCRIPTIONS } from '@/api/rest/accountRequests';
import Header from '@/components/screen/Header';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { RefreshControl } from '@/components/screen/RefreshControl';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { HostsName } from '@/config/backends';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useAuth } from '@/platform/account/auth';
import { openRoute } from '@/routes/openRoute';
import { BusinessChildrenAccounts } from './BusinessChildrenAccounts';
import { BusinessParentAccount } from './BusinessParentAccount';

/**
 * Needs nothing from the component, so it stands outside and both account parts receive the same
 * function.
 */
const navigateToUser = (login: string) => openRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });

export const BusinessAcount = () => (
  <SafeAreaViewContainer>
    <Header pageTitle="business_account" />
    <ScreenPressGuard isReadyOnReturn>
      <Content />
    </ScreenPressGuard>
  </SafeAreaViewContainer>
);

function Content() {
  const { colors } = useTheme();
  const { height } = useWindowDimensions();
  const { currentUser } = useAuth();
  // Asks the network on each opening instead of showing a cached subscription, whose state may
  // have changed meanwhile.
  const { data, loading, error, refetch } = useQuery(GET_BUSINESS_SUBSCRIPTIONS, {
    context: { host: HostsName.zidaveZa, needs: 'accountSubscriptionInfo' },
    fetchPolicy: 'network-only',
    skip: !currentUser,
  });

  // Has to come before the next check: during the first load data is still missing, and the error
  // page would flash up.
  if (loading) return <LoadingIndicator size="small" />;
  // Without a user the query is skipped and there is no data, so this case ends here too. The
  // margin follows the window: a height of 800 gives 80.
  if (!data || error || !currentUser) return <ErrorPage error={error} refetch={refetch} mt={height / 10} />;

  // A null answer becomes an empty object, so subscription is undefined and the next line shows
  // the empty page instead of throwing.
  const { subscription, isParent, parentAccount, subscribers } = data.accountSubscriptionInfo ?? {};
  // An inactive subscription is treated like none at all, even if the answer still lists accounts.
  if (!subscription?.isActive) return <EmptyPage text="business_account_none" maxWidth={300} />;

  // Both parts spread these same props. isParent becomes a real boolean here, because the answer
  // may leave it out.
  const account = { isParent: !!isParent, currentUser, handleNavigation: navigateToUser };
  return (
    <Page
      refreshControl={
        <RefreshControl
          refreshing={false}
          onRefresh={() => refetch().catch(() => {})}
          tintColor={colors.labelColor1}
        />
      }
    >
      <BusinessParentAccount {...account} parentAccount={parentAccount} type={subscription.plan} />
      <BusinessChildrenAccounts {...account} subscribers={subscribers} />
    </Page>
  );
}

const Page = styled(PageBackgroundScrollView).attrs({ contentContainerStyle: { padding: 16 } })``;
