/*
 * Keeps the open state of the home page's search window, closed at first, and supplies the field's
 * two actions: opening that window and going to all categories.
 */
import { useState } from 'react';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

export function useHomeSearch() {
  const [autocompleteModalVisible, setAutocompleteModalVisible] = useState(false);

  return {
    autocompleteModalVisible,
    setAutocompleteModalVisible,
    openAutocompleteModal: () => setAutocompleteModalVisible(true),
    navigateToAllCategories: () =>
      openRoute(ScreenNamesEnum.ALL_CATEGORIES, { location: AnalyticsLocationsEnum.TOP_BUTTON }),
  };
}
