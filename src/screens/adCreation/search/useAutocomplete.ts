/*
 * Keeps the state of the category search: whether its window is open, the typed text and the
 * suggestions for it. Typing stores the text at once but sends the request only after a pause, and
 * the values returned at the end are derived from that request on each render. Choosing a
 * suggestion reports it, resets the form variables, closes the window and opens the form.
 */
import { useEffect, useRef, useState } from 'react';
import { analyticsLogEvent } from '@/analytics/steps';
import { type CategoryChoice, initialCreationVars } from '@/config/adForm';
import { I18NEnum } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { currentLanguage, Languages } from '@/i18n/i18n';
import { openRoute } from '@/routes/openRoute';
import { selectAdverts } from '@/state/paidServices';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';

export type CategoryPair = { category: CategoryChoice; subcategory: CategoryChoice };

/**
 * In milliseconds.
 */
const TYPING_PAUSE = 100;
const MIN_LENGTH = 2;

/**
 * A missing id or title, and also an id of 0, makes a choice unusable.
 */
const isKnown = ({ id, title }: CategoryChoice) => !!id && !!title;

/** Suggests subcategories for what the seller wants to sell. */
export function useAutocomplete(location?: string) {
  const [visibility, setVisibility] = useState(false);
  const [searchQuery, storeSearchQuery] = useState('');
  // A ref, because a new timer doesn't have to render anything.
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { changeVariables } = useAdFormChangeVars();
  // With network-only each request goes to the server, even for a prefix that was asked for
  // before.
  const { execute, result } = api.categories.CategoriesAutoCompeleteLazy({
    fetchPolicy: 'network-only',
    context: { needs: 'suggestions' },
  });

  // Drops a waiting request when the component goes away.
  useEffect(() => () => clearTimeout(pause.current), []);

  // Languages other than Russian get the Romanian suggestions.
  const loadSuggestions = (prefix: string) => {
    const lang = currentLanguage() === Languages.ru ? I18NEnum.Ru : I18NEnum.Ro;
    return execute({ variables: { input: { prefix, lang } } });
  };

  // 'au' followed by 'aut' within 100 ms requests only 'aut'. The old timer is cleared before the
  // length check, so shortening the text to one letter cancels the request too.
  const setSearchQuery = (prefix: string) => {
    storeSearchQuery(prefix);
    clearTimeout(pause.current);
    if (prefix.length < MIN_LENGTH) return;
    pause.current = setTimeout(() => loadSuggestions(prefix), TYPING_PAUSE);
  };

  const showModal = () => setVisibility(true);
  // Emptying the text through setSearchQuery also cancels a request that is still waiting.
  const hideModal = () => {
    setVisibility(false);
    setSearchQuery('');
  };

  const navigateToCategory = ({ category, subcategory }: CategoryPair) => {
    // The visibility check ignores a second press on a row while the window is fading out.
    if (!isKnown(category) || !isKnown(subcategory) || !visibility) return;
    const step = { with_subcategory: 0, pattern: 'hint' };
    analyticsLogEvent.createAdCategory({ ...step, location, categoryId: String(category.id) });
    analyticsLogEvent.createAdSubcategory({ ...step, subcategoryId: String(subcategory.id) });
    // replace all variables: an abandoned edit would pass its advert and its paid package on to the new one
    changeVariables({
      ...initialCreationVars,
      category: { ...category, url: '' },
      subcategory: { ...subcategory, url: '' },
    });
    // The new advert must not inherit adverts that were selected for paid services.
    selectAdverts([]);
    hideModal();
    openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
  };

  // An answer counts only if it belongs to the text on screen. While 'aut' is typed and the last
  // answer is for 'au', neither a failure nor an empty result is reported.
  const isAnswered = !result.loading && result.variables?.input?.prefix === searchQuery;
  const failure = isAnswered ? result.error : undefined;
  // keeps the previous suggestions until the new ones are loaded
  const answer = searchQuery ? (result.data ?? result.previousData)?.suggestions : undefined;
  const inSubcategories = answer?.inSubcategories ?? [];
  const subcategories = answer?.subcategories ?? [];

  return {
    visibility,
    showModal,
    hideModal,
    searchQuery,
    setSearchQuery,
    inSubcategories,
    subcategories,
    isAwaited: result.loading && !answer && !!searchQuery,
    isNotFound: isAnswered && !failure && !inSubcategories.length && !subcategories.length,
    failure,
    // Asks at once, without the typing pause.
    repeat: () => loadSuggestions(searchQuery),
    navigateToCategory,
  };
}
