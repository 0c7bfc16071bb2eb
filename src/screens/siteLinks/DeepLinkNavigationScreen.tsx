/*
 * Turns a category link into a search and opens it. The link's address feeds the category query,
 * and once that has ended, the effect leaves this screen. `destinationOf` then derives the filters
 * and the target from category and link, and the search begins before its screens are pushed.
 * Meanwhile a spinner shows, or after a failure an error page with a retry.
 */
import { useEffect } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { pushRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { beginSearch } from '@/state/filters';
import { type Destination, destinationOf } from './destination';

const { FILTERS, SEARCH_RESULTS } = ScreenNamesEnum;

/** Pushes new screens, since open ones may show another search. */
function openDestination(screen: Destination) {
  // going back from the results shows their filters
  if (screen === SEARCH_RESULTS) pushRoute(FILTERS);
  // For the results this is the second push, on top of the filters; another destination is pushed
  // alone.
  pushRoute(screen);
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
    // `notifyOnNetworkStatusChange` makes `loading` true again during a retry, so the effect waits
    // for the new answer. An answer without a category still leaves the screen, but opens nothing.
    if (loading || error) return;
    leaveScreen(() => {
      if (!data?.category) return;
      const { change, screen } = destinationOf(data.category, link);
      beginSearch(change);
      openDestination(screen);
    });
  }, [data, error, loading, link, leaveScreen]);

  return { error, loading, refetch };
}

/** Loads the category of a link and opens it as a search. */
export function DeepLinkNavigationScreen() {
  const { error, loading, refetch } = useDeeplinkNavigation();

  return (
    <SafeAreaViewContainer>
      <Header />
      {error && !loading ? <ErrorPage error={error} refetch={refetch} /> : <LoadingIndicator size="small" />}
    </SafeAreaViewContainer>
  );
}
