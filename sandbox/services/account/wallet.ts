/*
 * Shows a wallet's balance and transactions and tops it up by card. The payment page posts its
 * form back to the same path, where the amount and card are checked. A Visa payment is credited at
 * once through receive; any other waits in startedPayments while the browser visits the bank page,
 * until the confirmed route credits or drops it. Amounts are kept in cents and pass through lei
 * for the JSON replies.
 */
import { escapeHtml, htmlPage } from '../../server/page.ts';
import type { restService } from '../../server/routes.ts';
import type { PaymentCard, StartedPayment } from '../../store/accountTypes.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { State, Transaction } from '../../store/types.ts';
import { lei, transact } from '../../store/wallet.ts';
import { signedInAccount, unauthorized } from './access.ts';

type Routes = Parameters<typeof restService>[1];

const langOf = (query: URLSearchParams) => (query.get('lang') === 'ru' ? 'ru' : 'ro');

/**
 * The sign of the amount becomes the type: -1250 is shown as "out" with lei(1250), and its title
 * moves into products. Zero would count as "out" too.
 */
const transactionView = ({ id, amount, title, date }: Transaction, lang: 'ro' | 'ru') => ({
  id,
  time: date,
  amount: lei(Math.abs(amount)),
  ...(amount > 0
    ? { type: 'in', text: title[lang], products: [] }
    : { type: 'out', text: '', products: [{ text: title[lang] }] }),
});

export const walletRoutes: Routes = {
  'GET /wallet/cash': ({ store, request }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    return { json: { response: { cash: lei(store.state.wallets[account.id]?.balance ?? 0) } } };
  },

  'GET /wallet/get_transactions': ({ store, request }) => {
    const account = signedInAccount(store, request);
    if (!account) return unauthorized;
    const { query } = request;
    const isIncome = query.get('type') !== 'outcome';
    const skip = Number(query.get('skip') ?? 0);
    // Filters before it slices, so skip and take count entries of the requested type, not of the
    // whole history.
    const transactions = (store.state.wallets[account.id]?.transactions ?? [])
      .filter(({ amount }) => amount > 0 === isIncome)
      .slice(skip, skip + Number(query.get('take') ?? 25))
      .map((transaction) => transactionView(transaction, langOf(query)));
    return { json: { response: { transactions } } };
  },

  // the page on which the user pays by card
  'GET /wallet/visa_payment': ({ store, request: { query } }) => {
    const account = accountByToken(store, query.get('token') ?? '');
    if (!account) return { ...htmlPage('Unauthorized', ''), status: 401 };
    const ru = langOf(query) === 'ru';
    const card = store.state.cards.find(({ id }) => id === query.get('rc_token_id'));
    const amount = escapeHtml(`${Number(query.get('amount'))} MDL`);
    // Carries the query values over into the form, so that the POST gets them; escaping keeps a
    // quote in a value from ending the attribute.
    const hidden = (name: string) =>
      `<input type="hidden" name="${name}" value="${escapeHtml(query.get(name) ?? '')}">`;
    const number = `<label>${ru ? 'Номер карты' : 'Numărul cardului'}<br>
<input name="number" inputmode="numeric" autocomplete="off" value="4255 0000 0000 1881"></label>`;
    return htmlPage(
      ru ? 'Оплата картой' : 'Plată cu cardul',
      `<p><b>${amount}</b></p>
<form method="post" action="visa_payment">
${['token', 'lang', 'amount', 'rc_token_id', 'income_provider_id'].map(hidden).join('\n')}
<p>${card ? escapeHtml(`${card.type} ${card.mask}`) : number}</p>
<button>${ru ? 'Оплатить' : 'Plătește'}</button>
</form>`,
      langOf(query),
    );
  },

  'POST /wallet/visa_payment': ({ store: { state }, store, request }) => {
    const account = signedInAccount(store, request);
    const fields = (request.body ?? {}) as Record<string, string>;
    // Rounding is needed because 19.99 * 100 gives 1998.9999999999998, which becomes 1999.
    const cents = Math.round(Number(fields.amount) * 100);
    if (!account) return unauthorized;
    // Written as a negation so that NaN, from a missing or non-numeric amount, is refused as well;
    // cents <= 0 would let it through.
    if (!(cents > 0)) return { status: 400, json: { error_message: 'Wrong amount' } };
    // One number serves both ids: 8 gives card-8 and p8. It is used up even if the card is then
    // refused.
    state.lastId += 1;
    const saved = state.cards.find(({ id }) => id === fields.rc_token_id);
    const card = saved ?? cardOf(`card-${state.lastId}`, account.id, fields);
    // The mask keeps the last four digits, so this works for saved and new cards alike.
    if (card.mask.endsWith(REFUSED_CARD_ENDING)) return refusal(fields.lang);
    // A saved card is passed on as null, or receive would add it to the list a second time.
    const payment = { id: `p${state.lastId}`, accountId: account.id, cents, newCard: saved ? null : card };
    if (card.type === 'Visa') return receive(state, payment);
    state.startedPayments.push(payment);
    const back = `${request.origin}/account/wallet/wallet_success`;
    return { status: 303, headers: { location: `/bank/confirm?payment=${payment.id}&back=${back}` } };
  },

  'POST /wallet/confirmed': ({ store: { state }, request }) => {
    const { payment: id, refused } = (request.body ?? {}) as Record<string, string>;
    const payment = state.startedPayments.find((started) => started.id === id);
    // Removed whether the bank agreed or not, so a payment can be credited just once; a repeated
    // request finds nothing and gets the refusal page.
    state.startedPayments = state.startedPayments.filter((started) => started !== payment);
    // The mere presence of the refused field counts, whatever its value.
    return payment && refused === undefined ? receive(state, payment) : refusal();
  },

  'GET /wallet/wallet_success': () => htmlPage('Succes', '<p>Contul a fost alimentat.</p>'),
};

/** The bank refuses cards whose numbers end like this. */
const REFUSED_CARD_ENDING = '0002';

const refusal = (lang?: string) =>
  lang === 'ru'
    ? htmlPage('Платёж отклонён', '<p>Банк отклонил карту. Деньги не списаны.</p>', 'ru')
    : htmlPage('Plata a fost refuzată', '<p>Banca a refuzat cardul. Nu s-au retras bani.</p>');

/** The first digit tells the type of the card. */
function cardOf(id: string, accountId: string, fields: Record<string, string>): PaymentCard {
  // Drops spaces and other separators first: 4255 0000 0000 1881 gives the mask 4255********1881
  // and the type Visa. Any first digit but 5 also counts as Visa.
  const digits = (fields.number ?? '').replace(/\D/g, '');
  return {
    id,
    accountId,
    type: digits.startsWith('5') ? 'MasterCard' : 'Visa',
    mask: `${digits.slice(0, 4)}********${digits.slice(-4)}`,
    provider: fields.income_provider_id === '67' ? 'platon' : 'paynet',
  };
}

/**
 * The last step of both ways to pay. A new card is saved here and not earlier, so one whose
 * payment failed never appears among the user's cards. The relative location leads to the success
 * page beside the requested route.
 */
function receive(state: State, { accountId, cents, newCard }: StartedPayment) {
  transact(state, accountId, cents, 'topUp');
  if (newCard) state.cards.push(newCard);
  return { status: 303, headers: { location: 'wallet_success' } };
}
