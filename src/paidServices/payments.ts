import type { ApolloClient } from '@apollo/client';
import { unanswered } from '@/api/alertWhenOffline';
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
  const paid = new Map<string, number>();
  // many adverts that are paid for together are a payment each, and more than a page
  for (let skip = 0; ; ) {
    const page = await askPayments(client, skip);
    const since = page.filter(({ id }) => !noted.includes(`${id}`));
    for (const { id, amount } of since) paid.set(`${id}`, amount);
    if (!page.length || since.length < page.length) return [...paid.values()];
    skip += page.length;
  }
}
