import { useState } from 'react';
import { breaksThousands, readTypedNumber, typedPart } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Undefined stands for an emptied field. A number that isn't taken over leaves the field as it was. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
};

/**
 * For a field that takes a number. The text stays as it was typed until the person leaves the field: hidden decimals
 * would join the digits that are typed next, and make 49900 of 4900.
 */
export function useTypedNumber({ value, onChange, decimals = 0 }: Props) {
  const [typed, setTyped] = useState<string>();
  const isCurrent = typed !== undefined && readTypedNumber(typed, decimals) === (value ?? undefined);
  const text = isCurrent ? typed : value ? String(value) : '';

  return {
    value: text,
    onChangeText: (next: string) => {
      if (!decimals && breaksThousands(text, next)) return;
      setTyped(typedPart(next, decimals));
      onChange(readTypedNumber(next, decimals));
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
