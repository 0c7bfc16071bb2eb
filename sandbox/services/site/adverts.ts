/*
 * Handles reading an advert, complaining about it, listing one's own adverts and buying the wide
 * card for them. Handlers check everything that can fail before they touch the state, and a
 * purchase takes the money last of all checks and saves the card only after a successful payment.
 * The product routes go through `ownAdvert`, so somebody else's advert looks the same as one that
 * does not exist. Complaints and wide cards are kept in the state, where later requests find them.
 */
import { productIds } from '../../catalogue/products.ts';
import { isReadable, ownAdverts } from '../../store/adverts.ts';
import { day, now } from '../../store/clock.ts';
import { canBeHighlighted } from '../../store/displayProducts.ts';
import { boosterState } from '../../store/promotion.ts';
import { onSale } from '../../store/sale.ts';
import { advertViews } from '../../store/statistics.ts';
import type { Advert, Text } from '../../store/types.ts';
import { lei, transact } from '../../store/wallet.ts';
import { advertRecord, ownView, stateOf, wideCardName } from './advertRecord.ts';
import { currencyOf, featuresView, imagesOf } from './listItem.ts';
import {
  notEnoughMoney,
  notFound,
  pageOf,
  publicRoute,
  type RouteContext,
  type Routes,
  userRoute,
} from './route.ts';

/**
 * `needs` names the one thing that a complaint with this reason cannot be sent without. Files are
 * accepted for reasons with either value, but required just for `files`.
 */
type Reason = { id: number; title: Text; needs?: 'description' | 'files' };

const reasons: Reason[] = [
  { id: 1, title: { ro: 'Categorie greșită', ru: 'Неверная категория' } },
  { id: 2, title: { ro: 'Preț incorect', ru: 'Неверная цена' } },
  { id: 3, title: { ro: 'Fotografii străine', ru: 'Чужие фотографии' }, needs: 'files' },
  { id: 4, title: { ro: 'Fraudă', ru: 'Мошенничество' }, needs: 'description' },
  { id: 5, title: { ro: 'Alt motiv', ru: 'Другая причина' }, needs: 'description' },
];

const alreadyRuns: Text = {
  ro: 'Pentru anunț este deja activ un alt serviciu',
  ru: 'Для объявления уже подключена другая услуга',
};

/**
 * True for a signed-in user who does not own the advert and has not yet complained about it. An
 * unknown advert id passes too, since it has no owner to compare with, so the POST route checks
 * separately that the advert exists.
 */
const canComplain = ({ state, account, params }: RouteContext) =>
  !!account &&
  state.adverts[params.id ?? '']?.ownerId !== account.id &&
  !state.complaints.some(({ advertId, authorId }) => advertId === params.id && authorId === account.id);

/**
 * Returns undefined both for an unknown id and for another user's advert, which callers turn into
 * the same 404.
 */
const ownAdvert = ({ state, account, params }: RouteContext): Advert | undefined => {
  const advert = state.adverts[params.id ?? ''];
  return advert?.ownerId === account?.id ? advert : undefined;
};

/**
 * Accepts a single value or a list, since a form may send either: `'a'` gives `['a']`, a missing
 * value gives `[]`, and empty entries are dropped.
 */
const asList = (value: unknown) => [value].flat().filter((item): item is string => !!item);

