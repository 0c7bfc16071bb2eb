/*
 * Renders the separator for pairs of neighbouring messages and compares its whole text, where the
 * date and the advert's title follow each other without a space.
 */
import type { ChatMessage } from '@/api/rest/chat';
import { render } from '@/testing/render';
import { DateSeparator } from './DateSeparator';

/**
 * Noon in local time, in seconds like `sentAt`. Thirteen hours earlier is 23:00 on 4 March, one
 * hour earlier is still the same day.
 */
const noon = new Date(2026, 2, 5, 12).getTime() / 1000;
const HOUR = 3600;

const message = (sentAt: number, topic: object | null = null) => ({ sentAt, topic }) as ChatMessage;
const car = { id: '7', title: 'BMW &amp; remorcă' };

test.each([
  ['the first message of all', message(noon), undefined, true, '05 martie'],
  ['the oldest one that is loaded', message(noon, car), undefined, false, ''],
  [
    'a new day about an advert',
    message(noon, car),
    message(noon - 13 * HOUR),
    false,
    '05 martieBMW & remorcă',
  ],
  ['an advert on the same day', message(noon, car), message(noon - HOUR), false, 'BMW & remorcă'],
  ['an empty topic on the same day', message(noon, {}), message(noon - HOUR), false, ''],
])('above %s', (_, currentItem, nextItem, isFirstEverMessage, text) => {
  const { container } = render(<DateSeparator {...{ currentItem, nextItem, isFirstEverMessage }} />);
  expect(container.textContent).toBe(text);
  // With nothing to show there must be no element, as an empty line would still draw its border.
  expect(container.childElementCount).toBe(text ? 1 : 0);
});
