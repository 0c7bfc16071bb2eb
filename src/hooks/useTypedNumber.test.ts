/*
 * Types each case key by key into a field for whole numbers, then compares the text left in it and
 * the number its owner holds. A small parent state closes the loop: the hook reports a number, and
 * gets it back as `value` on the next render.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { useTypedNumber } from './useTypedNumber';

/** Presses of other keys than digits and marks. */
const BACK = '<';
const SELECT_ALL = '#';
const LEAVE = '|';

test.each([
  ['99.99', '99.99', 99],
  ['1250,50', '1250,50', 1250],
  ['5.000', '5.000', 5000],
  ['1 500', '1 500', 1500],
  ['99.9<5', '99.5', 99],
  ['4.9#4900', '4900', 4900],
  ['4.9|', '4', 4],
  ['4.9|900', '4900', 4900],
  ['4.9900', '4.990', 4990],
  ['5.0000', '5.000', 5000],
  ['5.000,50', '5.000,50', 5000],
  ['1.250.000', '1.250.000', 1_250_000],
  ['0.5', '0.5', 0],
  ['05', '5', 5],
])('the keys %s leave "%s" in a whole number\'s field, which counts as %d', (keys, text, number) => {
  const { result } = renderHook(() => {
    const [value, onChange] = useState<number>();
    return { ...useTypedNumber({ value, onChange }), number: value };
  });
  let isSelected = false;
  for (const key of keys) {
    // Read again for each key: the callbacks compare with the text of their own render.
    const { value, onChangeText, onBlur } = result.current;
    if (key === LEAVE) act(onBlur);
    else if (key === BACK) act(() => onChangeText(value.slice(0, -1)));
    else if (key !== SELECT_ALL) act(() => onChangeText(isSelected ? key : value + key));
    // The selection lasts for one key, which replaces the whole text: "4.9#4900" goes on from "4",
    // not "4.94".
    isSelected = key === SELECT_ALL;
  }
  expect(result.current).toMatchObject({ value: text, number });
});
