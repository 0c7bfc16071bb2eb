import ErrorPage from '@/components/ErrorPage';
import Header from '@/components/Header';
import { LoadingIndicator } from '@/components/LoadingIndicator';
import type { AwaitingProps } from '@/components/later';
import SafeAreaViewContainer from '@/components/SafeAreaViewContainer';

/** Stands in for a screen whose script is on its way, or didn't arrive. */
export const AwaitedScreen = ({ error, retry }: AwaitingProps) =>
  error ? (
    <SafeAreaViewContainer>
      <Header />
      <ErrorPage error={error} refetch={retry} />
    </SafeAreaViewContainer>
  ) : (
    <LoadingIndicator />
  );
