/*
 * Serves promoted adverts in chunks and registers their impressions and clicks. Tokens tie the two
 * halves together: they are issued with the adverts in a response, and the client sends them back
 * to the impression and link routes. A token that the store does not accept leads to a 404 with
 * `success: false`.
 */
import { boosterState, issueToken, registerClick, registerImpression } from '../../store/promotion.ts';
import { searchAdverts } from '../../store/search.ts';
import type { Advert, State, Text } from '../../store/types.ts';
import { categoryByPath } from './categoryPaths.ts';
import { listItem } from './listItem.ts';
import { publicRoute, type RouteContext, type Routes } from './route.ts';

/**
 * Extends the usual list item with the seller's details and this advert's own tokens, which are
 * separate from those of the chunk around it. A missing owner gives an empty phone list.
 */
export const boosterItem = (advert: Advert, state: State, lang: keyof Text, viewerId?: string) => {
  const item = listItem(advert, state, lang, viewerId);
  const owner = state.accounts[advert.ownerId];
  return {
    ...item,
    is_booster: true,
    ad: { type: 'AD', title: item.title, user_info: { user_id: advert.ownerId } },
    account: { login: owner?.login, avatar: owner?.avatar },
    phone_numbers: owner?.phones.map(({ number }) => number) ?? [],
    token: issueToken(state, 'booster', [advert]),
    impression_token: issueToken(state, 'booster', [advert]),
  };
};

/** Promoted adverts in random order. */
export const promoted = (state: State, search: { query?: string | null; categoryId?: number }) =>
  searchAdverts(state, { ...search, sort: 'SORT_ADS_RANDOM' }).filter(
    (advert) => boosterState(state, advert) === 'RUNNING',
  );

const chunks = ({ state, query, lang, account }: RouteContext) => {
  // A missing, zero or non-numeric parameter becomes undefined, so the `??` defaults below apply
  // to it.
  const number = (name: string) => Number(query.get(name)) || undefined;
  const byPath = categoryByPath(query.get('subcategory_url') ?? query.get('category_url'));
  // Explicit ids win over a category found by path, and the subcategory wins over the category.
  const categoryId = number('subcategory_id') ?? number('category_id') ?? byPath?.id;
  const size = number('chunk_size') ?? 1;
  // The advert being viewed is left out, so it is not promoted on its own page.
  const found = promoted(state, { query: query.get('search_text'), categoryId }).filter(
    ({ id }) => id !== query.get('ad_id'),
  );
  // With 5 adverts and a `chunk_size` of 2 there are at most 3 chunks, the last with one advert. A
  // `size` of 2 cuts that to 2 chunks, and without `size` there is one.
  return Array.from({ length: Math.min(number('size') ?? 1, Math.ceil(found.length / size)) }, (_, i) => {
    const adverts = found.slice(i * size, (i + 1) * size);
    return {
      boosters: adverts.map((advert) => boosterItem(advert, state, lang, account?.id)),
      token: issueToken(state, 'booster', adverts),
      impression_token: issueToken(state, 'booster', adverts),
    };
  });
};

/**
 * Both link routes register clicks the same way and differ in the name of the query parameter with
 * the token. A guest's click is registered with null as the account.
 */
const clickRoute = (name: string) =>
  publicRoute(({ state, query, account }) => {
    const success = !!registerClick(state, query.get(name) ?? '', account?.id ?? null);
    return { status: success ? 200 : 404, json: { success } };
  });

export const boosterRoutes: Routes = {
  'GET /boosters': publicRoute((context) => ({ json: { chunks: chunks(context) } })),

  'POST /booster/impressions': publicRoute(({ state, body }) => {
    const success = registerImpression(state, String(body.token));
    return { status: success ? 200 : 404, json: { success } };
  }),

  'GET /booster/link': clickRoute('booster_token'),
  'GET /recommendations/link': clickRoute('click_token'),
};
