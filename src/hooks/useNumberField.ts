import { useState } from 'react';
import { breaksThousands, readTypedNumber, typedPart, zerosLeftOf } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Gets `undefined` for an empty field. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
  /** False for numbers that can't begin with a zero, such as prices: a single 0 is then ignored. */
  takesZero?: boolean;
};

/**
 * The props of a text field for a number. The text stays as typed until the user leaves the field: if "4.9" became "4"
 * at once in a field without decimals, the next digit would make it "40".
 */
export function useNumberField({ value, onChange, decimals = 0, takesZero = true }: Props) {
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
      // the previous text consists of zeros only: empty the field
      else if (/^0+$/.test(text)) change('');
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
