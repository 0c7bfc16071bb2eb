import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import ErrorPage from '@/components/states/ErrorPage';
import { useRetryWithNewData } from '@/components/states/useRetryWithNewData';
import { IsFromPreviousSession, useSessionKey } from '@/platform/account/sessionScope';
import { SearchOfScreen } from '@/state/shownSearch';
import { FrontFirst } from './FrontFirst';
import { isUnderOverlay } from './isUnderOverlay';
import { searchRoutes } from './routes';
import { ScreenFocus } from './ScreenFocus';

type LayoutProps = { route: { key: string; name: string; params?: object }; children: ReactElement };

/** If a screen throws, the way back and the other screens still work. */
export const screenLayout = ({ route, children }: LayoutProps) => (
  <ErrorBoundary place={route.name} Failure={ScreenFailure}>
    <ScreenFocus>
      <FrontFirst>
        {searchRoutes.includes(route.name) ? (
          <SearchOfScreen route={route}>{children}</SearchOfScreen>
        ) : (
          children
        )}
      </FrontFirst>
    </ScreenFocus>
  </ErrorBoundary>
);

/** For a screen that is mounted again when the session ends. */
export const remountingLayout = ({ route, children }: LayoutProps) =>
  screenLayout({ route, children: <RemountPerSession route={route}>{children}</RemountPerSession> });

/** Mounts a covered screen again only when it is seen: before, it would send requests for a user who didn't open it. */
function RemountPerSession({ route: { key: routeKey, params }, children }: LayoutProps) {
  const sessionKey = useSessionKey();
  const [opening, setOpening] = useState({ sessionKey, params });
  const [drawnKey, setDrawnKey] = useState(sessionKey);
  const isFocused = useIsFocused();

  // an open screen may get new parameters
  if (opening.params !== params) setOpening({ sessionKey, params });
  if (drawnKey !== sessionKey) {
    if (isFocused || isUnderOverlay(routeKey)) setDrawnKey(sessionKey);
    return null;
  }
  return (
    <IsFromPreviousSession.Provider key={sessionKey} value={sessionKey !== opening.sessionKey}>
      {children}
    </IsFromPreviousSession.Provider>
  );
}

function ScreenFailure({ retry }: { retry: () => void }) {
  const retryWithNewData = useRetryWithNewData(retry);

  return (
    <ScreenFocus>
      <SafeAreaViewContainer>
        <Header />
        <ErrorPage refetch={retryWithNewData} />
      </SafeAreaViewContainer>
    </ScreenFocus>
  );
}
