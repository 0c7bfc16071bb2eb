/*
 * Supplies the two handlers of the limit sheet. One reports the event and opens the tariffs page
 * in the current language; the other closes the sheet and then leads to the saved searches.
 */
import { afterSignIn } from '@/account/requireSignIn';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { BOTTOM_SHEET_ANIMATION_DURATION } from '@/components/sheet/useSheetProps';
import { BUSINESS_URL } from '@/config/backends';
import { ScreenNamesEnum as Route } from '@/config/screenNames';
import { currentLanguage } from '@/i18n/i18n';
import { openExternal } from '@/routes/openExternal';
import { openRoute } from '@/routes/openRoute';

/**
 * The path runs from the outermost route to the innermost one.
 */
const openSavedSearches = () =>
  openRoute([Route.MAIN_TABS, Route.PROFILE_TAB, Route.FAVORITES, Route.SUBSCRIPTIONS_SEARCH]);

export const useLimitContent = (close: () => void) => ({
  onPressBusiness: () => {
    addAnalyticsEvent(AnalyticsEventsEnum.BUSINESS_ACTIVATE, {
      action: AnalyticsActionsEnum.START,
      location: AnalyticsLocationsEnum.SUBSCRIBE_LIMIT,
      type: null,
      button_location: null,
    });
    openExternal(`${BUSINESS_URL}${currentLanguage()}/tariffs/`);
  },
  onPressTariffs: () => {
    // The order matters: the route opens only after the time of the closing animation, so the two
    // movements don't overlap.
    close();
    // the sheet can also open when the sign-in has expired
    setTimeout(() => afterSignIn(openSavedSearches), BOTTOM_SHEET_ANIMATION_DURATION);
  },
});
