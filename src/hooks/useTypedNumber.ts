import { useState } from 'react';
import { breaksThousands, readTypedNumber, typedPart, zerosLeftOf } from '@/config/utils/typedNumber';

type Props = {
  value?: number | null;
  /** Gets `undefined` for an empty field. If the caller ignores the number, the field keeps its text. */
  onChange: (value: number | undefined) => void;
  decimals?: number;
  /** False for numbers that can't begin with a zero, such as prices: a single 0 is then ignored. */
  takesZero?: boolean;
};

/**
 * The state of a number field. The text stays as typed until the user leaves the field: if hidden decimals were removed
 * earlier, the next digits would join the whole part.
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
      // the previous text consists of zeros only: empty the field
      else if (/^0+$/.test(text)) change('');
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
