import { makeVar } from '@apollo/client';
import { change } from './change';

export type AdViews = { adId: string; total: number };

/** View counters of the user's own adverts. */
export const adViewsLocalStorage = makeVar<AdViews[]>([]);

export const addAdViewsInLocalStorage = (views: AdViews[], append = false) =>
  change(adViewsLocalStorage, (current) => (append ? [...current, ...views] : views));
