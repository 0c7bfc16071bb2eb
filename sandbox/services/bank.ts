import { escapeHtml, htmlPage } from '../server/page.ts';
import { restService } from '../server/routes.ts';

/** The bank of a card: its page names the way back to the shop in its own address, as real ones do. */
export const bank = restService('bank', {
  'GET /confirm': ({ request: { query } }) =>
    htmlPage(
      'Banca dvs.',
      `<p>Confirmați plata?</p>
<form method="post" action="/account/wallet/confirmed">
<input type="hidden" name="payment" value="${escapeHtml(query.get('payment') ?? '')}">
<button>Confirm</button>
<button name="refused">Refuz</button>
</form>`,
    ),
});
