/*
 * Checks when a tooltip may appear and what is stored afterwards. Each row puts a record into
 * storage, renders the hook at a fixed time, and compares the visibility and the record that
 * remains.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { TooltipKeysEnum, thirtyDaysInMilliseconds } from '@/components/onboarding/tooltipConstants';
import { secureStorage } from '@/platform/secureStorage';
import { type TooltipRules, useTooltip } from './useTooltip';

const tooltipKey = TooltipKeysEnum.SEARCH_CATEGORY;
const now = 1_800_000_000_000;
/**
 * The stored record: the number of showings, and the time of the last one as an age before now.
 */
const shown = (count: number, ago: number) => JSON.stringify({ count, timestamp: now - ago });
const day = 24 * 60 * 60 * 1000;

// A fixed clock makes the written timestamp exact, so records can be compared as strings.
beforeEach(() => jest.spyOn(Date, 'now').mockReturnValue(now));

// An age of 400 days rules out the waiting time as the reason for staying hidden. A count of 0
// means the default limit of three: 2 becomes 3. Unlimited showings leave the record as it was.
it.each<[string, string | null, Partial<TooltipRules>, boolean, string | null]>([
  ['for the first time', null, {}, true, shown(1, 0)],
  ['after 29 days', shown(1, 29 * day), {}, false, shown(1, 29 * day)],
  ['after exactly 30 days', shown(1, thirtyDaysInMilliseconds), {}, true, shown(2, 0)],
  ['after three showings', shown(3, 400 * day), {}, false, shown(3, 400 * day)],
  ['once only', shown(1, 400 * day), { conditions: { count: 1 } }, false, shown(1, 400 * day)],
  ['with the default limit', shown(2, 400 * day), { conditions: { count: 0 } }, true, shown(3, 0)],
  ['without a limit', shown(3, 0), { unlimitedShows: true }, true, shown(3, 0)],
  ['with an unreadable count', '{', {}, false, '{'],
])('%s', async (_, stored, rules, isShown, storedThen) => {
  // Storage is shared by the rows, so a row without a record has to remove the previous one.
  await (stored ? secureStorage.setItem(tooltipKey, stored) : secureStorage.removeItem(tooltipKey));

  const { result } = renderHook(() => useTooltip({ tooltipKey, ...rules }));
  // A tooltip that stays hidden gives nothing to wait for, so one timer turn lets the hook finish
  // reading.
  if (isShown) await waitFor(() => expect(result.current.visibility).toBe(true));
  else await new Promise((resolve) => setTimeout(resolve));

  expect(result.current.visibility).toBe(isShown);
  expect(await secureStorage.getItem(tooltipKey)).toBe(storedThen);
});
