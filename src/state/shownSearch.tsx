import { useReactiveVar } from '@apollo/client';
import { useFocusEffect } from '@react-navigation/native';
import { createContext, type ReactNode, useContext, useEffect, useMemo, useState } from 'react';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { change } from './change';
import { type FiltersLocalState, filtersLocalState } from './filters';

type Change = (next: (current: FiltersLocalState) => FiltersLocalState) => void;

const ShownSearch = createContext<{ search: FiltersLocalState; changeSearch: Change } | undefined>(undefined);

const searchIds = new Map<string, number | undefined>();

/** Whether two open screens, given by their route keys, show the same search. */
export const showSameSearch = (routeKey: string, otherKey: string) =>
  searchIds.get(routeKey) === searchIds.get(otherKey);

type Props = { route: { key: string; params?: object }; children: ReactNode };

/**
 * Gives a screen its own search: the one that was applied when the user last navigated to it, with all later changes, made
 * here or on other screens of the same search. A search that starts on another screen doesn't affect it, and when the user
 * returns, this one is applied again.
 */
export function SearchOfScreen({ route: { key: routeKey, params }, children }: Props) {
  const applied = useReactiveVar(filtersLocalState);
  const [own, setOwn] = useState(applied);
  const [lastParams, setLastParams] = useState(params);
  // navigating to an open screen gives it new parameters
  const isNavigatedTo = params !== lastParams;
  const search = isNavigatedTo || applied.id === own.id ? applied : own;
  if (search !== own) setOwn(search);
  if (isNavigatedTo) setLastParams(params);

  searchIds.set(routeKey, search.id);
  useEffect(() => () => void searchIds.delete(routeKey), [routeKey]);

  useFocusEffect(
    useEffectEvent(() => {
      if (filtersLocalState().id !== search.id) filtersLocalState(search);
    }),
  );

  const changeSearch = useEffectEvent<Parameters<Change>, void>((next) => {
    if (filtersLocalState().id === search.id) change(filtersLocalState, next);
    else setOwn(next);
  });
  const shown = useMemo(() => ({ search, changeSearch }), [search]);

  return <ShownSearch value={shown}>{children}</ShownSearch>;
}

/** The search of this screen, or the applied one if the screen has none of its own. */
export function useShownSearch(): FiltersLocalState {
  const applied = useReactiveVar(filtersLocalState);
  return useContext(ShownSearch)?.search ?? applied;
}

const changeApplied: Change = (next) => change(filtersLocalState, next);

/** For answers that may arrive while another search is on top. A press changes the applied search, `filtersLocalState`. */
export const useChangeShownSearch = () => useContext(ShownSearch)?.changeSearch ?? changeApplied;
