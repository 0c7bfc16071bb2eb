import type { PriceValue } from '@/config/adFormTypes';
import { ControlType, FeatureType, PriceMode } from '@/config/schemaTypes';
import { useNumberField } from '@/hooks/useNumberField';
import type { FieldProps } from '../../types';
import { useFieldController } from '../useFieldController';

const MAX_NUMBER = 10_000_000;

/** A number with its unit, and a price with its mode too. By default each is the first that the server offers. */
export function useNumericInputActions({ field, form }: Pick<FieldProps, 'field' | 'form'>) {
  const { feature, type, units, priceModes, validator } = field;
  const path = `${feature.id}.value` as const;
  const { value, formError, leave, onFormFieldChange } = useFieldController<PriceValue>(form, path);
  const isPriceField = feature.type === FeatureType.FeaturePrice;
  const isFloat = type === ControlType.ControlTypeTextboxFloat;

  const withDefaults = (stored?: PriceValue | null): PriceValue => ({
    ...stored,
    ...(units.length > 0 && { unit: stored?.unit ?? units[0] }),
    ...(isPriceField && { mode: stored?.mode ?? priceModes[0] ?? PriceMode.PmFixed }),
  });
  const shown = withDefaults(value);

  const change = (members: PriceValue) => {
    // not from `value`: a second quick change comes before the next render
    const next = { ...withDefaults(form.getValues(path)), ...members };
    // the seller may choose the currency first: don't report the missing price yet
    if ('value' in members || next.value) onFormFieldChange(next);
    else form.setValue(path, next, { shouldDirty: true });
  };

  const amount = Math.max(0, Number(shown.value) || 0);
  const number = useNumberField({
    value: amount,
    decimals: isFloat ? 1 : 0,
    takesZero: isFloat,
    onChange: (typed) => change({ value: Math.min(typed ?? 0, validator.range.max || MAX_NUMBER) }),
  });

  const payment = useNumberField({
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
