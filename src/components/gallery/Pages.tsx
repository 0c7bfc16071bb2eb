/*
 * Gathers the states a page or block can be in: failed with and without retry, crashed while
 * rendering, empty and loading. Only the first error page is live, driven by a simulated refetch
 * and the loading flag it sets.
 */
import { useState } from 'react';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { networkFailedError } from '@/config/errorTexts';
import { Case } from './Case';

/**
 * Throws during render, which is what a React error boundary can catch; an error from an event
 * handler would pass it by. The null return type lets it be used as a JSX element.
 */
function Broken(): null {
  throw new Error('Shown in the gallery on purpose');
}

function Cases() {
  const [loading, setLoading] = useState(false);

  // Nothing is fetched: the flag stays true for 1000 ms so that the loading state can be seen, and
  // then the same error is back.
  const refetch = async () => {
    setLoading(true);
    await new Promise((resolve) => setTimeout(resolve, 1000));
    setLoading(false);
  };

  return (
    <>
      <Case name="error with retry: press, or pull down" height={260}>
        <ErrorPage error={{ message: networkFailedError }} refetch={refetch} loading={loading} />
      </Case>
      <Case name="error without retry" height={200}>
        <ErrorPage error={{ message: 'Category 12 was not found' }} />
      </Case>
      <Case name="a failed block">
        <BlockBoundary place="gallery">
          <Broken />
        </BlockBoundary>
      </Case>
      <Case name="empty" height={240}>
        <EmptyPage text="no_history" />
      </Case>
      <Case name="loading, small and large" height={100}>
        <LoadingIndicator />
        <LoadingIndicator size="large" />
      </Case>
    </>
  );
}

export const entry = { title: 'Pages', Cases };
