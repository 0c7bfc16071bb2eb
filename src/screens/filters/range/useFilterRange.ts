/*
 * Keeps a draft of a range filter while its sheet is open and writes it to the search on apply.
 * Opening copies the stored range and unit into the draft, so edits left behind by an earlier
 * close are dropped. The row's text is made from the stored value, not from the draft.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { Filter, Unit } from '@/config/schemaTypes';
import { lightImpact } from '@/platform/haptics';
import { applyFilter } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { offeredUnit, rangeText } from './rangeText';

type RangeModal = { visibility: boolean; from?: number; to?: number; unit?: Unit };

export function useFilterRange({ item }: { item: Filter }) {
  const { t } = useTranslation();
  const { filters } = useShownSearch();
  // The range is kept in the filter's first feature. If the filter isn't applied this is
  // undefined, and the sheet opens with empty fields.
  const stored = filters.find(({ filterId }) => filterId === item.id)?.features[0];
  const [rangeModal, setRangeModal] = useState<RangeModal>({ visibility: false });

  const handleOpenRangeModal = () =>
    setRangeModal({
      visibility: true,
      from: stored?.range?.min ?? undefined,
      to: stored?.range?.max ?? undefined,
      unit: offeredUnit(item.units, stored?.unit),
    });

  // when the screen loses focus, this is called for every range filter: a closed sheet must not render again
  const handleCloseRangeModal = useCallback(
    () => setRangeModal((current) => (current.visibility ? { ...current, visibility: false } : current)),
    [],
  );

  const handleSelectUnit = (unit: Unit) => {
    lightImpact();
    setRangeModal((current) => ({ ...current, unit }));
  };

  const handleSelectValue = (value: number | undefined, key: 'from' | 'to') =>
    setRangeModal((current) => ({ ...current, [key]: value }));

  const handleApplyRange = () => {
    const { from: min, to: max } = rangeModal;
    const featureId = item.features?.[0]?.id;
    // A bound of 0 still counts as filled in: from 0 without an upper bound is applied as a range,
    // and only two undefined bounds send an empty list.
    const isEmpty = min === undefined && max === undefined;
    // Closing only schedules a state change, so rangeModal still holds this render's unit below.
    handleCloseRangeModal();
    // Without a feature there is no id to store the range under, so the sheet just closes.
    if (featureId === undefined) return;
    const value = { featureId, optionIds: [], range: { min, max }, unit: rangeModal.unit };
    applyFilter({ filterId: item.id, features: isEmpty ? [] : [value] });
  };

  return {
    rangeModal,
    selectedValue: rangeText(t, item.units, stored),
    handleOpenRangeModal,
    handleCloseRangeModal,
    handleSelectUnit,
    handleSelectValue,
    handleApplyRange,
  };
}
