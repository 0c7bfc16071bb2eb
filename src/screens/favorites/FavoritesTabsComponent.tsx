/*
 * Draws the favourites header with the tab buttons and an icon that switches selection on and off
 * for the current tab. Each tab has its own reactive variable, which the icon both reads and
 * changes.
 */
import { type ReactiveVar, useReactiveVar } from '@apollo/client';
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import { MultiActionIcon } from '@/components/selection/MultiActionIcon';
import { Tabs } from '@/components/tabs/Tabs';
import { change } from '@/state/change';
import {
  setMultiActionFavorites,
  setMultiActionSubscriptionsSearch,
  setMultiActionSubscriptionsUser,
} from '@/state/favorites';

/** For each tab, whether its rows are being selected. */
const modes = [setMultiActionFavorites, setMultiActionSubscriptionsSearch, setMultiActionSubscriptionsUser];

export function FavoritesTabsComponent({ state, descriptors, navigation }: MaterialTopTabBarProps) {
  const { t } = useTranslation();
  // Index 0 gives the adverts' flag and index 1 the searches' flag; an index outside the list
  // falls back to the sellers' flag.
  const mode = modes[state.index] ?? setMultiActionSubscriptionsUser;

  // The cleanup runs with the flag of the tab being left, on a tab change as well as on
  // unmounting, so no selection stays open behind another tab.
  useEffect(
    () => () => {
      mode(false);
    },
    [mode],
  );

  return (
    <Header
      pageTitle="favorites"
      tabsComponent={<Tabs name={t('favorites')} {...{ state, descriptors, navigation }} switchable />}
      rightComponent={<FavoritesRight reactiveVarState={mode} />}
    />
  );
}

const FavoritesRight = ({ reactiveVarState }: { reactiveVarState: ReactiveVar<boolean> }) => (
  <MultiActionIcon
    open={useReactiveVar(reactiveVarState)}
    onPress={() => change(reactiveVarState, (isOn) => !isOn)}
  />
);
