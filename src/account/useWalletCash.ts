import { useQuery } from '@apollo/client';
import { useCallback } from 'react';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { formatMoney } from '@/config/utils/formatMoney';
import { useRefetchOnScreenFocus } from '@/hooks/useRefetchOnScreenFocus';
import { useAuth } from '@/platform/account/auth';

/** What the wallet holds, as a text without the currency; asked for on each return too, as a card may have paid. */
export function useWalletCash() {
  const token = useAuth().currentUser?.token ?? '';
  const { data, error, refetch } = useQuery(GET_USER_WALLET_INFO, {
    variables: { token },
    fetchPolicy: 'cache-and-network',
    skip: !token,
  });
  useRefetchOnScreenFocus(
    useCallback(() => {
      refetch().catch(() => {});
    }, [refetch]),
  );

  return {
    cash: formatMoney(data?.walletResponse.response?.cash ?? 0),
    /** Nothing while an earlier answer can be shown. */
    error: data ? undefined : error,
    refetch,
  };
}
