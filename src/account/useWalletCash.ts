import { useQuery } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useAuth } from '@/platform/account/auth';

/** The wallet's balance in lei. Refreshed on each return to the screen, since a card payment may have changed it. */
export function useWalletCash() {
  const token = useAuth().currentUser?.token ?? '';
  const { data, error, loading, refetch } = useQuery(GET_USER_WALLET_INFO, {
    variables: { token },
    fetchPolicy: 'cache-and-network',
    skip: !token,
  });
  useFreshAnswer(refetch, { queryField: 'walletResponse', onEachReturn: true, skip: !token });
  const cash = data?.walletResponse?.response?.cash;

  return {
    cash,
    // a previous answer stays visible
    loading: loading && !data,
    // an empty answer doesn't mean an empty wallet
    error: cash == null ? (error ?? (data && emptyAnswerError())) : undefined,
    refetch,
  };
}
