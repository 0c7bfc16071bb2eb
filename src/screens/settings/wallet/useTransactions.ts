import { useApolloClient, useQuery } from '@apollo/client';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { GET_USER_TRANSACTIONS, type WalletTransaction } from '@/api/rest/wallet';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { useAuth } from '@/platform/account/auth';

const PAGE_SIZE = 25;

/** What a pull refreshes besides its list: the other direction, the balance and the cards. */
const refreshed = ['getPaymentTokens', 'GetUserTransactions', 'GetWalletCash'];

export function useTransactions(type: 'income' | 'outcome') {
  const client = useApolloClient();
  const { i18n } = useTranslation();
  const { currentUser } = useAuth();
  const [isPulled, setIsPulled] = useState(false);

  const query = useQuery(GET_USER_TRANSACTIONS, {
    variables: { token: currentUser?.token ?? '', lang: i18n.language, type, skip: 0, take: PAGE_SIZE },
    skip: !currentUser,
  });
  const list = useCachedPages(query, {
    rowsOf: ({ walletTransactionsResponse: answer }) =>
      answer?.response && (answer.response.transactions ?? []),
    idOf: ({ id }: WalletTransaction) => id,
    skip: !currentUser,
    // a card payment changes the list without a request of the app
    isOutdated: () => true,
  });

  const pull = async () => {
    setIsPulled(true);
    const others = client.refetchQueries({
      include: 'active',
      onQueryUpdated: ({ queryName = '' }) => refreshed.includes(queryName),
    });
    await Promise.allSettled([list.refresh(), others]);
    setIsPulled(false);
  };

  // also used for a retry: the balance has probably failed, too
  return { list: { ...list, refresh: pull }, isPulled };
}
