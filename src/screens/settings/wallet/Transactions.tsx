/*
 * Lists the wallet's payments in one direction. The route's name gives access to the tab's
 * parameters, their `type` selects the payments in `useTransactions`, and the resulting list goes
 * to `PagedList`, which also shows the loading and empty states.
 */
import type { WalletTransaction } from '@/api/rest/wallet';
import { PagedList } from '@/components/list/PagedList';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import type { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { TransactionItem } from './TransactionItem';
import { useTransactions } from './useTransactions';

type Tab = ScreenNamesEnum.INCOMING_TRANSACTIONS | ScreenNamesEnum.OUTGOING_TRANSACTIONS;

const keyOf = ({ id }: WalletTransaction) => String(id);

/**
 * Defined outside the component, like `keyOf`, so the list gets the same function on each render.
 */
const renderRow = (item: WalletTransaction) => <TransactionItem item={item} />;

export function Transactions({ route }: { route: { name: Tab } }) {
  // Without the parameter, a tab shows incoming payments.
  const { type = 'income' } = useScreenParams(route.name);
  const { list, isPulled } = useTransactions(type);

  return (
    <PagedList
      list={list}
      renderRow={renderRow}
      keyOf={keyOf}
      threshold={0.2}
      gap={20}
      topRoom={16}
      skeletons={<LoadingIndicator size="large" />}
      loadingFooter={<LoadingIndicator size="small" />}
      emptyText="list_empty"
      showsErrorOverRows
      refreshing={isPulled}
    />
  );
}
