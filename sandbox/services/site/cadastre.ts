/*
 * Sells a report about an advert and delivers it as a PDF. The client first asks for the price and
 * balance, then pays, which saves a report under the buyer's account, and then uses the returned
 * report id to check and download it. The PDF is not stored: it is generated on each download from
 * the advert's current title.
 */
import { onSale } from '../../store/sale.ts';
import { titleOf } from '../../store/search.ts';
import { lei, transact } from '../../store/wallet.ts';
import { categoryIdsOf } from './listItem.ts';
import { notEnoughMoney, notFound, type Routes, userRoute } from './route.ts';

/** A page with one line of text. Accents are removed, since the standard fonts of PDF readers lack them. */
const pdf = (line: string) => {
  // `NFD` splits a letter from its accent, and the next step drops everything outside printable
  // ASCII, so `Chișinău` becomes `Chisinau`. Letters with no Latin base, such as Cyrillic, vanish
  // entirely. Parentheses and backslashes come last and get a backslash, because they have a
  // special meaning inside a PDF string.
  const plain = line
    .normalize('NFD')
    .replace(/[^\x20-\x7e]/g, '')
    .replace(/[()\\]/g, '\\$&');
  // The line is pure ASCII by now, so `content.length` equals the number of bytes that `/Length`
  // must state.
  const content = `BT /F1 18 Tf 60 760 Td (${plain}) Tj ET`;
  // An object's number is its position plus one, and references such as `4 0 R` rely on it, so
  // reordering the list means renumbering them. `/Size` is 6 for these five objects, since PDF
  // numbering also counts object 0.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 4 0 R /Resources << /Font << /F1 5 0 R >> >> >>',
    `<< /Length ${content.length} >>\nstream\n${content}\nendstream`,
    '<< /Type /Font /Subtype /Type1 /BaseFont /Helvetica >>',
  ];
  const body = objects.map((object, i) => `${i + 1} 0 obj\n${object}\nendobj\n`).join('');
  return `%PDF-1.4\n${body}trailer << /Root 1 0 R /Size ${objects.length + 1} >>\n%%EOF\n`;
};

export const cadastreRoutes: Routes = {
  'GET /user/ads/:id/cadastr_payment': userRoute((context) => {
    const { state, account, params, lang } = context;
    const advert = state.adverts[params.id ?? ''];
    if (!advert) return notFound;
    const { category_id: category, subcategory_id: subcategory } = categoryIdsOf(advert);
    return {
      json: {
        cash: lei(state.wallets[account.id]?.balance ?? 0),
        form_id: 'cadastre',
        ad: { categories: { category, subcategory } },
        product: {
          price: lei(onSale(state).prices.cadastre),
          product_id: 'cadastre',
          note: lang === 'ru' ? 'Отчёт будет готов через минуту.' : 'Raportul este gata într-un minut.',
        },
      },
    };
  }),

  'POST /user/ads/:id/cadastr_payment': userRoute(({ state, account, params, lang }) => {
    const advertId = params.id ?? '';
    if (!state.adverts[advertId]) return notFound;
    // Nothing is saved until the payment succeeds, so a user without enough money leaves no report
    // behind.
    const payment = transact(state, account.id, -onSale(state).prices.cadastre, 'cadastre', advertId);
    if (!payment) return notEnoughMoney({ lang });
    // The report id is built from the payment's, so paying again for the same advert makes a
    // separate report.
    const id = `report-${payment.id}`;
    state.cadastreReports.push({ id, accountId: account.id, advertId });
    return { json: { message: 'ok', report_id: id, transaction_id: payment.id } };
  }),

  'GET /user/ads/:id/cadastr_create/:report': userRoute(({ state, account, params }) =>
    state.cadastreReports.some(({ id, accountId }) => id === params.report && accountId === account.id)
      ? { json: { message: 'ok' } }
      : notFound,
  ),

  'GET /user/ads/:id/cadastr_download/:report': userRoute(({ state, account, params }) => {
    // The account is part of the condition, so another user's report id is answered with a 404.
    const report = state.cadastreReports.find(
      ({ id, accountId }) => id === params.report && accountId === account.id,
    );
    const advert = state.adverts[report?.advertId ?? ''];
    return advert
      ? { body: pdf(`Raport cadastral: ${titleOf(advert).ro}`), type: 'application/pdf' }
      : notFound;
  }),
};
