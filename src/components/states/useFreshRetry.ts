import { useApolloClient } from '@apollo/client';
import { startAfresh } from '@/api/client/startAfresh';

/** Tries again with new answers: those at hand would fail in the same way. */
export function useFreshRetry(retry: () => void) {
  const client = useApolloClient();

  return async () => {
    const answers = startAfresh(client);
    retry();
    await answers;
  };
}
