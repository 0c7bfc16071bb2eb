/*
 * Shows a range filter as a row with its chosen range as text, and a modal in which that range is
 * edited. Both parts share the state of one useFilterRange call: the row opens the modal, and the
 * unit chips and inputs change the draft. The header button and a submit in either input apply it,
 * while closing leaves the search as it was.
 */
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import CustomModal from '@/components/windows/CustomModal';
import type { Filter } from '@/config/schemaTypes';
import { RangeSelectorHeader } from './RangeSelectorHeader';
import { RangeSelectorInputs } from './RangeSelectorInputs';
import { RangeSelectorUnits } from './RangeSelectorUnits';
import { useFilterRange } from './useFilterRange';

/** The row of a range filter, with the sheet that it is edited in. */
export function FilterRange({ item }: { item: Filter }) {
  const range = useFilterRange({ item });
  const { rangeModal, handleCloseRangeModal } = range;
  const title = item.title?.translated ?? '';
  // One unit goes to the inputs, two or more become chips, and with none neither shows a unit.
  const units = item.units ?? [];

  return (
    <>
      <FilterItemButton
        title={title}
        expandable
        selectedItems={range.selectedValue}
        action={range.handleOpenRangeModal}
      />
      <CustomModal
        name={title}
        modalVisibility={rangeModal.visibility}
        onCloseAction={handleCloseRangeModal}
        hasOwnCloseButton
      >
        <RangeSelectorHeader
          title={title}
          handleCloseRangeModal={handleCloseRangeModal}
          handleApplyRange={range.handleApplyRange}
        />
        {units.length > 1 && (
          <RangeSelectorUnits
            units={units}
            selectedUnit={rangeModal.unit}
            handleSelectUnit={range.handleSelectUnit}
          />
        )}
        <RangeSelectorInputs
          from={rangeModal.from}
          to={rangeModal.to}
          unit={units.length === 1 ? units[0] : undefined}
          handleSelectValue={range.handleSelectValue}
          handleApplyRange={range.handleApplyRange}
        />
      </CustomModal>
    </>
  );
}
