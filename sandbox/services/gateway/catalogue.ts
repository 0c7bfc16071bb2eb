/*
 * Serves the category tree, counters per category, search suggestions and feature definitions.
 * Counters and suggestions both run an advert search and group what it finds by subcategory, so
 * they reflect adverts in the store and not the size of the catalogue. The resolvers under
 * Category work out links between categories when they are asked for. Visits to categories are the
 * one thing written to the state here.
 */
import {
  catalogue,
  categories,
  categoryById,
  categoryByUrl,
  parentOf,
  subcategories,
  topCategoryOf,
} from '../../catalogue/catalogue.ts';
import { featureById } from '../../catalogue/features.ts';
import type { Category } from '../../catalogue/types.ts';
import { now } from '../../store/clock.ts';
import { fold, searchAdverts, titleOf } from '../../store/search.ts';
import type { Advert } from '../../store/types.ts';
import { type Context, type Input, type Resolvers, refuse } from './context.ts';
import { featureView, optionsUnder } from './features.ts';
import { offerTypesOf } from './form.ts';

/**
 * Stands above the real top categories so that the whole tree can be returned as one category. Its
 * id of 0 is falsy, so asking categoryTree for 0 gives the root, as does leaving out the id.
 */
const root: Category = {
  id: 0,
  url: '',
  type: 'CATEGORY',
  title: { ro: 'Toate categoriile', ru: 'Все категории' },
  icon: '',
  parentId: null,
  children: catalogue,
  features: [],
  scene: 'box',
  target: null,
  targetFilters: [],
  freeAdverts: 0,
  priceOptional: false,
  isPremoderated: false,
};

/** Counts the adverts in each subcategory, largest first. */
function countBySubcategory(adverts: Advert[]) {
  // Subcategories without adverts never enter the map, so they are absent from the result instead
  // of having a count of 0.
  const counts = new Map<number, number>();
  for (const { subcategoryId } of adverts) counts.set(subcategoryId, (counts.get(subcategoryId) ?? 0) + 1);
  return [...counts]
    .map(([id, count]) => ({ category: categoryById(id)!, count }))
    .sort((a, b) => b.count - a.count);
}

const plain = ({ id, url, icon, title }: Category, { lang }: Context) => ({
  id,
  url,
  icon,
  title: title[lang],
});

function categoriesWithCounters(query: string, context: Context) {
  const counted = countBySubcategory(searchAdverts(context.state, { query }));
  return catalogue
    .map((top) => {
      // Compares objects, not ids, so topCategoryOf has to return the very object held in the
      // catalogue. Filtering keeps the order of the counted list, which leaves the subcategories
      // largest first.
      const below = counted.filter(({ category }) => topCategoryOf(category) === top);
      return {
        ...plain(top, context),
        count: below.reduce((sum, { count }) => sum + count, 0),
        subcategoriesWithCounters: below.map(({ category, count }) => ({
          ...plain(category, context),
          count,
        })),
      };
    })
    .filter(({ count }) => count > 0)
    .sort((a, b) => b.count - a.count);
}

function suggestions(prefix: string, lang: 'ro' | 'ru', { state }: Context) {
  // A prefix of spaces alone ends here, since an empty text would match every category and phone
  // number below.
  const text = fold(prefix.trim());
  if (!text) return { suggestions: [], inSubcategories: [], subcategories: [], users: [], phones: [] };
  const found = searchAdverts(state, { query: text, sort: 'SORT_ADS_RELEVANCE' });
  // Takes the title up to its first comma in lower case, so "Dacia Logan, 2015" suggests "dacia
  // logan". The set removes repeats before the cut to six and keeps the order of the search, which
  // makes the first text the most popular one.
  const texts = [...new Set(found.map((advert) => titleOf(advert)[lang].split(',')[0]!.toLowerCase()))].slice(
    0,
    6,
  );
  const people = Object.values(state.accounts);
  return {
    suggestions: texts,
    mostPopularSuggest: texts[0] ?? null,
    inSubcategories: countBySubcategory(found)
      .slice(0, 3)
      .map(({ category }) => ({ text: prefix.trim(), subcategory: category })),
    subcategories: subcategories
      .filter(({ title }) => fold(`${title.ro} ${title.ru}`).includes(text))
      .slice(0, 5),
    users: people.map(({ login }) => login).filter((login) => login.startsWith(text)),
    phones: people
      .flatMap(({ phones }) => phones.map(({ number }) => number))
      .filter((number) => number.includes(text)),
  };
}

type FeatureRequest = { id: number; categoryId?: number; parentId?: number; query?: string };

function feature({ id, categoryId, parentId, query }: FeatureRequest) {
  const definition = featureById(id);
  if (!definition) throw refuse(`No feature ${id}`);
  const category = categoryById(categoryId);
  // For feature 1 a known category replaces the options with its own offer types. The spread makes
  // a copy, because the definition is shared and changing it would affect other categories.
  const offered = id === 1 && category ? { ...definition, options: offerTypesOf(category) } : definition;
  return featureView(offered, optionsUnder(offered, parentId, query));
}

export const catalogueResolvers: Resolvers = {
  Query: {
    categoryTree: (_, { input }: Input<{ id?: number }>) => (input.id ? categoryById(input.id) : root),
    // An id takes precedence. Otherwise the last part of the path counts, so /ro/category/cars/
    // looks up "cars", and the filter drops the empty part after a closing slash.
    category: (_, { input }: Input<{ id?: number; url?: string }>) =>
      input.id ? categoryById(input.id) : categoryByUrl(input.url?.split('/').filter(Boolean).pop() ?? ''),
    categoriesWithCounters: (_, { input }: Input<{ query?: string }>, context) => ({
      categoriesWithCounters: categoriesWithCounters(input.query ?? '', context),
    }),
    // An explicit RO or RU overrides the language of the request, and other values fall back to
    // it.
    suggestions: (_, { input }: { input?: { prefix?: string; lang?: string } }, context) =>
      suggestions(
        input?.prefix ?? '',
        input?.lang === 'RU' ? 'ru' : input?.lang === 'RO' ? 'ro' : context.lang,
        context,
      ),
    feature: (_, { input }: Input<FeatureRequest>) => feature(input),
  },
  Mutation: {
    viewedCategory(
      _,
      { input }: Input<{ categoryUrl?: string; subcategoryUrl?: string }>,
      { state, account },
    ) {
      const { categoryUrl = '', subcategoryUrl = '' } = input;
      // Newest visits come first, with a null viewer for visitors who are not signed in. The visit
      // is stored even if the category is unknown, and the returned value tells whether its url
      // exists.
      state.viewedCategories.unshift({
        viewer: account?.id ?? null,
        categoryUrl,
        subcategoryUrl,
        date: now(),
      });
      return categories.some(({ url }) => url === categoryUrl);
    },
  },
  Category: {
    parent: (category: Category) => parentOf(category),
    categories: ({ children }: Category) => children,
    symlinkTo: ({ type, target }: Category) => (type === 'SYMLINK' ? target : null),
    // A category without a target returns that empty target and so has no redirect. Otherwise each
    // stored pair of feature and option becomes a filter with a single option, its id looked up
    // through the feature.
    redirect: ({ target, targetFilters }: Category) =>
      target && {
        category: categoryById(target),
        filters: targetFilters.map(({ featureId, optionId }) => ({
          filterId: featureById(featureId)?.filter?.id,
          features: [{ featureId, optionIds: [optionId] }],
        })),
      },
  },
};
