import { useQuery } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { useFreshAnswer } from '@/hooks/useFreshAnswer';
import { useAuth } from '@/platform/account/auth';

/** What the wallet holds, in lei; asked for on each return too, as a card may have paid into it. */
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
    // an earlier answer shows on
    loading: loading && !data,
    // an empty answer is no empty wallet
    error: cash == null ? (error ?? (data && emptyAnswerError())) : undefined,
    refetch,
  };
}
