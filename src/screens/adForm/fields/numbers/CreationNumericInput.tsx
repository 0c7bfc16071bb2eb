import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import type { FieldProps } from '../../types';
import { NumberBox } from './NumberBox';
import { PriceMeasurement } from './PriceMeasurement';
import { PriceModeTabs } from './PriceModeTabs';
import { useNumericInputActions } from './useNumericInputActions';

/** A number, or the price with its mode, bargain and first payment. */
export const CreationNumericInput = memo(function CreationNumericInput(props: FieldProps) {
  const { field, form, scroll } = props;
  const { t } = useTranslation();
  const number = useNumericInputActions({ field, form });
  const { isPriceField, isFixPriceMode, change } = number;

  return (
    <>
      {isPriceField && (
        <PriceModeTabs
          modes={field.priceModes}
          selected={number.priceMode}
          onSelect={(mode) => change({ mode })}
        />
      )}
      <NumberBox
        title={isFixPriceMode ? field.title : t('price_from_title')}
        value={number.inputValueFinal}
        onChangeText={number.handleChangeValue}
        onBlur={number.onBlur}
        isFloat={number.isFloat}
        isRequired={field.validator.required}
        error={number.validationError}
        units={field.units}
        selectedUnit={number.selectedUnit}
        onSelectUnit={(unit) => change({ unit })}
        testID={`${field.title}-input`}
        scroll={scroll}
      />
      {!isFixPriceMode && field.measurements.length > 0 && <PriceMeasurement {...props} />}
      {isPriceField && field.downPayment && (
        <NumberBox
          title={t('first_payment')}
          value={number.downPayment}
          onChangeText={number.handleChangeDownPayment}
          testID="first_payment-input"
          scroll={scroll}
        />
      )}
      {isPriceField && field.bargain && (
        <Row>
          <FilterItemButton
            title={t('bargain')}
            action={number.toggleBargain}
            switcherAction={number.toggleBargain}
            switcherValue={number.bargain}
          />
        </Row>
      )}
    </>
  );
});

const Row = styled.View`
  margin-bottom: 8px;
`;
