import { change } from './change';
import { sessionVar } from './scopedVars';

export type AdViews = { adId: string; total: number };

/** View counters of the user's own adverts. */
export const adViewsLocalStorage = sessionVar<AdViews[]>([]);

/** With `keep` the totals of other adverts stay. */
export const addAdViewsInLocalStorage = (views: AdViews[], keep = false) =>
  change(adViewsLocalStorage, (current) => {
    if (!keep) return views;
    const renewed = new Set(views.map(({ adId }) => adId));
    return [...current.filter(({ adId }) => !renewed.has(adId)), ...views];
  });
