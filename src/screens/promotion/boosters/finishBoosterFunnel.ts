/*
 * Turns the form's values and an outcome per advert into the events that close the booster's
 * funnel. Budget, price and period are shared by the whole list.
 */
import { advertParams } from '@/analytics/advertParams';
import { type AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { finishAnalyticsEventForAdServices } from '@/analytics/funnels';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import type { BoosterForm } from './boosterForm';

type Outcome = { action: AnalyticsActionsEnum; republish: boolean };

/** Finishes the analytics funnel of the booster for each advert. */
export const finishBoosterFunnel = (
  ads: PaidAdvert[],
  { dailyLimit, clickPrice, period }: Omit<BoosterForm, 'republish'>,
  outcomeOf: (ad: PaidAdvert) => Outcome,
) =>
  finishAnalyticsEventForAdServices(
    AnalyticsEventsEnum.BOOSTER_START,
    ads.map((ad) => {
      // Asked per advert, because one purchase can edit a running booster and start a new one
      // elsewhere.
      const { action, republish } = outcomeOf(ad);
      return {
        ...advertParams(ad),
        budget: dailyLimit,
        price: clickPrice,
        active_days: period,
        action,
        checkbox_republish: Number(republish),
      };
    }),
  );
