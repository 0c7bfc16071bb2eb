/*
 * Connects the paged query of events to the shared history list, giving it the row, the key and
 * the test identifier of each event.
 */
import { idOfEvent } from '@/adverts/events/idOfEvent';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { TestIdsEnum } from '@/components/testIds';
import type { EventFragmentFragment } from '@/graphql/generated';
import { HistoryList } from '../HistoryList';
import { EventListItem } from './EventListItem';
import { useEventsProps } from './useEventsProps';

/**
 * Declared outside the component, so the list receives the same function on each render and
 * doesn't see a changed prop.
 */
const renderRow = (event: EventFragmentFragment) => <EventListItem event={event} />;

const testIdOf = (_: EventFragmentFragment, index: number) => `${TestIdsEnum.HISTORY_EVENTS_ITEM}_${index}`;

/** The events of the user's account and adverts. */
export const HistoryEvents = () => (
  <HistoryList
    list={useEventsProps()}
    renderRow={renderRow}
    keyOf={idOfEvent}
    testIdOf={testIdOf}
    skeletons={<LoadingIndicator size="large" />}
    emptyTextWidth={350}
  />
);
