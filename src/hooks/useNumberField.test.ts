/*
 * Types keys into the hook as a text field would, and compares the remaining text with the number
 * that the form has received. The two can differ while typing: "4.9" stays as text while the
 * number is 4.
 */
import { act, renderHook } from '@testing-library/react';
import { useState } from 'react';
import { useNumberField } from './useNumberField';

/** Presses of other keys than digits and marks. */
const BACK = '<';
const DELETE_FIRST = '^';
const TO_FRONT = '{';
const SELECT_ALL = '#';
const LEAVE = '|';

/**
 * `#` and `{` change nothing by themselves: kept in `before`, they decide where the next key goes.
 * The field is read anew for each key, because the hook compares the new text with the one last
 * drawn.
 */
function press(keys: string, field: () => ReturnType<typeof useNumberField>) {
  let before = '';
  for (const key of keys) {
    const { value, onChangeText, onBlur } = field();
    if (key === LEAVE) act(onBlur);
    else if (key === BACK) act(() => onChangeText(value.slice(0, -1)));
    else if (key === DELETE_FIRST) act(() => onChangeText(value.slice(1)));
    else if (before === TO_FRONT) act(() => onChangeText(key + value));
    else if (![SELECT_ALL, TO_FRONT].includes(key))
      act(() => onChangeText(before === SELECT_ALL ? key : value + key));
    before = key;
  }
}

// In "4.9|900" leaving the field drops the typed text, so the digits follow the 4 and make 4900.
// In "1000^{2" the zeros left after deleting the 1 are kept, so a 2 in front makes 2000.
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
  ['1000^{2', '2000', 2000],
  ['105^{2', '205', 205],
  ['1000^<<', '0', 0],
  ['100^5', '5', 5],
])('the keys %s leave "%s" in a whole number\'s field, which counts as %d', (keys, text, number) => {
  const { result } = renderHook(() => {
    const [value, onChange] = useState<number>();
    return { ...useNumberField({ value, onChange }), number: value };
  });
  press(keys, () => result.current);
  expect(result.current).toMatchObject({ value: text, number });
});

// Deleting the 1 of "10" would leave a single 0, which is ignored, so 10 stays. After "1000^<" the
// text is "00": the next deletion also leaves a single 0, but now the field is emptied.
test.each([
  ['0', '', undefined],
  ['10^', '10', 10],
  ['1000^{2', '2000', 2000],
  ['1000^<<', '', undefined],
])('where no number begins with a zero, the keys %s leave "%s", which counts as %j', (keys, text, number) => {
  const { result } = renderHook(() => {
    const [value, onChange] = useState<number>();
    return { ...useNumberField({ value, onChange, takesZero: false }), number: value };
  });
  press(keys, () => result.current);
  expect(result.current).toMatchObject({ value: text, number });
});
