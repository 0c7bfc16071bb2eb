import { useState } from 'react';
import { breaksThousands, readTypedNumber, typedPart, zerosLeftOf } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Undefined stands for an emptied field. A number that isn't taken over leaves the field as it was. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
  /** False where no number begins with a zero, as for a price: a single 0 is then ignored. */
  takesZero?: boolean;
};

/**
 * For a field that takes a number. The text stays as it was typed until the person leaves the field: hidden decimals
 * would join the digits that are typed next, and make 49900 of 4900.
 */
export function useTypedNumber({ value, onChange, decimals = 0, takesZero = true }: Props) {
  const [typed, setTyped] = useState<string>();
  const isCurrent = typed !== undefined && (readTypedNumber(typed, decimals) ?? 0) === (value ?? 0);
  const text = isCurrent ? typed : value ? String(value) : '';

  const change = (next: string) => {
    if (!decimals && breaksThousands(text, next)) return;
    setTyped(zerosLeftOf(text, next) + typedPart(next, decimals));
    onChange(readTypedNumber(next, decimals));
  };

  return {
    value: text,
    onChangeText: (next: string) => {
      if (takesZero || next.trim() !== '0') change(next);
      // the last of several zeros is deleted with the others
      else if (/^0+$/.test(text)) change('');
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
