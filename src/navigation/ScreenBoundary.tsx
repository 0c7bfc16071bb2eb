import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, useState } from 'react';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import ErrorPage from '@/components/states/ErrorPage';
import { useFreshRetry } from '@/components/states/useFreshRetry';
import { IsTakenOver, useTurn } from '@/platform/account/turn';
import { SearchOfScreen } from '@/state/shownSearch';
import { isUnderOverlay } from './isUnderOverlay';
import { searchRoutes } from './routes';
import { ScreenFocus } from './ScreenFocus';

type LayoutProps = { route: { key: string; name: string; params?: object }; children: ReactElement };

/** A screen that fails still leaves the way back, and the other screens. */
export const screenLayout = ({ route, children }: LayoutProps) => (
  <ErrorBoundary place={route.name} Failure={ScreenFailure}>
    <ScreenFocus>
      {searchRoutes.includes(route.name) ? (
        <SearchOfScreen route={route}>{children}</SearchOfScreen>
      ) : (
        children
      )}
    </ScreenFocus>
  </ErrorBoundary>
);

/** For a screen that begins anew when somebody else takes over the phone. */
export const layoutOfTurn = ({ route, children }: LayoutProps) =>
  screenLayout({ route, children: <OfTurn route={route}>{children}</OfTurn> });

/** A covered screen waits until it is seen: it would ask in the next person's name for what the former one had opened. */
function OfTurn({ route: { key: routeKey, params }, children }: LayoutProps) {
  const turn = useTurn();
  const [opening, setOpening] = useState({ turn, params });
  const [drawnTurn, setDrawnTurn] = useState(turn);
  const isFocused = useIsFocused();

  // an open page may be led to something else
  if (opening.params !== params) setOpening({ turn, params });
  if (drawnTurn !== turn) {
    if (isFocused || isUnderOverlay(routeKey)) setDrawnTurn(turn);
    return null;
  }
  return (
    <IsTakenOver.Provider key={turn} value={turn !== opening.turn}>
      {children}
    </IsTakenOver.Provider>
  );
}

function ScreenFailure({ retry }: { retry: () => void }) {
  const retryAfresh = useFreshRetry(retry);

  return (
    <ScreenFocus>
      <SafeAreaViewContainer>
        <Header />
        <ErrorPage refetch={retryAfresh} />
      </SafeAreaViewContainer>
    </ScreenFocus>
  );
}
