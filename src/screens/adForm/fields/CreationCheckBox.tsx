/*
 * Draws a yes-or-no feature as a row with a switch. The value lives in the form under the
 * feature's id, and pressing the row or its switch writes the opposite back.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import type { FieldProps } from '../types';
import { useFieldController } from './useFieldController';

export const CreationCheckBox = memo(function CreationCheckBox({ field, form }: FieldProps) {
  const { value, formError, onFormFieldChange } = useFieldController<boolean>(
    form,
    `${field.feature.id}.value`,
  );
  // An unset value counts as off, so the first press gives true and the next one false.
  const toggle = () => onFormFieldChange(value !== true);

  return (
    <Row>
      <FilterItemButton
        title={field.title}
        isRequired={field.validator.required}
        error={formError?.message}
        action={toggle}
        switcherAction={toggle}
        switcherValue={value === true}
      />
    </Row>
  );
});

const Row = styled.View`
  margin-bottom: 8px;
`;
