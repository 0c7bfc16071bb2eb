/*
 * Reports the outcome of the funnel with one entry for each advert. The days and publications are
 * counted from the shared week, so they are equal in all entries.
 */
import { advertParams } from '@/analytics/advertParams';
import { type AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import type { WeekSchedule } from '@/state/autoRepublication';
import { countDays, countPublications } from './schedule';

/**
 * `budget` is a function because it is asked once per advert, which lets a caller price them
 * separately.
 */
type Outcome = { action: AnalyticsActionsEnum; budget: (advert: PaidAdvert) => number };

/** Finishes the analytics funnel of automatic republication. */
export const finishFunnel = (ads: PaidAdvert[], week: WeekSchedule, { action, budget }: Outcome) =>
  finishAnalyticsEventForAdServices(
    AnalyticsEventsEnum.AUTOREPUBLISH_START,
    ads.map((advert) => ({
      ...advertParams(advert),
      active_days: countDays(week),
      publish_qty: countPublications(week),
      budget: budget(advert),
      action,
    })),
  );
