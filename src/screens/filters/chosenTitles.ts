import type { Ads_FilterValue, Feature, Filter } from '@/config/schemaTypes';

type Titles = Map<number, string>;

const collect = (features: Feature[], titles: Titles) => {
  for (const { id, title, feature } of features.flatMap(({ options }) => options ?? [])) {
    titles.set(id, title?.translated ?? '');
    if (feature) collect([feature], titles);
  }
  return titles;
};

// a filter of cars has thousands of options: they are gone through once, and only where some are chosen
const known = new WeakMap<Filter, Titles>();

const titlesIn = (filter: Filter) => {
  const titles = known.get(filter) ?? collect(filter.features ?? [], new Map());
  known.set(filter, titles);
  return titles;
};

/** Names of the chosen options, in their order. */
export const optionTitles = (filter: Filter, chosen: Ads_FilterValue[]) =>
  chosen.flatMap(({ optionIds }) => optionIds ?? []).flatMap((id) => titlesIn(filter).get(id) || []);

/** Names of the chosen features, in the filter's order. */
export const featureTitles = ({ features }: Filter, chosen: Ads_FilterValue[]) =>
  (features ?? [])
    .filter(({ id }) => chosen.some(({ featureId }) => featureId === id))
    .map(({ title }) => title?.translated ?? '');
