/*
 * Keeps the visibility of the older search overlay in two places, the local state that mounts it
 * and a shared variable.
 */
import { useState } from 'react';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';
import { autocompleteVisibility } from '@/state/filters';

export function useHeaderSearch(disabled = false) {
  const [autocomplete, setAutocomplete] = useState(false);

  // The single way to change either value, so the two stay equal; both opening and closing pass
  // through it.
  const show = (isVisible: boolean) => {
    if (disabled) return;
    autocompleteVisibility(isVisible);
    setAutocomplete(isVisible);
  };

  return {
    autocomplete,
    handleAutocomplete: () => show(true),
    setAutocomplete: show,
    navigateToAllCategories: () => {
      if (!disabled) openRoute(ScreenNamesEnum.ALL_CATEGORIES);
    },
  };
}
