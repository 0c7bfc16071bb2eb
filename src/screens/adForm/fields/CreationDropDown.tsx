/*
 * Shows a feature whose value is picked from options. The hook supplies the state of the row and
 * the action that opens the options, while this component only lays them out. For an offer type
 * that has been chosen, the matching alerts appear under the row.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import { FeatureType } from '@/config/schemaTypes';
import type { FieldProps } from '../types';
import { CustomAlerts } from './CustomAlerts';
import { type DropDownProps, useDropdownActions } from './useDropdownActions';

type Props = Pick<FieldProps, 'field' | 'form' | 'setValue'> & Pick<DropDownProps, 'customFieldName'>;

/** A row with the chosen option. Pressing it opens the page of options. */
export const CreationDropDown = memo(function CreationDropDown(props: Props) {
  // The other props aren't read here but must reach the hook, so the whole object is passed on,
  // customFieldName included.
  const { field } = props;
  const { isDisabled, isLoading, validationError, selectedFeatureId, selectedValue, handleExpand } =
    useDropdownActions(props);

  return (
    <Row>
      <FilterItemButton
        expandable
        testId="adForm-field-measurement"
        title={field.title}
        selectedItems={selectedValue}
        isRequired={field.validator.required}
        error={validationError}
        disabled={isDisabled}
        isLoading={isLoading}
        action={handleExpand}
      />
      {field.feature.type === FeatureType.FeatureOfferType && !!selectedFeatureId && (
        <CustomAlerts offerType={selectedFeatureId} />
      )}
    </Row>
  );
});

const Row = styled.View`
  margin-bottom: 11px;
`;
