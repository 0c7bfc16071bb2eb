import type { ApolloClient } from '@apollo/client';
import { emptyAnswerError } from '@/api/failures';
import { readPages } from '@/api/readPages';
import { GET_USER_TRANSACTIONS, type WalletTransaction } from '@/api/rest/wallet';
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
  if (!payments) throw emptyAnswerError();
  return payments;
}

/** The latest payments out of the wallet, by their ids. */
export const notePayments = async (client: ApolloClient<object>) =>
  (await askPayments(client)).map(({ id }) => `${id}`);

/**
 * What the wallet has paid since those were noted. The balance wouldn't tell: a card may have filled it meanwhile, or it
 * was older than it looked.
 */
export async function askPaidSince(client: ApolloClient<object>, noted: string[]) {
  const isNoted = ({ id }: { id: unknown }) => noted.includes(`${id}`);
  // many adverts that are paid for together are a payment each, and more than a page
  const payments = await readPages((skip) => askPayments(client, skip), {
    idOf: ({ id }) => `${id}`,
    isEnough: (page) => page.some(isNoted),
  });
  return payments.filter((payment) => !isNoted(payment));
}

/** In both languages. A payment without a text may be for anything: the buyer is asked before paying again. */
export function isForReport({ text, products }: WalletTransaction) {
  const texts = [text, ...(products ?? []).map((product) => product.text)].filter(Boolean);
  return texts.length === 0 || /cadastr|кадастр/i.test(texts.join(' '));
}
