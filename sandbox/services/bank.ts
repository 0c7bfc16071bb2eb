import { escapeHtml, htmlPage } from '../server/page.ts';
import { restService } from '../server/routes.ts';

/** The bank's confirmation page. Its address contains the address of the shop's success page, as with real banks. */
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
