import { useReactiveVar } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { change } from './change';
import { type FiltersLocalState, filtersLocalState } from './filters';

type Change = (next: (current: FiltersLocalState) => FiltersLocalState) => void;

const ShownSearch = createContext<{ search: FiltersLocalState; changeSearch: Change } | undefined>(undefined);

const searchIds = new Map<string, number | undefined>();

/** Whether two open screens, known by the keys of their routes, show one search. */
export const showSameSearch = (routeKey: string, otherKey: string) =>
  searchIds.get(routeKey) === searchIds.get(otherKey);

type Props = { route: { key: string; params?: object }; children: ReactNode };

/**
 * Round a screen that shows or edits a search: the one that was applied when it was last led to, with all that is changed
 * in it since, here or on other screens of the same search. Another search leaves the screen alone, and whoever comes
 * back goes on with its own.
 */
export function SearchOfScreen({ route: { key: routeKey, params }, children }: Props) {
  const applied = useReactiveVar(filtersLocalState);
  const [kept, keep] = useState(applied);
  const [ledWith, setLedWith] = useState(params);
  const isLedAnew = params !== ledWith;
  const search = isLedAnew || applied.id === kept.id ? applied : kept;
  if (search !== kept) keep(search);
  if (isLedAnew) setLedWith(params);

  searchIds.set(routeKey, search.id);
  useEffect(() => () => void searchIds.delete(routeKey), [routeKey]);

  useFocusEffect(
    useEffectEvent(() => {
      if (filtersLocalState().id !== search.id) filtersLocalState(search);
    }),
  );

  const changeSearch = useEffectEvent<Parameters<Change>, void>((next) => {
    if (filtersLocalState().id === search.id) change(filtersLocalState, next);
    else keep(next);
  });
  const shown = useMemo(() => ({ search, changeSearch }), [search]);

  return <ShownSearch value={shown}>{children}</ShownSearch>;
}

/** The search of this screen. Where a screen has none of its own, the one that is applied. */
export function useShownSearch(): FiltersLocalState {
  const applied = useReactiveVar(filtersLocalState);
  return useContext(ShownSearch)?.search ?? applied;
}

const changeApplied: Change = (next) => change(filtersLocalState, next);

/** For answers that may come while another search is in front: what a press changes is the applied search. */
export const useChangeShownSearch = () => useContext(ShownSearch)?.changeSearch ?? changeApplied;
