import { useNavigateAdvertiseNotEnabledServices } from '@/adverts/afterPublication/useNavigateAdvertiseNotEnabledServices';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum as Location } from '@/analytics/events';
import { startAnalyticsEventForAdServices } from '@/analytics/funnels';
import { TrackingAdSuccessFrom } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { getCategories } from '@/config/utils/getCategories';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { selectAdverts, setTrackingAdSuccess } from '@/state/paidServices';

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
    selectAdverts(advert?.id ? [advert.id] : []);
    openRoute(ScreenNamesEnum.AUTO_REPUBLICATION);
    const { category, subcategory } = getCategories(advert?.subCategory);
    startAnalyticsEventForAdServices(AnalyticsEventsEnum.AUTOREPUBLISH_START, [
      {
        location: successLocation(),
        ad_id: advert?.id,
        category: Number(category.id),
        subcategory: Number(subcategory.id),
        type: 'single',
        active_days: null,
        publish_qty: null,
        budget: null,
      },
    ]);
  };

  return { goToAutoRepublication, onPressNotNow: () => offerNextService(items) };
}
