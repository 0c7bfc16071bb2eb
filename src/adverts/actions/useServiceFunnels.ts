/*
 * Translates the start of a paid service into an analytics event with one set of parameters per
 * advert. Republication, automatic republication and the booster report all the adverts, while
 * label and highlight go through `startOnce` and report only the first. Values that aren't known
 * at the start are sent as null.
 */
import { advertParams } from '@/analytics/advertParams';
import type { AnalyticsParams } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, type AnalyticsLocationsEnum } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { isHighlighted, type MenuAdvert } from './menuAdvert';

const { START } = AnalyticsActionsEnum;

/** What a service will have cost is known at its end only. */
const stillUnknown = { type: null, budget: null, duration: null, transaction_id: null };

/** Opens the funnel of a paid service, which its own screens close. */
export function useServiceFunnels(ads: MenuAdvert[]) {
  // `params` is spread last, so it wins over a field of the same name from `advertParams`.
  const start = (
    eventName: AnalyticsEventsEnum,
    chosen: MenuAdvert[],
    params: AnalyticsParams,
    isDeferred = false,
  ) =>
    startAnalyticsEventForAdServices(
      eventName,
      chosen.map((advert) => ({ ...advertParams(advert), ...params })),
      isDeferred,
    );

  /** A service that the advert has already isn't started: the funnel only waits for its end. */
  const startOnce = (eventName: AnalyticsEventsEnum, location: AnalyticsLocationsEnum, hasIt: boolean) =>
    start(eventName, ads.slice(0, 1), { ...stillUnknown, location, action: hasIt ? '' : START }, hasIt);

  return {
    startRepublication: (location: AnalyticsLocationsEnum) =>
      start(AnalyticsEventsEnum.REPUBLISH_SUCCESS, ads, { location, action: START, transaction_id: null }),
    startAutoRepublication: (location: AnalyticsLocationsEnum) =>
      start(AnalyticsEventsEnum.AUTOREPUBLISH_START, ads, {
        location,
        action: START,
        active_days: null,
        publish_qty: null,
        budget: null,
      }),
    startBooster: (location: AnalyticsLocationsEnum) =>
      start(AnalyticsEventsEnum.BOOSTER_START, ads, {
        location,
        action: START,
        price: null,
        budget: null,
        active_days: null,
        checkbox_republish: null,
      }),
    // A label counts as present whether it is the advert's own or part of its package. With two
    // adverts, only the first is checked and reported; if it has a label, the funnel is deferred
    // and lacks the START action.
    startLabel: (location: AnalyticsLocationsEnum) => {
      const [ad] = ads;
      startOnce(AnalyticsEventsEnum.ADD_LABEL, location, !!ad?.label?.enable || !!ad?.package?.label);
    },
    // An empty list counts as not highlighted, and then no advert is reported.
    startHighlight: (location: AnalyticsLocationsEnum) =>
      startOnce(AnalyticsEventsEnum.AD_HIGHLIGHT, location, !!ads[0] && isHighlighted(ads[0])),
  };
}
