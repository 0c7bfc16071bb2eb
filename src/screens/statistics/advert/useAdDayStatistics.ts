/*
 * Loads one day of an advert by the hour and brings two queries to one shape. Both query hooks run
 * on each render, as React requires, but `skip` holds back the one that `type` doesn't select. The
 * booster's figures become formatted texts here, while counts of views stay numbers.
 */
import { useState } from 'react';
import { IntervalViews, PackageAlias } from '@/config/schemaTypes';
import type { ScreenNamesEnum } from '@/config/screenNames';
import type { ScreenParams } from '@/config/screenParams';
import { api } from '@/graphql/api';
import { statisticsDays } from '../dates';
import { formatItemValue } from './formatItemValue';

export function useAdDayStatistics(params: ScreenParams[ScreenNamesEnum.AD_STATISTIC_DAY]) {
  // Computed once when the screen opens, so a day taken from here doesn't change at midnight.
  const [{ todayDate }] = useState(statisticsDays);
  const { id = '', date = todayDate, type } = params;
  const input = { adId: id, interval: IntervalViews.Hour, period: { from: date, to: date } };
  // the cached answer may be from before the day was over
  const fetchPolicy = 'cache-and-network';

  const views = api.statistics.AdSimple({ variables: { id, input }, fetchPolicy, skip: !!type });
  const booster = api.statistics.AdBooster({ variables: { input }, fetchPolicy, skip: !type });
  const { loading, error, refetch, data } = type ? booster : views;
  // `loading` is off as soon as there is cached data, so its rows stay visible while the request
  // goes on.
  const state = {
    date,
    type,
    loading: loading && !data,
    error,
    refetch,
    sinceRepublish: views.data?.adViews?.sinceRepublish ?? 0,
  };

  if (type) {
    const { buckets, totals } = booster.data?.boosterAdStats ?? {};
    // A total that is not known becomes an empty text, so it can't be mistaken for a real 0.
    return {
      ...state,
      rows: (buckets ?? []).map((bucket) => ({ ...bucket, value: formatItemValue(bucket[type], type) })),
      total: totals?.[type] == null ? '' : formatItemValue(totals[type], type),
    };
  }
  const stats = views.data?.adsViewsStats;
  return {
    ...state,
    rows: (stats?.views ?? []).map((bucket) => ({
      date: bucket.date,
      package: PackageAlias.PackageAliasBasic,
      value: bucket.count ?? 0,
    })),
    total: stats?.totalCount?.toFixed(0) ?? '',
  };
}
