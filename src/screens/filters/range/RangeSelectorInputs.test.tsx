/*
 * Checks what the range inputs show and report after a series of text changes that ends in a zero
 * or an empty field. Sheet holds the values as a parent would and copies them to a shared
 * variable, which the test reads.
 */
import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { render } from '@/testing/render';
import { RangeSelectorInputs } from './RangeSelectorInputs';

type Range = { from?: number; to?: number };

let range: Range;

function Sheet() {
  const [typed, setTyped] = useState<Range>({});
  range = typed;
  return (
    <RangeSelectorInputs
      {...typed}
      handleSelectValue={(value, key) => setTyped((current) => ({ ...current, [key]: value }))}
      handleApplyRange={() => {}}
    />
  );
}

// In "from", 100, 00, 0 ends as undefined, but a single 0 typed into the empty field is reported
// as 0 and stays hidden.
test.each([
  ['de la', 'from', ['100', '00', '0'], '', undefined],
  ['de la', 'from', ['10', '0'], '', undefined],
  ['de la', 'from', ['0'], '', 0],
  ['pîna la', 'to', ['100', '00', '0'], '0', 0],
] as const)('in "%s" the texts %s %j leave "%s"', (placeholder, key, texts, shown, value) => {
  render(<Sheet />);
  const field = screen.getByPlaceholderText<HTMLInputElement>(placeholder);
  for (const text of texts) fireEvent.change(field, { target: { value: text } });
  expect(field.value).toBe(shown);
  expect(range[key]).toBe(value);
});
