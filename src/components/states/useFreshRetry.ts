import { useApolloClient } from '@apollo/client';
import { resetForNewUser } from '@/api/client/resetCache';

/** Tries again with new answers: those at hand would fail in the same way. */
export function useFreshRetry(retry: () => void) {
  const client = useApolloClient();

  return async () => {
    const answers = resetForNewUser(client);
    retry();
    await answers;
  };
}
