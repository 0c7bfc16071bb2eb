import type { ApolloClient } from '@apollo/client';
import { GET_USER_WALLET_INFO } from '@/api/rest/wallet';
import { i18n } from '@/i18n/i18n';
import { showAlert } from '@/platform/alert';
import { sessionVar } from '@/state/scopedVars';

/**
 * Cards that have paid into the wallet, or may have: `count` grows with each, and what was known of the balance before is
 * no answer any more. `isAwaited` while the bank may still be at work.
 */
export const topUps = sessionVar({ count: 0, isAwaited: false });

/** Milliseconds before each look into the wallet of somebody who left the card's page early. */
const PAUSES = [500, 2000, 3000, 5000, 10_000, 20_000, 40_000];
/** How many looks a paid screen waits for: most people have only changed their minds. */
const AWAITED = 3;

let closed = 0;

type TopUp = { token: string; isPaid: boolean; isPayerHere: () => boolean };

/**
 * The card's page has closed. Whoever left it before it told how the payment ended hears when the money arrives. It also
 * closes when somebody else signs in over it, who hears nothing of this.
 */
export async function endTopUp(client: ApolloClient<object>, { token, isPaid, isPayerHere }: TopUp) {
  if (!isPayerHere()) return;
  closed += 1;
  const own = closed;
  const query = { query: GET_USER_WALLET_INFO, variables: { token } };
  let known = client.readQuery(query)?.walletResponse?.response?.cash;
  topUps({ count: topUps().count + 1, isAwaited: !isPaid });

  for (const [look, ms] of isPaid ? [] : PAUSES.entries()) {
    await new Promise((resolve) => setTimeout(resolve, ms));
    if (own !== closed) return;
    if (!isPayerHere()) break;
    const answer = await client.query({ ...query, fetchPolicy: 'network-only' }).catch(() => undefined);
    const cash = answer?.data.walletResponse?.response?.cash;
    if (cash != null && known != null && cash > known && isPayerHere()) {
      topUps({ count: topUps().count + 1, isAwaited: false });
      showAlert(i18n.t('card_replenished'), '', [{ text: 'OK' }]);
      return;
    }
    known = cash ?? known;
    if (look + 1 === AWAITED) topUps({ ...topUps(), isAwaited: false });
  }
  if (own === closed) topUps({ ...topUps(), isAwaited: false });
}
