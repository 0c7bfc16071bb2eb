import { useState } from 'react';
import { readTypedNumber, typedPart } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Undefined stands for an emptied field. A number that isn't taken over leaves the field as it was. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
};

/** A number's field: shows what was typed while somebody types, and then the number that was read from it. */
export function useTypedNumber({ value, onChange, decimals = 0 }: Props) {
  const [typed, setTyped] = useState<string>();
  const isTyped = typed !== undefined && readTypedNumber(typed, decimals) === (value ?? undefined);
  // a lone zero begins a number with decimals, and is none elsewhere
  const number = value ? String(value) : '';

  return {
    value: isTyped && (value !== 0 || decimals > 0) ? typed : number,
    onChangeText: (text: string) => {
      setTyped(typedPart(text, decimals));
      onChange(readTypedNumber(text, decimals));
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
