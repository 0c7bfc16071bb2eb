/*
 * Checks that Enter leaves the focus in a field without `onSubmitEditing` and takes it away when a
 * handler is given.
 */
import { fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import StyledTextInput from './StyledTextInput';

test.each([
  ['keeps the focus in a field', undefined, true],
  ['leaves a field that has an action for it', () => {}, false],
])('Enter %s', (_, onSubmitEditing, isFocused) => {
  jest.useFakeTimers();
  render(<StyledTextInput placeholder="price" onSubmitEditing={onSubmitEditing} />);
  const field = screen.getByPlaceholderText('price');
  field.focus();
  fireEvent.keyDown(field, { key: 'Enter' });
  // Runs whatever was put off by a timer before the focus is compared.
  jest.runAllTimers();
  expect(document.activeElement === field).toBe(isFocused);
});
