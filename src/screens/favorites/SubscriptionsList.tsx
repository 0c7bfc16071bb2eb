/*
 * Lays out a page of subscriptions: the actions for selected rows, the paged list and any children
 * after it. The same list object goes to the actions bar and to PagedList, so both work on the
 * same rows. Callers supply the row's look and the texts.
 */
import type { ComponentProps, ReactNode } from 'react';
import styled from 'styled-components/native';
import { PagedList } from '@/components/list/PagedList';
import { SELECTION_BAR_HEIGHT } from '@/components/selection/SelectionBar';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { SubscriptionsMultiActionsBar } from './SubscriptionsMultiActionsBar';
import type { Subscription, SubscriptionPages } from './subscriptions';

/**
 * The list is left out of the bar's props and declared again with the row type, so that renderRow
 * and list agree on it.
 */
type Props<Row extends Subscription> = Pick<
  ComponentProps<typeof PagedList<Row>>,
  'renderRow' | 'emptyText'
> &
  Omit<ComponentProps<typeof SubscriptionsMultiActionsBar>, 'list'> & {
    list: SubscriptionPages<Row>;
    children?: ReactNode;
  };

/**
 * Defined outside the component, so the list gets the same function on each render.
 */
const keyOf = ({ id }: Subscription) => String(id);

/** Saved searches or followed sellers, with the actions for selected ones. */
export const SubscriptionsList = <Row extends Subscription>({
  list,
  renderRow,
  emptyText,
  children,
  ...bar
}: Props<Row>) => (
  <Page>
    <SubscriptionsMultiActionsBar list={list} {...bar} />
    <PagedList
      list={list}
      renderRow={renderRow}
      keyOf={keyOf}
      skeletons={<LoadingIndicator size="large" />}
      loadingFooter={<LoadingIndicator size="small" />}
      emptyText={emptyText}
      showsErrorOverRows
      refreshing={false}
      topRoom={16}
      bottomRoom={SELECTION_BAR_HEIGHT}
    />
    {children}
  </Page>
);

const Page = styled.View`
  flex: 1;
`;
