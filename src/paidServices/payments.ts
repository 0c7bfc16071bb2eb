import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { readPages } from '@/api/readPages';
import { GET_USER_TRANSACTIONS, type WalletTransaction } from '@/api/rest/wallet';
import { currentLanguage } from '@/i18n/i18n';
import { currentSession } from '@/platform/account/session';

async function fetchPayments(client: ApolloClient<object>, skip = 0) {
  const token = currentSession().currentUser?.token ?? '';
  const { data } = await client.query({
    query: GET_USER_TRANSACTIONS,
    variables: { token, lang: currentLanguage(), type: 'outcome', skip },
    // the wallet screen caches pages of the same query
    fetchPolicy: 'no-cache',
  });
  const payments = data.walletTransactionsResponse?.response?.transactions;
  if (!payments) throw emptyAnswerError();
  return payments;
}

/** The ids of the latest payments out of the wallet. */
export const fetchPaymentIds = async (client: ApolloClient<object>) =>
  (await fetchPayments(client)).map(({ id }) => `${id}`);

/**
 * The payments out of the wallet that are newer than `earlierIds`. The balance doesn't show them reliably: a card may
 * have topped it up, or it was stale.
 */
export async function fetchPaymentsSince(client: ApolloClient<object>, earlierIds: string[]) {
  const isEarlier = ({ id }: { id: unknown }) => earlierIds.includes(`${id}`);
  // several adverts that are paid for together are one payment each, and may fill more than a page
  const payments = await readPages((skip) => fetchPayments(client, skip), {
    idOf: ({ id }) => `${id}`,
    isEnough: (page) => page.some(isEarlier),
  });
  return payments.filter((payment) => !isEarlier(payment));
}

/** Matches both languages. A payment without a text may be for anything, so the buyer is asked before paying again. */
export function isForReport({ text, products }: WalletTransaction) {
  const texts = [text, ...(products ?? []).map((product) => product.text)].filter(Boolean);
  return texts.length === 0 || /cadastr|кадастр/i.test(texts.join(' '));
}
