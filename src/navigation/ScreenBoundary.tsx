import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/ErrorBoundary';
import ErrorPage from '@/components/ErrorPage';
import Header from '@/components/Header';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';
import { useFreshRetry } from '@/components/useFreshRetry';

type LayoutProps = { route: { name: string }; children: ReactElement };

/** A screen that fails still leaves the way back, and the other screens. */
export const screenLayout = ({ route, children }: LayoutProps) => (
  <ErrorBoundary place={route.name} Failure={ScreenFailure}>
    {children}
  </ErrorBoundary>
);

function ScreenFailure({ retry }: { retry: () => void }) {
  const retryAfresh = useFreshRetry(retry);

  return (
    <SafeAreaViewContainer>
      <Header />
      <ErrorPage refetch={retryAfresh} />
    </SafeAreaViewContainer>
  );
}
