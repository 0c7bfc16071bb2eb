import type { ApolloClient } from '@apollo/client';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { sessionVar } from '@/state/scopedVars';

/**
 * Counts top-ups by card, also possible ones: each makes the balance on the screens outdated. `isAwaited` while the
 * bank may still be processing the payment.
 */
export const topUps = sessionVar({ count: 0, isAwaited: false });

/** Milliseconds before each check of the balance after the user has left the card's page early. */
const PAUSES = [500, 2000, 3000, 5000, 10_000, 20_000, 40_000];
/** For how many checks a paid screen waits. Most users who close the page early haven't paid. */
const AWAITED_CHECKS = 3;

let closedPages = 0;

type TopUp = { token: string; isPaid: boolean; isPayerHere: () => boolean };

/**
 * Call it when the card's page has closed. If the result of the payment wasn't known yet, the user gets an alert once
 * the money arrives. The page also closes when another user signs in, who gets no alert.
 */
export async function endTopUp(client: ApolloClient<object>, { token, isPaid, isPayerHere }: TopUp) {
  if (!isPayerHere()) return;
  closedPages += 1;
  const ownNumber = closedPages;
  const query = { query: GET_USER_WALLET_INFO, variables: { token } };
  let lastCash = client.readQuery(query)?.walletResponse?.response?.cash;
  topUps({ count: topUps().count + 1, isAwaited: !isPaid });

  for (const [check, ms] of isPaid ? [] : PAUSES.entries()) {
    await new Promise((resolve) => setTimeout(resolve, ms));
    if (ownNumber !== closedPages) return;
    if (!isPayerHere()) break;
    const answer = await client.query({ ...query, fetchPolicy: 'network-only' }).catch(() => undefined);
    const cash = answer?.data.walletResponse?.response?.cash;
    if (cash != null && lastCash != null && cash > lastCash && isPayerHere()) {
      topUps({ count: topUps().count + 1, isAwaited: false });
      showAlert(i18n.t('card_replenished'), '', [{ text: 'OK' }]);
      return;
    }
    lastCash = cash ?? lastCash;
    if (check + 1 === AWAITED_CHECKS) topUps({ ...topUps(), isAwaited: false });
  }
  if (ownNumber === closedPages) topUps({ ...topUps(), isAwaited: false });
}
