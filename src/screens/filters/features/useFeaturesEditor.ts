/*
 * Keeps the draft choice of a features editor, toggles features in it, and hands it to the search
 * state on apply.
 */
import { useCallback, useState } from 'react';
import type { Ads_FilterValue, Feature, Filter, FilterOp } from '@/config/schemaTypes';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';
import { lightImpact } from '@/platform/haptics';
import { applyFilter } from '@/state/filters';
import { appliedValues } from '../appliedValues';

export function useFeaturesEditor({ id: filterId }: Filter, op?: FilterOp) {
  const leaveScreen = useLeaveScreen();
  // The initializer runs on the first render only, so later changes of the search don't reach an
  // open editor.
  const [chosen, setChosen] = useState<Ads_FilterValue[]>(() => appliedValues(filterId));

  const handlePress = useCallback(({ id: featureId }: Feature) => {
    lightImpact();
    // The length tells whether the feature was chosen: with 4 and 5 chosen, a press on 5 leaves 4,
    // and a press on 6 gives 4, 5, 6.
    setChosen((current) => {
      const others = current.filter((value) => value.featureId !== featureId);
      return others.length < current.length ? others : [...current, { featureId }];
    });
  }, []);

  const handleApplyFilters = () =>
    leaveScreen(() => applyFilter({ filterId, features: chosen, ...(op && { op }) }));

  return { chosen, handlePress, handleBack: () => leaveScreen(), handleApplyFilters };
}
