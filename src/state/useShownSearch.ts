import { useReactiveVar } from '@apollo/client';
import { useRef } from 'react';
import { filtersLocalState } from './filters';

/**
 * The search that a list or map of results shows: the one that is applied everywhere, until a link begins another over
 * it. The covered screen then keeps what it found, and its place, for whoever comes back (`useInterruptedSearch`).
 */
export function useShownSearch() {
  const current = useReactiveVar(filtersLocalState);
  const shown = useRef(current);
  if (shown.current.link === current.link) shown.current = current;
  return shown.current;
}
