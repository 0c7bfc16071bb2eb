import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
import { readPages } from '@/api/readPages';
import { GET_USER_TRANSACTIONS } from '@/api/rest/wallet';
import { currentLanguage } from '@/i18n/i18n';
import { currentSession } from '@/platform/account/session';

async function askPayments(client: ApolloClient<object>, skip = 0) {
  const token = currentSession().currentUser?.token ?? '';
  const { data } = await client.query({
    query: GET_USER_TRANSACTIONS,
    variables: { token, lang: currentLanguage(), type: 'outcome', skip },
    // the wallet's own list is a page of the same answer
    fetchPolicy: 'no-cache',
  });
  const payments = data.walletTransactionsResponse?.response?.transactions;
  if (!payments) throw unanswered();
  return payments;
}

/** The latest payments out of the wallet, by their ids. */
export const notePayments = async (client: ApolloClient<object>) =>
  (await askPayments(client)).map(({ id }) => `${id}`);

/**
 * What the wallet has paid since those were noted, each payment in lei. The balance wouldn't tell: a card may have filled
 * it meanwhile, or it was older than it looked.
 */
export async function askPaidSince(client: ApolloClient<object>, noted: string[]) {
  const isNoted = ({ id }: { id: unknown }) => noted.includes(`${id}`);
  // many adverts that are paid for together are a payment each, and more than a page
  const payments = await readPages((skip) => askPayments(client, skip), {
    idOf: ({ id }) => `${id}`,
    isEnough: (page) => page.some(isNoted),
  });
  return payments.flatMap((payment) => (isNoted(payment) ? [] : payment.amount));
}
