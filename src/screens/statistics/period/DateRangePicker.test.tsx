/*
 * Tests the marking of days on its own, and the picker the way a user operates it. The table cases
 * call the marking function directly. The others render a small wrapper that holds the period,
 * open the calendar, tap days by their label and read the result from the field or the checked
 * cells. A shared mock records each saved period and also feeds it back into the wrapper.
 */
import { act, fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';
import { render } from '@/testing/render';
import { lightTheme } from '@/theme/themes';
import { createMarkedDays, type Period } from './createMarkedDays';
import { DateRangePicker } from './DateRangePicker';

const { blue3 } = lightTheme.colors;
const onChange = jest.fn();

function Screen({ period }: { period: Period }) {
  const [values, setValues] = useState(period);
  // Set on each render, which ties the shared mock to the state of the screen now shown. Without
  // it a saved period would be recorded but never reach the field.
  onChange.mockImplementation(setValues);
  return <DateRangePicker values={values} onChange={onChange} minDate="2026-02-10" maxDate="2026-03-11" />;
}

it.each([
  ['either order', '2026-03-09', '2026-03-07', ['2026-03-07', '2026-03-08', '2026-03-09']],
  ['one day', '2026-03-09', '2026-03-09', ['2026-03-09']],
  ['autumn clock', '2026-10-24', '2026-10-27', ['2026-10-24', '2026-10-25', '2026-10-26', '2026-10-27']],
  ['spring clock', '2026-03-28', '2026-03-30', ['2026-03-28', '2026-03-29', '2026-03-30']],
])('marks every day of a period once: %s', (_name, startDate, endDate, days) => {
  const marks = createMarkedDays({ startDate, endDate, theme: lightTheme });

  expect(Object.keys(marks)).toEqual(days);
  expect(Object.values(marks).map(({ startingDay }) => startingDay)).toEqual(days.map((_, i) => i === 0));
  expect(Object.values(marks).map(({ endingDay }) => endingDay)).toEqual(
    days.map((_, i) => i === days.length - 1),
  );
  // Several days share one band colour, while a single day has no band at all.
  expect(new Set(Object.values(marks).map(({ color }) => color))).toEqual(
    new Set([days.length > 1 ? blue3 : undefined]),
  );
});

describe('the picker', () => {
  const press = (name: string | RegExp) => act(() => fireEvent.click(screen.getByRole('button', { name })));
  const tap = (day: RegExp) => act(() => fireEvent.click(screen.getByLabelText(day)));
  const field = () => screen.getByRole('button', { name: /^Perioada/ }).getAttribute('aria-label');
  // Counts only cells of the grid on screen, so days of the period outside it are not included.
  const marked = () => screen.queryAllByRole('checkbox', { checked: true }).length;

  beforeEach(() => {
    // Months count from 0, so today is 20 March 2026, which lies after the latest day allowed.
    jest.useFakeTimers({ now: new Date(2026, 2, 20) });
    onChange.mockClear();
  });
  afterEach(() => jest.useRealTimers());

  // Timers started by opening get a second to finish before anything is tapped. The clock is fake,
  // so no real time passes.
  const open = () => {
    press(/^Perioada/);
    act(() => jest.advanceTimersByTime(1000));
  };

  // After "cancel" the tap on 9 March still counts as the first day, so tapping 3 March completes
  // the period, which is saved in order. Later a lone tap on 4 March is saved as both ends.
  it('takes one tap, or two in either order, and keeps the first one after "cancel"', () => {
    render(<Screen period={{ startDate: '2025-12-28', endDate: '2026-03-03' }} />);
    expect(field()).toBe('Perioada: 28 dec 2025 - 3 mar 2026');

    open();
    tap(/, 9 martie 2026/);
    expect(marked()).toBe(1);
    press('Anulare');
    expect(onChange).not.toHaveBeenCalled();

    open();
    expect(marked()).toBe(1);
    tap(/, 3 martie 2026/);
    press('Gata');
    expect(onChange).toHaveBeenLastCalledWith({ startDate: '2026-03-03', endDate: '2026-03-09' });
    expect(field()).toBe('Perioada: 3 mar - 9 mar 2026');

    open();
    tap(/, 4 martie 2026/);
    press('Gata');
    expect(onChange).toHaveBeenLastCalledWith({ startDate: '2026-03-04', endDate: '2026-03-04' });
    expect(field()).toBe('Perioada: 4 mar 2026');

    // the same day again, which must not count as the first tap of the next period
    open();
    tap(/, 4 martie 2026/);
    press('Gata');
    open();
    tap(/, 6 martie 2026/);
    expect(marked()).toBe(1);
  });

  // 28 February is visible in the March grid, which starts on 23 February. 20 March is today and
  // still disabled, because the limit wins.
  it('enables only days within the limits, also those of neighbouring months', () => {
    render(<Screen period={{ startDate: '2026-03-01', endDate: '2026-03-01' }} />);
    open();
    const isFree = (name: RegExp) => !screen.getByLabelText(name).hasAttribute('aria-disabled');

    expect([/, 11 martie/, /, 12 martie/, /, 20 martie/, /, 28 februarie/].map(isFree)).toEqual([
      true,
      false,
      false,
      true,
    ]);
    press('Luna precedentă');
    expect([/, 9 februarie/, /, 10 februarie/].map(isFree)).toEqual([false, true]);
  });
});
