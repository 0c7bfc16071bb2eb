import type { PlaceholderProps } from '@/components/lazyPart';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';

/** Stands in for a screen whose script is on its way, or didn't arrive. */
export const AwaitedScreen = ({ error, retry }: PlaceholderProps) =>
  error ? (
    <SafeAreaViewContainer>
      <Header />
      <ErrorPage error={error} refetch={retry} />
    </SafeAreaViewContainer>
  ) : (
    <LoadingIndicator />
  );
