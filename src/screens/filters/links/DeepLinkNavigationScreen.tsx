import { useEffect } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { patch } from '@/state/change';
import { filtersLocalState } from '@/state/filters';
import { type Destination, destinationOf } from './destination';

const { FILTERS, SEARCH_RESULTS } = ScreenNamesEnum;

/** By their plain names the screens lie over what is open: a full path would close it down to the last filters. */
function openDestination(screen: Destination) {
  // the way back from the results leads to their filters
  if (screen === SEARCH_RESULTS) openRoute(FILTERS);
  openRoute(screen);
}

function useDeeplinkNavigation() {
  const link = useScreenParams(ScreenNamesEnum.DEEPLINK_NAVIGATION);
  const leaveScreen = useLeaveScreen();
  const { data, error, loading, refetch } = api.categories.GetCategory({
    variables: { input: { url: link.categoryFullUrl ?? '' } },
    fetchPolicy: 'network-only',
    notifyOnNetworkStatusChange: true,
  });

  useEffect(() => {
    if (loading || error) return;
    leaveScreen(() => {
      if (!data?.category) return;
      const { change, screen } = destinationOf(data.category, link);
      patch(filtersLocalState, { ...change, link });
      openDestination(screen);
    });
  }, [data, error, loading, link, leaveScreen]);

  return { error, loading, refetch };
}

/** Looks up the category that a link names, and makes it the search. */
export function DeepLinkNavigationScreen() {
  const { error, loading, refetch } = useDeeplinkNavigation();

  return (
    <SafeAreaViewContainer>
      <Header />
      {error && !loading ? <ErrorPage error={error} refetch={refetch} /> : <LoadingIndicator size="small" />}
    </SafeAreaViewContainer>
  );
}
