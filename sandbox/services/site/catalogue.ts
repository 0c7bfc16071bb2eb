/*
 * Serves the category tree, the search suggestions and the user's past queries. The tree is built
 * recursively from the catalogue, with advert counts gathered once per request and passed down.
 * Suggestions combine one advert search with matches among category titles, logins and phone
 * numbers, and add promoted adverts. Text is compared in the form that `fold` gives it, so the
 * query and the titles must both pass through it.
 */
import { categoryById, subcategories, subcategoriesOf, topCategoryOf } from '../../catalogue/catalogue.ts';
import { featureById } from '../../catalogue/features.ts';
import type { Category } from '../../catalogue/types.ts';
import { fold, isPublic, searchAdverts, titleOf } from '../../store/search.ts';
import type { State, Text } from '../../store/types.ts';
import { boosterItem, promoted } from './boosters.ts';
import { categoryByPath, pathOf } from './categoryPaths.ts';
import { notFound, publicRoute, type Routes, userRoute } from './route.ts';

/** The category's path. Links lead to another category, with options chosen there. */
const addressOf = ({ target, targetFilters, ...category }: Category) => {
  // Option 7 of feature 3, whose filter has id 12, becomes `o_12_3=7`.
  const pairs = targetFilters.map(
    ({ featureId, optionId }) => `o_${featureById(featureId)?.filter?.id}_${featureId}=${optionId}`,
  );
  // Without a target category the path is that of the category itself, put back together from the
  // parts taken out in the parameter.
  const path = pathOf(categoryById(target) ?? { ...category, target, targetFilters });
  return pairs.length > 0 ? `${path}?${pairs.join('&')}` : path;
};

type Counts = Map<number, number>;

/**
 * One pass over the public adverts, so that `nodeView` need not scan them again for each node.
 * Subcategories without adverts have no entry, which is why readers fall back to 0.
 */
const countAdverts = ({ adverts }: State): Counts => {
  const counts: Counts = new Map();
  for (const advert of Object.values(adverts).filter(isPublic))
    counts.set(advert.subcategoryId, (counts.get(advert.subcategoryId) ?? 0) + 1);
  return counts;
};

/**
 * Calls itself for the children with the same counts. A group whose subcategories have 3 and 4
 * public adverts shows 7.
 */
const nodeView = (category: Category, counts: Counts, lang: keyof Text): object => ({
  id: String(category.id),
  title: category.title[lang],
  type: category.type.toLowerCase(),
  url: addressOf(category),
  category_url: topCategoryOf(category).url,
  ads_counter: subcategoriesOf(category).reduce((sum, { id }) => sum + (counts.get(id) ?? 0), 0),
  additional_path: null,
  mobile_icon: category.icon,
  mobile_icon_white: category.icon,
  children: category.children.map((child) => nodeView(child, counts, lang)),
});

/**
 * `group_id` is the level between the top category and this one, and null when the category sits
 * directly below the top.
 */
const suggestedCategory = (category: Category, lang: keyof Text) => {
  const top = topCategoryOf(category);
  return {
    category_id: String(top.id),
    category_title: top.title[lang],
    subcategory_id: String(category.id),
    group_id: category.parentId === top.id ? null : String(category.parentId),
    title: category.title[lang],
    url: pathOf(category),
  };
};

/**
 * A `Set` keeps the order of first appearance, so the order of the search results survives.
 * Objects count as equal only when they are the same instance.
 */
const unique = <T>(list: T[]) => [...new Set(list)];

export const catalogueRoutes: Routes = {
  'GET /categories/:url': publicRoute(({ state, params, lang, query }) => {
    const category = categoryByPath(params.url);
    if (!category) return notFound;
    // the sandbox has no adverts in the site's shop, which is called "marketplace"
    const groups = query.get('marketplace') === 'yes' ? [] : category.children;
    const counts = countAdverts(state);
    return { json: { category: groups.map((group) => nodeView(group, counts, lang)) } };
  }),

  'GET /ads/autocomplete': publicRoute(({ state, query, lang, account }) => {
    const text = query.get('query')?.trim() ?? '';
    const wanted = fold(text);
    // Stops early, because a blank text is contained in every string and would match all
    // subcategories and users.
    if (!wanted) return { json: { results: {} } };
    const found = searchAdverts(state, { query: text, sort: 'SORT_ADS_RELEVANCE' });
    // The subcategories of the best-placed adverts, at most four. The `!` relies on each advert's
    // subcategory being in the catalogue.
    const within = unique(found.map(({ subcategoryId }) => categoryById(subcategoryId)!)).slice(0, 4);
    // Titles are searched in both languages whatever the language of the response, so a Russian
    // query also works on the Romanian site.
    const named = subcategories.filter(({ title }) => fold(`${title.ro} ${title.ru}`).includes(wanted));
    // Lower case makes titles that differ only in capitals collapse into one suggestion. The first
    // that starts with the query becomes `most_popular`, or the typed text if none does.
    const titles = unique(found.map((advert) => titleOf(advert)[lang].toLowerCase()));
    // Logins are matched by any part of the query text, but phone numbers only when it consists of
    // at least four digits: `691` finds no phones, while `6912` finds those containing it.
    const people = Object.values(state.accounts);
    return {
      json: {
        results: {
          in_subcategories: within.map((category) => suggestedCategory(category, lang)),
          subcategories: named.slice(0, 4).map((category) => suggestedCategory(category, lang)),
          most_popular: titles.find((title) => fold(title).startsWith(wanted)) ?? text,
          suggestions: titles.slice(0, 8),
          users: people.filter(({ login }) => login.includes(wanted)).map(({ login }) => login),
          phone_numbers: people.flatMap(({ login, phones }) =>
            phones
              .filter(({ number }) => /^\d{4,}$/.test(wanted) && number.includes(wanted))
              .map(({ number, nationalNumber, countryCode }) => ({
                login,
                title: `+${number}`,
                national_number: nationalNumber,
                country_code: countryCode,
              })),
          ),
          total_count: found.length,
          marketplace: [],
          boosters: promoted(state, { query: text })
            .slice(0, 2)
            .map((advert) => boosterItem(advert, state, lang, account?.id)),
        },
      },
    };
  }),

  'GET /user/search_queries': userRoute(({ state, account, query }) => ({
    json: {
      search_queries: state.searchQueries
        .filter(({ accountId }) => accountId === account.id)
        .slice(0, Number(query.get('page_size') ?? 20))
        .map((entry) => ({ search_query: entry.query, date: entry.date })),
    },
  })),
};
