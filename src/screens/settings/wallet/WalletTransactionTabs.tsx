/*
 * Sets up the wallet's two tabs, which share one screen component and differ in the `type` they
 * pass to it.
 */
import { type TabScreen, TabScreens } from '@/components/tabs/TabScreens';
import { ScreenNamesEnum } from '@/config/screenNames';
import { Transactions } from './Transactions';
import { TransactionTabs } from './TransactionTabs';

const tabs: TabScreen[] = [
  {
    route: ScreenNamesEnum.INCOMING_TRANSACTIONS,
    title: 'incoming',
    icon: 'entry',
    screen: Transactions,
    params: { type: 'income' },
  },
  {
    route: ScreenNamesEnum.OUTGOING_TRANSACTIONS,
    title: 'outgoing',
    icon: 'output',
    screen: Transactions,
    params: { type: 'outcome' },
  },
];

/**
 * With `none`, going back doesn't switch to the other tab but is left to the navigator around
 * them.
 */
export const WalletTransactionTabs = () => (
  <TabScreens tabs={tabs} TabBar={TransactionTabs} backBehavior="none" />
);
