import { useLocalDraftAd } from '@/adverts/draft/useLocalDraftAd';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { analyticsLogEvent } from '@/analytics/steps';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts } from '@/state/paidServices';

const location = AnalyticsLocationsEnum.CABINET;

/** Begins a new advert, or offers to continue an unfinished one. */
export function useCreateAdRow() {
  const draft = useLocalDraftAd();

  const onPressCreateAd = async () => {
    if (await draft.isLocalDraftAd()) {
      draft.setLocalDraftModalIsVisible(true);
      return;
    }
    // other screens act on the selected adverts
    selectAdverts([]);
    analyticsLogEvent.createAdStart({ location, pattern: null, with_subcategory: 0 });
    openRoute(ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY, { location });
  };

  return { draft, onPressCreateAd };
}
