import { useState } from 'react';
import { isUncounted, readTypedNumber, typedPart } from '@/config/utils/typedNumber';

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
  const isTyped = typed !== undefined && readTypedNumber(typed, decimals) === (value ?? undefined);
  const counted = value ? String(value) : '';

  /** Typed figure by figure, "99.99" and "5.000" are what they are when pasted: neither 9999 nor 5. */
  const withUncounted = (text: string) =>
    isTyped && isUncounted(typed) && text.startsWith(counted) ? typed + text.slice(counted.length) : text;

  return {
    value: isTyped && decimals > 0 ? typed : counted,
    onChangeText: (text: string) => {
      const whole = decimals > 0 ? text : withUncounted(text);
      setTyped(typedPart(whole, decimals));
      onChange(readTypedNumber(whole, decimals));
    },
    onBlur: () => setTyped(undefined),
    keyboardType: decimals > 0 ? ('decimal-pad' as const) : ('number-pad' as const),
  };
}
