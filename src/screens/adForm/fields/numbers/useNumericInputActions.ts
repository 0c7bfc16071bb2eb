import type { NumberValue, PriceValue } from '@/config/adFormTypes';
import { ControlType, FeatureType, PriceMode } from '@/config/schemaTypes';
import type { FieldProps } from '../../types';
import { useFieldController } from '../useFieldController';
import { readTyped, shownNumber } from './typedNumber';

const MAX_NUMBER = 10_000_000;

/** A number with all that goes with it. What the person doesn't choose is the first that the server offers. */
export function useNumericInputActions({ field, form }: Pick<FieldProps, 'field' | 'form'>) {
  const { feature, type, units, priceModes, validator } = field;
  const path = `${feature.id}.value` as const;
  const { value, formError, leave, onFormFieldChange } = useFieldController<PriceValue>(form, path);
  const isPriceField = feature.type === FeatureType.FeaturePrice;
  const isFloat = type === ControlType.ControlTypeTextboxFloat;

  const withDefaults = (record?: PriceValue | null): PriceValue => ({
    ...record,
    ...(units.length > 0 && { unit: record?.unit ?? units[0] }),
    ...(isPriceField && { mode: record?.mode ?? priceModes[0] ?? PriceMode.PmFixed }),
  });
  const shown = withDefaults(value);

  const change = (members: PriceValue) => {
    // from the latest record: two quick changes come from one drawing
    const next = { ...withDefaults(form.getValues(path)), ...members };
    // who chooses the currency first hasn't forgotten the price yet
    if ('value' in members || next.value) onFormFieldChange(next);
    else form.setValue(path, next, { shouldDirty: true });
  };

  return {
    isPriceField,
    isFloat,
    isFixPriceMode: !isPriceField || shown.mode === PriceMode.PmFixed,
    priceMode: shown.mode,
    selectedUnit: shown.unit,
    inputValueFinal: shownNumber(shown.value),
    validationError: formError?.type === 'measurement' ? undefined : formError?.message,
    bargain: !!shown.bargain,
    downPayment: String(shown.down_payment ?? ''),
    change,
    toggleBargain: () => change({ bargain: !shown.bargain }),
    handleChangeDownPayment: (text: string) => {
      const payment = Number(text);
      if (payment >= 0) change({ down_payment: payment });
    },
    handleChangeValue: (text: string) => {
      const typed = readTyped(text, { isFloat, max: validator.range.max || MAX_NUMBER });
      if (typed !== undefined) change({ value: typed });
    },
    onBlur: () => {
      const { value: typed } = (form.getValues(path) ?? {}) as NumberValue;
      if (typeof typed === 'string') form.setValue(`${path}.value`, Number(typed));
      leave();
    },
  };
}
