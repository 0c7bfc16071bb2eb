/*
 * Checks the text for each kind of value: a percentage, an amount from cents, a rounded count, and
 * zero for missing figures.
 */
import { BoosterStatisticsDataEnum as Metric } from '@/config/statistics';
import { formatItemValue } from './formatItemValue';

it.each([
  [3.456, Metric.ctr, '3.46%'],
  [null, Metric.ctr, '0.00%'],
  [1250, Metric.price, '12.50'],
  [12.6, Metric.clicks, '13'],
  [undefined, Metric.impressions, '0'],
])('writes %s as %s: %s', (value, metric, text) => {
  expect(formatItemValue(value, metric)).toBe(text);
});
