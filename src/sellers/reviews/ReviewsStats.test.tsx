/*
 * Renders the statistics and the stars, and checks the rounded shares, the summary text and the
 * widths of partly filled stars.
 */
import { screen, within } from '@testing-library/react';
import { render } from '@/testing/render';
import { ReviewStars } from './ReviewStars';
import { ReviewsStats } from './ReviewsStats';
import type { ReviewsStats as Stats } from './reviewModel';

/**
 * `Object.entries` gives string keys, and the component compares them strictly with numbers, hence
 * the conversion.
 */
const histogramOf = (values: Record<number, number>) =>
  Object.entries(values).map(([key, value]) => ({ key: Number(key), value }));

/**
 * Returns null if the component drew nothing. It unmounts before returning, so a test can call it
 * twice without finding two blocks.
 */
const show = (stats: Partial<NonNullable<Stats>>) => {
  const { unmount } = render(
    <ReviewsStats stats={{ median: 0, count: 0, mean: 0, histogram: [], ...stats }} />,
  );
  const block = screen.queryByTestId('reviews-stats');
  const texts = block && {
    rows: within(block)
      .queryAllByText(/%$/)
      .map(({ textContent }) => textContent),
    summary: block.textContent,
  };
  unmount();
  return texts;
};

// One of 8 is 12.5% and seven are 87.5%; both round up, so the shares add up to 101.
test.each([
  ['halves go up', { 1: 1, 5: 7 }, ['13%', '88%']],
  ['a rating that the server leaves out', { 2: 1, 3: 1, 4: 1 }, ['33%', '33%', '33%']],
  ['nobody has rated', { 1: 0, 2: 0 }, ['0%', '0%']],
])('shares: %s', (_, values, rows) => {
  expect(show({ histogram: histogramOf(values) })?.rows).toEqual(rows);
});

test('the median, and the number of reviews with its word', () => {
  expect(show({ median: 4, count: 21 })?.summary).toMatch(/4\.0.*21 recenzii$/);
  expect(show({ median: null })).toBeNull();
});

test.each([
  [4.7, ['21px']],
  [0.5, []],
  [3, []],
])('grade %s cuts a star to %s', (grade, cuts) => {
  const { container } = render(<ReviewStars grade={grade} size={30} />);
  const widths = Array.from(container.querySelectorAll<HTMLElement>('[style*="width"]')).map(
    ({ style }) => style.width,
  );
  // Rounded because 4.7 % 1 is not exactly 0.7 in floating point.
  expect(widths.map((width) => `${Math.round(Number.parseFloat(width))}px`)).toEqual(cuts);
});
