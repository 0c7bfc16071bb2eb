/*
 * Decides what a press on the create button leads to: the offer of a saved draft, an alert for a
 * blocked account, the choice of a category, or a form already filled in from the search in sight.
 * The order of the checks matters, since each of the first two ends the press before analytics are
 * sent or the selected adverts are cleared. The search comes from the shared filter state, and the
 * navigation state tells whether it may be used. The draft is returned with the handler, so that
 * the caller can show the window that the handler makes visible.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { alertBlockedAccount, isBlockedAccount } from '@/account/alertBlockedAccount';
import { afterSignIn } from '@/account/requireSignIn';
import { useLocalDraftAd } from '@/adverts/draft/useLocalDraftAd';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { analyticsLogEvent } from '@/analytics/steps';
import { initialCreationVars } from '@/config/adForm';
import { FilterIdsEnum, REAL_ESTATE_URL } from '@/config/catalogue';
import type { Category } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { currentLanguage } from '@/i18n/i18n';
import { useAuth } from '@/platform/account/auth';
import { openRoute, pushRoute } from '@/routes/openRoute';
import { setAdFormVars } from '@/state/adForm';
import { filtersLocalState, setCategoriesFilters } from '@/state/filters';
import { selectAdverts } from '@/state/paidServices';

const { HOME_TAB, SEARCH_RESULTS, FILTERS, AD_CREATION_SELECT_CATEGORY, AD_FORM_ALL_STEPS } = ScreenNamesEnum;

const location = AnalyticsLocationsEnum.ICON_POST_AD_MOBILE;

type TabsState = BottomTabBarProps['state'];

/**
 * Looks at the home tab even when another tab is focused. A nested state may lack an index, and
 * then the last route counts as the top one: of two routes, the second. A home tab without a state
 * of its own gives false.
 */
const isHomeShowingSearch = ({ routes }: TabsState) => {
  const home = routes.find(({ name }) => name === HOME_TAB)?.state;
  const top = home?.routes[home.index ?? home.routes.length - 1]?.name;
  return top === SEARCH_RESULTS || top === FILTERS;
};

/**
 * The form gets plain texts, with an empty one for each value that is missing.
 */
const choiceOf = ({ id, title, url }: Partial<Category>) => ({
  id: id ?? '',
  title: title?.translated ?? '',
  url: url ?? '',
});

/** The subcategory of the older search overlay, which stores it in one of two places. */
const olderSubcategoryId = () => {
  const { groupSubcategories, subcategories, analyticsData } = setCategoriesFilters();
  return subcategories.subcategoryUrl === REAL_ESTATE_URL
    ? groupSubcategories.selectedSubcategoryGroupId
    : analyticsData.subcategoryId;
};

export function useCreateAd(state: TabsState) {
  const { currentUser } = useAuth();
  const draft = useLocalDraftAd();

  // A category is enough to report the search, while openForm needs a subcategory as well. With
  // only a category chosen, three steps are sent, the last with subcategory '0'.
  const sendStart = (isFromSearch: boolean) => {
    const { category, subcategory } = filtersLocalState();
    if (!isFromSearch || !category.id) {
      analyticsLogEvent.createAdStart({ location, with_subcategory: 0, pattern: null });
      return;
    }
    const step = { with_subcategory: 1 };
    analyticsLogEvent.createAdStart({ ...step, location, pattern: null });
    analyticsLogEvent.createAdCategory({ ...step, location, categoryId: category.id });
    analyticsLogEvent.createAdSubcategory({ ...step, subcategoryId: subcategory.id ?? '0' });
    // Sends a second subcategory step when the older overlay holds an id as well.
    const groupId = olderSubcategoryId();
    if (groupId) analyticsLogEvent.createAdSubcategory({ ...step, subcategoryId: groupId });
  };

  const openForm = (withSearch: boolean) => {
    const { category, subcategory, filters } = filtersLocalState();
    if (!withSearch || !category.id || !subcategory.id) {
      openRoute(AD_CREATION_SELECT_CATEGORY, { location });
      return;
    }
    // Only the first option of the first feature counts: options [912, 913] give '912'. If any
    // level is missing, the offer type becomes null.
    const offerType = filters.find(({ filterId }) => filterId === FilterIdsEnum.OFFER_TYPE);
    const offerTypeId = offerType?.features?.[0]?.optionIds?.[0];

    // Two pushes put the category choice beneath the form, so that going back from the form leads
    // there. The variables are set between them, so they are ready before the form opens.
    pushRoute(AD_CREATION_SELECT_CATEGORY, { location });
    // not from the current variables: they may hold the package of an advert whose edit was cancelled
    setAdFormVars({
      ...initialCreationVars,
      lang: currentLanguage(),
      category: choiceOf(category),
      subcategory: choiceOf(subcategory),
      offerType: offerTypeId === undefined ? null : String(offerTypeId),
    });
    pushRoute(AD_FORM_ALL_STEPS);
  };

  const offerDraft = () => draft.setLocalDraftModalIsVisible(true);

  const onPressCreateAd = async () => {
    if (await draft.isLocalDraftAd()) {
      // both buttons of the offer lead to screens that only signed-in users have
      afterSignIn(offerDraft);
      return;
    }
    if (isBlockedAccount(currentUser)) {
      alertBlockedAccount();
      return;
    }
    const isFromSearch = isHomeShowingSearch(state);
    sendStart(isFromSearch);
    selectAdverts([]);
    // Both conditions are taken at the time of the press, so a sign-in in between does not change
    // them. Reporting needs only the search, but filling in the form also needs the first tab to
    // be focused.
    const start = () => openForm(isFromSearch && state.index === 0);
    if (currentUser) start();
    // the user who signs in may have a draft of their own
    else afterSignIn(async () => ((await draft.isLocalDraftAd()) ? offerDraft() : start()));
  };

  return { draft, onPressCreateAd };
}
