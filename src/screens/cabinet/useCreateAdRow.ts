import { useLocalDraftAd } from '@/adverts/draft/useLocalDraftAd';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { analyticsLogEvent } from '@/analytics/steps';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts } from '@/state/paidServices';

const location = AnalyticsLocationsEnum.CABINET;

/** Begins an advert, or offers the one that was left unfinished. */
export function useCreateAdRow() {
  const draft = useLocalDraftAd();

  const onPressCreateAd = async () => {
    if (await draft.isLocalDraftAd()) {
      draft.setLocalDraftModalIsVisible(true);
      return;
    }
    // other screens read there which advert to act on
    selectAdverts([]);
    analyticsLogEvent.createAdStart({ location, pattern: null, with_subcategory: 0 });
    openRoute(ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY, { location });
  };

  return { draft, onPressCreateAd };
}
