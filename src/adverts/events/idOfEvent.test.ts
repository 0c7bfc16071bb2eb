/*
 * Two removal events with equal type and date and no advert id must still get different ids.
 */
import type { EventFragmentFragment } from '@/graphql/generated';
import { idOfEvent } from './idOfEvent';

it('tells events apart that happened to several searches at once', () => {
  const event = (ro: string) =>
    ({ type: 'EVENT_TYPE_SUBSCRIPTION_REMOVE', date: 1, title: { ro, ru: ro } }) as EventFragmentFragment;

  expect(idOfEvent(event('Octavia'))).not.toBe(idOfEvent(event('Golf')));
});
