import { useQuery } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { GET_USER_WALLET_BALANCE } from '@/api/rest/wallet';
import { HostsName } from '@/config/backends';
import { formatCents } from '@/config/utils/formatCents';
import { useFreshMoney } from './useFreshMoney';

/**
 * The wallet's balance in lei that a payment is checked against, refreshed after a top-up. To show the wallet take
 * `useWalletCash`.
 */
export function useGetWalletBalance({ skip = false } = {}) {
  const {
    data,
    error,
    loading,
    refetch: ask,
  } = useQuery(GET_USER_WALLET_BALANCE, {
    variables: { input: {} },
    fetchPolicy: 'network-only',
    context: { host: HostsName.zidaveZa, needs: 'walletBalance' },
    skip,
  });

  const { refetch, isOutdated } = useFreshMoney(ask, { queryField: 'walletBalance', skip });

  // without an answer the balance is unknown, not 0
  const isUnanswered = (!data || (isOutdated && !!error)) && !loading && !skip;
  return {
    cash: formatCents(data?.walletBalance?.cash),
    error: isUnanswered ? (error ?? emptyAnswerError()) : undefined,
    loading: loading || (isOutdated && !error),
    refetch,
  };
}
