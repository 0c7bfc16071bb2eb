/*
 * Connects the preview of automatic republication to its settings screen, or to the next service
 * offer when the seller declines. Only the first advert from the route is previewed and selected,
 * while declining passes on the whole list.
 */
import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { advertParams } from '@/analytics/advertParams';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum as Location } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';

/**
 * Reads the tracking source without changing it. A null source, like any other besides CREATE and
 * EDIT, is reported as a republication.
 */
function successLocation() {
  const source = setTrackingAdSuccess();
  if (source === TrackingAdSuccessFrom.CREATE) return Location.AD_SUCCESS;
  return source === TrackingAdSuccessFrom.EDIT ? Location.EDIT_SUCCESS : Location.REPUBLISH_SUCCESS;
}

export function useAutoRepublicationPreview() {
  const { items = [] } = useScreenParams(ScreenNamesEnum.AUTO_REPUBLICATION_PREVIEW);
  const offerNextService = useNavigateAdvertiseNotEnabledServices(1);
  const [advert] = items;

  const goToAutoRepublication = () => {
    // The selection is replaced before the route opens, so the settings screen doesn't start with
    // adverts chosen earlier. Without an id it becomes empty.
    selectAdverts(advert?.id ? [advert.id] : []);
    openRoute(ScreenNamesEnum.AUTO_REPUBLICATION);
    startAnalyticsEventForAdServices(AnalyticsEventsEnum.AUTOREPUBLISH_START, [
      {
        ...advertParams(advert),
        location: successLocation(),
        type: 'single',
        active_days: null,
        publish_qty: null,
        budget: null,
      },
    ]);
  };

  return { adId: advert?.id ?? '', goToAutoRepublication, onPressNotNow: () => offerNextService(items) };
}
