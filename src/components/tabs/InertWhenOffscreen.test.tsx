/*
 * Sends the focus from a page to a button outside it while the page is hidden, then checks who
 * holds it once the page returns.
 */
import { act, render, screen } from '@testing-library/react';
import { InertWhenOffscreen } from './InertWhenOffscreen';

it('restores the focus in a page that is shown again, unless a tab has the focus', () => {
  const show = (isOffscreen: boolean) => (
    <>
      <button type="button" role="tab">
        tab
      </button>
      <button type="button">back</button>
      <InertWhenOffscreen isOffscreen={isOffscreen}>
        <button type="button">row</button>
      </InertWhenOffscreen>
    </>
  );
  const { rerender } = render(show(false));
  const comeBackBy = (name: string) => {
    // The row can take the focus only while its page isn't inert, and that focus is what the
    // component remembers.
    rerender(show(false));
    act(() => screen.getByText('row').focus());
    rerender(show(true));
    act(() => screen.getByText(name).focus());
    rerender(show(false));
    return document.activeElement?.textContent;
  };
  expect(comeBackBy('back')).toBe('row');
  expect(comeBackBy('tab')).toBe('tab');
});
