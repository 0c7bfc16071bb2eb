/*
 * Collects the rows, counters, selection and dialog state for the screen of one tab. The route
 * name picks the tab and useOwnAdverts supplies its adverts. The selection lives in reactive
 * variables that the tabs share, so a hidden tab reports an empty one and leaves the shared one
 * alone. Deletion takes two steps: onRemoveItem stores the id and asks, then onRemoveConfirm
 * deletes.
 */
import { useReactiveVar } from '@apollo/client';
import { useNavigationState } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import { useOpenRow } from '@/components/rows/SwipedRow';
import type { ScreenNamesEnum } from '@/config/screenNames';
import { useAdvertStates } from '@/ownAdverts/useAdvertStates';
import { adsMultiActionIds, multiactionState, selectAdverts } from '@/state/paidServices';
import { ownTabs } from './ownTabs';
import { useOwnAdverts } from './useOwnAdverts';

/**
 * One constant array, so that a hidden tab passes on the same reference at each render.
 */
const NO_IDS: string[] = [];

export function useMyAdsProps({ routeName }: { routeName: ScreenNamesEnum }) {
  const tab = ownTabs.find(({ route }) => route === routeName) ?? ownTabs[0]!;
  // The selector returns a boolean, so a navigation change re-renders this tab only when its
  // visibility flips.
  const isShown = useNavigationState(({ routes, index }) => routes[index]?.name === routeName);
  // only the visible tab re-renders when the selection changes
  const multi = useReactiveVar(multiactionState) && isShown;
  const selection = useReactiveVar(adsMultiActionIds);
  const multiActionIds = isShown ? selection : NO_IDS;
  const { list, counters } = useOwnAdverts(tab, isShown);
  const { remove } = useAdvertStates();
  const ref = useOpenRow();
  const [adToRemove, setAdToRemove] = useState('');
  const [confirmRemoveVisibility, setConfirmRemoveVisibility] = useState(false);
  const [menuAd, setMenuAd] = useState('');
  const [openActions, setOpenActions] = useState(false);
  usePageViewAnalytics(AnalyticsLocationsEnum.ADS);

  const { rows: ads } = list;
  const count = counters?.[tab.counter] ?? 0;

  // deselects adverts that a refresh has removed from the list, since paid services would charge for them
  useEffect(() => {
    // Reads the variables directly, so the effect needs to run only for new rows or a change of
    // visibility. A hidden tab must not get past this line, because its rows differ from those the
    // user selected.
    if (!multiactionState() || !isShown) return;
    const listed = new Set(ads.map(({ id }) => id));
    const selectedIds = adsMultiActionIds();
    // Writes only if a selected advert is gone: with 1 and 2 selected and rows 2 and 3, the
    // selection becomes just 2.
    if (selectedIds.some((id) => !listed.has(id))) selectAdverts(selectedIds.filter((id) => listed.has(id)));
  }, [ads, isShown]);

  const onRemoveItem = useCallback((id: string) => {
    setAdToRemove(id);
    setConfirmRemoveVisibility(true);
  }, []);

  const onPressItemSettings = useCallback((id: string) => {
    // Replaces a selection of several adverts with this one, so that the shared selection and
    // menuAd agree.
    selectAdverts([id]);
    setMenuAd(id);
    setOpenActions(true);
  }, []);

  // An empty menuAd means that the menu was opened for the whole selection.
  const isInMenu = (id: string) => (menuAd ? id === menuAd : multiActionIds.includes(id));

  return {
    list,
    count,
    multi,
    multiActionIds,
    multiActionCounter: `${multiActionIds.length}/${count}`,
    /** The row that is currently swiped open. */
    ref,
    confirmRemoveVisibility,
    setConfirmRemoveVisibility,
    onRemoveItem,
    // Closes the dialog without waiting for the deletion.
    onRemoveConfirm: () => {
      setConfirmRemoveVisibility(false);
      remove([adToRemove]);
    },
    openActions,
    /** The adverts of the menu. Empty after all of them were deleted. */
    selectedAds: openActions ? ads.filter(({ id }) => isInMenu(id)) : [],
    onPressItemSettings,
    openModal: () => setOpenActions(true),
    closeActionModal: () => {
      setOpenActions(false);
      // Without this, a later openModal would show the previous single advert and not the
      // selection.
      setMenuAd('');
    },
  };
}
