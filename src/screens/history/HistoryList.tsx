import type { ComponentProps } from 'react';
import { PagedList } from '@/components/list/PagedList';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';

/** The list of each history tab. */
export const HistoryList = <Row,>(props: ComponentProps<typeof PagedList<Row>>) => (
  <PagedList
    threshold={1}
    topRoom={16}
    loadingFooter={<LoadingIndicator size="small" />}
    emptyText="no_history"
    showsErrorOverRows
    refreshing={false}
    {...props}
  />
);
