/*
 * Hides a page whose row had the focus, focuses something outside, and reads the focused element's
 * text after the page is back.
 */
import { act, render, screen } from '@testing-library/react';
import { PageOutOfSight } from './PageOutOfSight';

it('leads whoever comes back to a page to what they left it by, unless a tab has the focus', () => {
  const show = (isOutOfSight: boolean) => (
    <>
      <button type="button" role="tab">
        tab
      </button>
      <button type="button">back</button>
      <PageOutOfSight isOutOfSight={isOutOfSight}>
        <button type="button">row</button>
      </PageOutOfSight>
    </>
  );
  const { rerender } = render(show(false));
  const comeBackBy = (name: string) => {
    // Each round starts with the page in sight: an inert row would refuse the focus and nothing
    // would be remembered.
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
