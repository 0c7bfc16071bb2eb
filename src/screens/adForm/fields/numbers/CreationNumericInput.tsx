/*
 * Draws a numeric field of the advert form and, for prices, the controls around it. The state
 * comes from useNumericInputActions, and mode and unit go back through its single change function.
 * What is shown depends both on the field's settings and on the chosen mode: the first payment and
 * the bargain switch need a price field that allows them.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { FilterItemButton } from '@/components/buttons/FilterItemButton';
import type { FieldProps } from '../../types';
import { NumberBox } from './NumberBox';
import { PriceMeasurement } from './PriceMeasurement';
import { PriceModeTabs } from './PriceModeTabs';
import { useNumericInputActions } from './useNumericInputActions';

/** A number. A price also has its mode, the first payment and the bargain switch. */
export const CreationNumericInput = memo(function CreationNumericInput(props: FieldProps) {
  // The props are also kept whole, because PriceMeasurement takes them all.
  const { field, form, scroll } = props;
  const { t } = useTranslation();
  // The rest, gathered in chosen, holds the selected mode and unit, the validation error and the
  // bargain state. Outside the fixed price mode the title changes to a "from" price, and the
  // measurement appears if the field has any.
  const { number, downPayment, isPriceField, isFixPriceMode, change, ...chosen } = useNumericInputActions({
    field,
    form,
  });

  return (
    <>
      {isPriceField && (
        <PriceModeTabs
          modes={field.priceModes}
          selected={chosen.priceMode}
          onSelect={(mode) => change({ mode })}
        />
      )}
      <NumberBox
        title={isFixPriceMode ? field.title : t('price_from_title')}
        {...number}
        isRequired={field.validator.required}
        error={chosen.validationError}
        units={field.units}
        selectedUnit={chosen.selectedUnit}
        onSelectUnit={(unit) => change({ unit })}
        testID={`${field.title}-input`}
        scroll={scroll}
      />
      {!isFixPriceMode && field.measurements.length > 0 && <PriceMeasurement {...props} />}
      {isPriceField && field.downPayment && (
        <NumberBox
          title={t('first_payment').replace(': ', '')}
          {...downPayment}
          testID="first_payment-input"
          scroll={scroll}
        />
      )}
      {isPriceField && field.bargain && (
        <Row>
          <FilterItemButton
            title={t('bargain')}
            action={chosen.toggleBargain}
            switcherAction={chosen.toggleBargain}
            switcherValue={chosen.bargain}
          />
        </Row>
      )}
    </>
  );
});

/**
 * Keeps the bargain switch apart from the next field.
 */
const Row = styled.View`
  margin-bottom: 8px;
`;
