import { useApolloClient } from '@apollo/client';
import { refetchForRetry } from '@/api/client/refetchForRetry';

/** Tries again with new answers: the cached ones would fail in the same way. */
export function useRetryWithNewData(retry: () => void) {
  const client = useApolloClient();

  return async () => {
    const answers = refetchForRetry(client).catch(() => {});
    retry();
    await answers;
    // data that comes from outside the failed part is new only now
    retry();
  };
}
