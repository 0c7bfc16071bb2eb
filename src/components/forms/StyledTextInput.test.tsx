import { fireEvent, screen } from '@testing-library/react';
import { render } from '@/testing/render';
import StyledTextInput from './StyledTextInput';

test.each([
  ['goes on where they were', undefined, true],
  ['leaves a field that has done what it is for', () => {}, false],
])('whoever presses Enter %s', (_, onSubmitEditing, isThere) => {
  jest.useFakeTimers();
  render(<StyledTextInput placeholder="price" onSubmitEditing={onSubmitEditing} />);
  const field = screen.getByPlaceholderText('price');
  field.focus();
  fireEvent.keyDown(field, { key: 'Enter' });
  jest.runAllTimers();
  expect(document.activeElement === field).toBe(isThere);
});
