import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { useTypedNumber } from './useTypedNumber';

const BACK = '<';

test.each([
  ['99.99', '99'],
  ['1250,50', '1250'],
  ['1250.505', '1250'],
  ['5.000', '5000'],
  ['5.0001', '50001'],
  ['1 500', '1500'],
  [`99.9${BACK}5`, '95'],
])('typed figure by figure, "%s" stands as "%s" in a whole number\'s field', (keys, shown) => {
  const { result } = renderHook(() => {
    const [value, onChange] = useState<number>();
    return useTypedNumber({ value, onChange });
  });
  for (const key of keys) {
    const { value, onChangeText } = result.current;
    act(() => onChangeText(key === BACK ? value.slice(0, -1) : value + key));
  }
  expect(result.current.value).toBe(shown);
});
