import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type FiltersLocalState, filtersLocalState } from '@/state/filters';

/**
 * All screens share one search. A link may begin another over the one that this screen shows: whoever comes back finds
 * the former again. What other screens have changed in the same search stays.
 */
export function useInterruptedSearch() {
  const left = useRef<FiltersLocalState>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (left.current && left.current.link !== filtersLocalState().link) filtersLocalState(left.current);
      return () => {
        left.current = filtersLocalState();
      };
    }, []),
  );
}
