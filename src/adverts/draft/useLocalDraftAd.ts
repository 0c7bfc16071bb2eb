import { useRef, useState } from 'react';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { savePersistAnalyticsCreationAdData } from '@/analytics/funnels';
import { analyticsLogEvent } from '@/analytics/steps';
import { clearPendingPhoto } from '@/components/pictures/pendingPhoto';
import { initialCreationVars } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { readDraft, readDraftAnalytics, removeDraft } from './localDraft';

/** The user's unfinished advert, and the offer to continue it. */
export function useLocalDraftAd() {
  const [localDraftModalVisible, setLocalDraftModalIsVisible] = useState(false);
  const categoryName = useRef('');

  /** Loads the draft, if there is one, before the user has chosen. */
  const isLocalDraftAd = async () => {
    const draft = await readDraft();
    if (!draft) {
      removeDraft();
      return false;
    }
    // replace all members: an abandoned edit may have set some, and drafts of earlier app versions lack some
    setAdFormVars({ ...initialCreationVars, ...draft });
    setLocalDraftModalIsVisible(false);
    categoryName.current = draft.category.title;
    return true;
  };

  /** The form reads the stored values itself, so they stay. */
  const comeBack = async () => {
    setLocalDraftModalIsVisible(false);
    const analytics = await readDraftAnalytics();
    if (analytics) {
      savePersistAnalyticsCreationAdData(AnalyticsEventsEnum.AD_PUBLISH, {
        ...analytics,
        location: AnalyticsLocationsEnum.DRAFT,
      });
    }
    openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
  };

  const startOver = () => {
    removeDraft();
    clearPendingPhoto();
    setLocalDraftModalIsVisible(false);
    analyticsLogEvent.createAdStart({
      location: AnalyticsLocationsEnum.DRAFT_POPUP,
      with_subcategory: 0,
      pattern: null,
    });
    openRoute(ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY, { location: AnalyticsLocationsEnum.DRAFT_POPUP });
  };

  return {
    localDraftModalVisible,
    setLocalDraftModalIsVisible,
    isLocalDraftAd,
    categoryName: categoryName.current,
    startOver,
    comeBack,
    removeItem: removeDraft,
  };
}
