/*
 * Adds, removes and lists the favourite adverts of the signed-in user. The entries of all users
 * share one array in the state, so each route narrows it by accountId. New entries go to the
 * front, and the list keeps that order.
 */
import { now } from '../../store/clock.ts';
import { fold, titleOf } from '../../store/search.ts';
import type { Advert } from '../../store/types.ts';
import { stateOf } from './advertRecord.ts';
import { categoriesView, listItem } from './listItem.ts';
import { notFound, pageOf, type Routes, userRoute } from './route.ts';

export const favouriteRoutes: Routes = {
  'PUT /user/favorites_ads/:id': userRoute(({ state, account, params }) => {
    const advertId = params.id ?? '';
    if (!state.adverts[advertId]) return notFound;
    // A function, because it has to be read again after the entry is added for the reply to
    // include it.
    const own = () => state.favourites.filter(({ accountId }) => accountId === account.id);
    // Adding an advert twice keeps the first entry with its note and dates.
    if (!own().some((entry) => entry.advertId === advertId))
      state.favourites.unshift({ accountId: account.id, advertId, note: '', date: now(), updated: now() });
    return { json: { success: true, favorites_ads: own().map((entry) => entry.advertId) } };
  }),

  'POST /user/favorite_ads': userRoute(({ state, account, body }) => {
    if (body.action !== 'delete') return { status: 400, json: { error_message: 'Unknown action' } };
    // One id and an array of ids both become a flat array.
    const ids = [body.ads_ids].flat();
    state.favourites = state.favourites.filter(
      ({ accountId, advertId }) => accountId !== account.id || !ids.includes(advertId),
    );
    return { json: { resp: 'ok' } };
  }),

  'GET /user/favorite_ads': userRoute(({ state, account, query, lang }) => {
    const wanted = fold(query.get('query') ?? '');
    const subcategoryId = query.get('subcategory_id');
    // Entries whose advert is no longer in the state are skipped.
    const all = state.favourites
      .filter(({ accountId }) => accountId === account.id)
      .map(({ advertId }) => state.adverts[advertId])
      .filter((advert): advert is Advert => !!advert);
    const fitting = all
      .filter((advert) => !subcategoryId || String(advert.subcategoryId) === subcategoryId)
      .filter((advert) => fold(titleOf(advert)[lang]).includes(wanted));
    const { items, page } = pageOf(fitting, query, 20);
    // Built from all favourites, not the fitting ones, so choosing a subcategory doesn't shrink
    // the choice. The Map keeps one entry per subcategory.
    const categories = new Map(
      all.map((advert) => [advert.subcategoryId, categoriesView(advert, lang).subcategory]),
    );
    return {
      json: {
        favorites: items.map((advert) => {
          // The price moves into an object here: 500 becomes { value: 500 }.
          const { price, ...item } = listItem(advert, state, lang, account.id);
          return {
            ...item,
            ...categoriesView(advert, lang),
            price: { value: price },
            state: stateOf(advert),
            date: advert.reseted,
            in_wishlist: false,
            is_booster: false,
          };
        }),
        categories: [...categories.values()],
        page,
        total: fitting.length,
        query: query.get('query') ?? '',
      },
    };
  }),
};
