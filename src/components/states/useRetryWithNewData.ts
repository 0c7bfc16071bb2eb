import { useApolloClient } from '@apollo/client';
import { refetchForRetry } from '@/api/client/refetchForRetry';

/**
 * For a component that threw while rendering: refetches its data first, since the cached answers would break it again.
 */
export function useRetryWithNewData(retry: () => void) {
  const client = useApolloClient();

  return async () => {
    const answers = refetchForRetry(client).catch(() => {});
    retry();
    await answers;
    // data that the component gets as props is new only now
    retry();
  };
}
