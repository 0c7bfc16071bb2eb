import { useState } from 'react';
import { readTypedNumber, typedPart } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Undefined stands for an emptied field. A number that isn't taken over leaves the field as it was. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
};

/**
 * A number's field: what stands in it is what counts. A whole number stands there as it was read, without any mark; one
 * with decimals as it was typed, until the person leaves the field.
 */
export function useTypedNumber({ value, onChange, decimals = 0 }: Props) {
  const [typed, setTyped] = useState<string>();
  const isTyped =
    decimals > 0 && typed !== undefined && readTypedNumber(typed, decimals) === (value ?? undefined);

  return {
    value: isTyped ? typed : value ? String(value) : '',
    onChangeText: (text: string) => {
      setTyped(typedPart(text, decimals));
      onChange(readTypedNumber(text, decimals));
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
