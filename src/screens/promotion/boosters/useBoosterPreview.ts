/*
 * Offers the booster for one advert after another action on it has succeeded. The advert and the
 * kind of success are read at the first render and then kept, so later changes of the shared state
 * don't alter the page. Accepting selects the advert, opens the settings and, for the known kinds
 * of success, starts the analytics funnel.
 */
import { useEffect, useState } from 'react';
import { advertParams } from '@/analytics/advertParams';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum as Location } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { TrackingAdSuccessFrom as From } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { readTexts } from '@/graphql/featureValues';
import { useGetCachedData } from '@/paidServices/useGetCachedData';
import { lightImpact } from '@/platform/haptics';
import { openRoute } from '@/routes/openRoute';
import { useRouteBelow } from '@/routes/useRouteBelow';
import { useScreenParams } from '@/routes/useScreenParams';
import { adsMultiActionIds, selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';

const {
  MAIN_TABS,
  PROFILE_TAB,
  SUBCATEGORY_AD,
  MY_AD_BOOSTER_MAIN,
  BOOSTER_PREVIEW,
  AUTO_REPUBLICATION_PREVIEW,
} = ScreenNamesEnum;

/** The analytics location by the success after which the booster is offered. Other successes start no funnel. */
const locations: { [from in From]?: Location } = {
  [From.CREATE]: Location.AD_SUCCESS,
  [From.EDIT]: Location.EDIT_SUCCESS,
  [From.REPUBLISH]: Location.REPUBLISH_SUCCESS,
  [From.CREATE_AUTOREBUBLICATOR]: Location.AD_SUCCESS_AUTOREPUBLISH,
  [From.EDIT_AUTOREBUBLICATOR]: Location.EDIT_SUCCESS_AUTOREPUBLISH,
  [From.REPUBLISH_AUTOREBUBLICATOR]: Location.REPUBLISH_SUCCESS_AUTOREPUBLISH,
};

export function useBoosterPreview() {
  const { adId = '' } = useScreenParams(BOOSTER_PREVIEW);
  // React calls the function without arguments here, which reads the stored value instead of
  // setting it.
  const [from] = useState(setTrackingAdSuccess);
  // The first selected advert wins over the one from the route. If both are missing, the list is
  // empty, and so is the id.
  const [ids] = useState(() => [adsMultiActionIds()[0] ?? adId].filter(Boolean));
  const [id = ''] = ids;
  const isAnotherOffer = useRouteBelow() === AUTO_REPUBLICATION_PREVIEW;
  const { cachedItems, ...state } = useGetCachedData({ ids });
  const [ad] = cachedItems;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the opening is felt
  useEffect(() => {
    // No vibration if the other offer's page lies directly below this one.
    if (!isAnotherOffer) lightImpact();
  }, []);

  const turnOn = () => {
    selectAdverts([id]);
    openRoute(MY_AD_BOOSTER_MAIN);
    const location = from && locations[from];
    // The settings are already opening by now, so an unlisted success skips only the analytics.
    if (!location) return;
    startAnalyticsEventForAdServices(AnalyticsEventsEnum.BOOSTER_START, [
      {
        ...advertParams(ad),
        location,
        budget: null,
        price: null,
        active_days: null,
        checkbox_republish: null,
        type: 'single',
      },
    ]);
  };

  const goToAdvert = () =>
    openRoute([MAIN_TABS, PROFILE_TAB, SUBCATEGORY_AD], { id, images: readTexts(ad?.images?.value) });

  // isEmpty is also true while the advert is still loading, so the loading state has to be
  // considered first.
  return { ...state, adId: id, isEmpty: !ad, turnOn, goToAdvert };
}