export const advertRoutes: Routes = {
  'GET /ads/:id': publicRoute(({ state, params, lang, account }) => {
    // An advert that this viewer may not read gets the same reply as a missing one.
    const advert = state.adverts[params.id ?? ''];
    return advert && isReadable(advert, account?.id)
      ? { json: advertRecord(advert, state, lang, account?.id) }
      : notFound;
  }),

  'GET /ads/:id/complaints': userRoute((context) => ({
    json: {
      can_complaint: canComplain(context),
      complaint_reasons: reasons.map(({ id, title, needs }) => ({
        id,
        title: title[context.lang],
        description_required: needs === 'description',
        allowed_files: needs !== undefined,
        required_files: needs === 'files',
      })),
    },
  })),

  'POST /ads/:id/complaints': userRoute((context) => {
    const { state, account, params, body } = context;
    // The id may arrive as text, so `'3'` has to become 3 before the comparison. A missing id
    // becomes `NaN` and matches no reason.
    const reason = reasons.find(({ id }) => id === Number(body.reason_id));
    const files = asList(body.files);
    // Trimming makes a description of spaces alone count as missing.
    const description = String(body.description ?? '').trim();
    const lacks =
      (reason?.needs === 'files' && files.length === 0) || (reason?.needs === 'description' && !description);
    // The checks run from the advert to the form to the user: 404 for no advert, 400 for an
    // incomplete form, 409 for a repeated or own-advert complaint.
    if (!state.adverts[params.id ?? '']) return notFound;
    if (!reason || lacks) return { status: 400, json: { error_message: 'Incomplete complaint' } };
    if (!canComplain(context)) return { status: 409, json: { error_message: 'Already complained' } };
    // The counter has to go up before it is read, or the new complaint would reuse the last id
    // given out.
    state.lastId += 1;
    state.complaints.push({
      id: String(state.lastId),
      advertId: params.id!,
      authorId: account.id,
      reasonId: String(reason.id),
      description,
      files,
      posted: now(),
    });
    return { json: { success: true } };
  }),

  'GET /user/ads': userRoute(({ state, account, query, lang }) => {
    // The counters below are taken from this full list, while `items` holds just the requested
    // page.
    const own = ownAdverts(state, account.id);
    const { items, ...page } = pageOf(own, query, 10);
    return {
      json: {
        ...page,
        business: !!account.business,
        total_counter: own.length,
        public_ads_counter: own.filter((advert) => stateOf(advert) === 'public').length,
        draft_ads_counter: own.filter((advert) => stateOf(advert) === 'draft').length,
        booster_ads_counter: own.filter((advert) => boosterState(state, advert) === 'RUNNING').length,
        ads: items.map((advert) => ({
          ...ownView(advert, state, lang),
          title: (advert.features[12] as Text)[lang],
          updated: advert.reseted,
          views_counter: advertViews(state, advert).total,
          days_until_expire_text: `${Math.max(0, Math.ceil((advert.expire - now()) / day))}`,
        })),
      },
    };
  }),

  'GET /user/ads/:id/product': userRoute((context) => {
    const { state, account, lang } = context;
    const advert = ownAdvert(context);
    if (!advert) return notFound;
    const wide = state.wideCards[advert.id];
    // An active highlighting takes priority over an active wide card, and expired ones are
    // ignored. The saved wide card has just a duration and an end, so its product id is added here
    // to give both the same shape.
    const product =
      advert.highlighting && advert.highlighting.activeUntil > now()
        ? { ...advert.highlighting, alias: 'highlight' }
        : wide && wide.activeUntil > now()
          ? { ...wide, productId: productIds.wideCard, alias: wideCardName }
          : null;
    // Rounded up like the minutes below: with 90 minutes left the text says 2 hours while
    // `remaining_minutes` is 90.
    const hours = product ? Math.ceil((product.activeUntil - now()) / 3600) : 0;
    return {
      json: {
        success: true,
        settings: {
          ad: {
            ...ownView(advert, state, lang),
            title: (advert.features[12] as Text)[lang],
            updated: advert.reseted,
            date: advert.posted,
            currency: currencyOf(advert),
          },
          features: featuresView(advert, lang),
          images: imagesOf(advert),
          subcategory: String(advert.subcategoryId),
          ad_product_settings: product && {
            enabled: true,
            alias: product.alias,
            duration: product.duration,
            product_id: product.productId,
            remaining_minutes: Math.ceil((product.activeUntil - now()) / 60),
            remaining_minutes_str: lang === 'ru' ? `${hours} ч.` : `${hours} ore`,
          },
          prices: [
            {
              name: wideCardName,
              price: lei(onSale(state).prices.wideCard),
              is_available: true,
              product_id: productIds.wideCard,
            },
          ],
          cash: lei(state.wallets[account.id]?.balance ?? 0),
        },
      },
    };
  }),

  'POST /user/ads/:id/product': userRoute((context) => {
    const { state, account, body, lang } = context;
    const advert = ownAdvert(context);
    const duration = Number(body.duration);
    if (!advert) return notFound;
    // Only 1, 3 or 7 days can be bought. A missing duration becomes `NaN` and is refused here,
    // before it can reach the price calculation.
    if (body.product_id !== productIds.wideCard || ![1, 3, 7].includes(duration))
      return { status: 400, json: { error_message: 'Unknown product' } };
    // This must come before the payment, otherwise the user would be charged for a card that
    // cannot be shown.
    if (!canBeHighlighted(state, advert)) return { status: 409, json: { error_message: alreadyRuns[lang] } };
    // The amount is negative because money leaves the wallet. The price is per day, so 3 days cost
    // three times `prices.wideCard`.
    const payment = transact(
      state,
      account.id,
      -onSale(state).prices.wideCard * duration,
      'wide_card',
      advert.id,
    );
    if (!payment) return notEnoughMoney(context);
    // For 3 days the card ends exactly 72 hours from now, not at the end of a calendar day.
    state.wideCards[advert.id] = { duration, activeUntil: now() + duration * day };
    return { json: { success: true, transaction_id: payment.id } };
  }),

  'DELETE /user/ads/:id/product': userRoute((context) => {
    const advert = ownAdvert(context);
    if (!advert) return notFound;
    // Removes the wide card alone: an active highlighting stays, and no money is returned here.
    // Deleting a card that is not there succeeds as well.
    delete context.state.wideCards[advert.id];
    return { json: { success: true } };
  }),
};
