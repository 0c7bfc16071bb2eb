import type { PlaceholderProps } from '@/components/lazyPart';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';

/** Shown while a screen's script is loading, or after it failed to load. */
export const LazyScreenFallback = ({ error, retry }: PlaceholderProps) =>
  error ? (
    <SafeAreaViewContainer>
      <Header />
      <ErrorPage error={error} refetch={retry} />
    </SafeAreaViewContainer>
  ) : (
    <LoadingIndicator />
  );
