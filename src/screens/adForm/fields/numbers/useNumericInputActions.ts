import type { PriceValue } from '@/config/adFormTypes';
import { ControlType, FeatureType, PriceMode } from '@/config/schemaTypes';
import { useTypedNumber } from '@/hooks/useTypedNumber';
import type { FieldProps } from '../../types';
import { useFieldController } from '../useFieldController';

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

  const amount = Math.max(0, Number(shown.value) || 0);
  const number = useTypedNumber({
    value: amount,
    decimals: isFloat ? 1 : 0,
    takesZero: isFloat,
    onChange: (typed) => change({ value: Math.min(typed ?? 0, validator.range.max || MAX_NUMBER) }),
  });

  const payment = useTypedNumber({
    value: shown.down_payment,
    onChange: (typed) => change({ down_payment: typed ?? 0 }),
  });

  return {
    isPriceField,
    isFixPriceMode: !isPriceField || shown.mode === PriceMode.PmFixed,
    priceMode: shown.mode,
    selectedUnit: shown.unit,
    number: {
      ...number,
      onBlur: () => {
        number.onBlur();
        leave();
      },
    },
    validationError: formError?.type === 'measurement' ? undefined : formError?.message,
    bargain: !!shown.bargain,
    downPayment: { ...payment, value: payment.value || (shown.down_payment === 0 ? '0' : '') },
    change,
    toggleBargain: () => change({ bargain: !shown.bargain }),
  };
}
