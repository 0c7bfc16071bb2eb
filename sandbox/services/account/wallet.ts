import { escapeHtml, htmlPage } from '../../server/page.ts';
import type { restService } from '../../server/routes.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Transaction } from '../../store/types.ts';
import { lei, transact } from '../../store/wallet.ts';
import { unauthorized, whoAsks } from './access.ts';

type Routes = Parameters<typeof restService>[1];

const langOf = (query: URLSearchParams) => (query.get('lang') === 'ru' ? 'ru' : 'ro');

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
    const account = whoAsks(store, request);
    if (!account) return unauthorized;
    return { json: { response: { cash: lei(store.state.wallets[account.id]?.balance ?? 0) } } };
  },

  'GET /wallet/get_transactions': ({ store, request }) => {
    const account = whoAsks(store, request);
    if (!account) return unauthorized;
    const { query } = request;
    const isIncome = query.get('type') !== 'outcome';
    const skip = Number(query.get('skip') ?? 0);
    const transactions = (store.state.wallets[account.id]?.transactions ?? [])
      .filter(({ amount }) => amount > 0 === isIncome)
      .slice(skip, skip + Number(query.get('take') ?? 25))
      .map((transaction) => transactionView(transaction, langOf(query)));
    return { json: { response: { transactions } } };
  },

  // the page of the card payment; its button pays
  'GET /wallet/visa_payment': ({ store, request: { query } }) => {
    const account = accountByToken(store, query.get('token') ?? '');
    if (!account) return { ...htmlPage('Unauthorized', ''), status: 401 };
    const ru = langOf(query) === 'ru';
    const card = store.state.cards.find(({ id }) => id === query.get('rc_token_id'));
    const amount = escapeHtml(`${Number(query.get('amount'))} MDL`);
    return htmlPage(
      ru ? 'Оплата картой' : 'Plată cu cardul',
      `<p>${card ? escapeHtml(`${card.type} ${card.mask}`) : ru ? 'Новая карта' : 'Card nou'}</p>
<p><b>${amount}</b></p>
<form method="post" action="visa_payment">
${['token', 'amount', 'rc_token_id'].map((name) => `<input type="hidden" name="${name}" value="${escapeHtml(query.get(name) ?? '')}">`).join('\n')}
<button>${ru ? 'Оплатить' : 'Plătește'}</button>
</form>`,
      langOf(query),
    );
  },

  'POST /wallet/visa_payment': ({ store, request }) => {
    const account = whoAsks(store, request);
    const { amount, rc_token_id: cardId } = (request.body ?? {}) as Record<string, string>;
    const cents = Math.round(Number(amount) * 100);
    if (!account) return unauthorized;
    if (!(cents > 0)) return { status: 400, json: { error_message: 'Wrong amount' } };
    transact(store.state, account.id, cents, 'topUp');
    if (!cardId) {
      store.state.lastId += 1;
      store.state.cards.push({
        id: `card-${store.state.lastId}`,
        accountId: account.id,
        type: 'Visa',
        mask: `4255********${String(store.state.lastId).slice(-4)}`,
      });
    }
    return { status: 303, headers: { location: 'wallet_success' } };
  },

  'GET /wallet/wallet_success': () => htmlPage('Succes', '<p>Contul a fost alimentat.</p>'),
};
