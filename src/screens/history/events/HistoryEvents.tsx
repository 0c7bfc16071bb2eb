import { PagedList } from '@/components/list/PagedList';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { TestIdsEnum } from '@/components/testIds';
import type { EventFragmentFragment } from '@/graphql/generated';
import { EventListItem } from './EventListItem';
import { idOf, useEventsProps } from './useEventsProps';

const renderRow = (event: EventFragmentFragment) => <EventListItem event={event} />;

const testIdOf = (_: EventFragmentFragment, index: number) => `${TestIdsEnum.HISTORY_EVENTS_ITEM}_${index}`;

/** What has happened to the person's account and adverts. */
export const HistoryEvents = () => (
  <PagedList
    list={useEventsProps()}
    renderRow={renderRow}
    keyOf={idOf}
    testIdOf={testIdOf}
    threshold={1}
    topRoom={16}
    skeletons={<LoadingIndicator size="large" />}
    foot={<LoadingIndicator size="small" />}
    emptyText="no_history"
    emptyTextWidth={350}
    showsErrorOverRows
    refreshing={false}
  />
);
