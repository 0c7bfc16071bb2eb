import { useFocusEffect } from '@react-navigation/native';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { filtersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/useShownSearch';

/** Applies the search that this screen shows again when somebody comes back from a link's. */
export function useInterruptedSearch() {
  const shown = useShownSearch();
  const applyAgain = useEffectEvent(() => {
    if (shown.link !== filtersLocalState().link) filtersLocalState(shown);
  });

  useFocusEffect(applyAgain);

  return shown;
}
