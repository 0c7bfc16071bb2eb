import type { Ads_FilterValue, Feature, Filter } from '@/config/schemaTypes';

type Titles = Map<number, string>;

const collect = (features: Feature[], titles: Titles) => {
  for (const { id, title, feature } of features.flatMap(({ options }) => options ?? [])) {
    titles.set(id, title?.translated ?? '');
    if (feature) collect([feature], titles);
  }
  return titles;
};

// a filter for cars has thousands of options: their titles are collected once, and only if some are chosen
const titlesByFilter = new WeakMap<Filter, Titles>();

const titlesIn = (filter: Filter) => {
  const titles = titlesByFilter.get(filter) ?? collect(filter.features ?? [], new Map());
  titlesByFilter.set(filter, titles);
  return titles;
};

/** Titles of the chosen options, in the order in which they were chosen. */
export const optionTitles = (filter: Filter, chosen: Ads_FilterValue[]) =>
  chosen.flatMap(({ optionIds }) => optionIds ?? []).flatMap((id) => titlesIn(filter).get(id) || []);

/** Titles of the chosen features, in the filter's order. */
export const featureTitles = ({ features }: Filter, chosen: Ads_FilterValue[]) =>
  (features ?? [])
    .filter(({ id }) => chosen.some(({ featureId }) => featureId === id))
    .map(({ title }) => title?.translated ?? '');
