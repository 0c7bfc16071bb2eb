/*
 * Holds the chosen account and period, and turns two queries and the wallet's cash into plain
 * props for the statistics view. Changing the account or the period changes the variables of the
 * spending query, which then asks the server again. The list of business accounts is requested
 * only for users on a business plan; everyone else gets a list of one, themselves.
 */
import { useQuery } from '@apollo/client';
import { useState } from 'react';
import { useWalletCash } from '@/account/useWalletCash';
import { GET_BUSINESS_ACCOUNTS, GET_USER_STATISTIC } from '@/api/rest/statistics';
import { HostsName } from '@/config/backends';
import { useAuth } from '@/platform/account/auth';
import { statisticsDays } from '../dates';
import type { Period } from '../period/createMarkedDays';
import { categoriesToShow } from './categoriesToShow';

/**
 * Compared exactly; a user without a plan is not a business.
 */
const BUSINESS_PLANS = ['premium', 'pro', 'enterprise'];

const host = HostsName.marketplace as const;

/** Spending on services: at first the user's own, in the seven days until yesterday. */
export function useStatisticsProps() {
  const { currentUser } = useAuth();
  const isBusiness = BUSINESS_PLANS.includes(currentUser?.businessPlan ?? '');
  // The function itself is passed, so React calls it on the first render only and the dates stay
  // the same while the screen is mounted.
  const [{ sevenDaysAgoDate, yesterdayDate }] = useState(statisticsDays);
  const [accountId, changeBusinessAccount] = useState(currentUser?.id ?? '');
  const [period, changePeriod] = useState<Period>({ startDate: sevenDaysAgoDate, endDate: yesterdayDate });

  const spending = useQuery(GET_USER_STATISTIC, {
    variables: {
      businessAccountIds: [accountId],
      host,
      fromDate: period.startDate,
      toDate: period.endDate,
    },
    // without `needs`, a missing answer would look like no spending
    context: { needs: 'spendingStats' },
    fetchPolicy: 'network-only',
  });
  // While this is skipped, `data` is undefined and the list below falls back to `own`.
  const business = useQuery(GET_BUSINESS_ACCOUNTS, {
    variables: { host },
    fetchPolicy: 'network-only',
    skip: !isBusiness,
  });
  const { cash } = useWalletCash();

  // if the business accounts fail to load, the user still sees their own spending
  const own = { id: currentUser?.id ?? '', login: currentUser?.login ?? '', walletBalance: cash };
  const accounts = business.data?.businessAccounts?.accounts ?? [own];
  // Undefined until an answer arrives. The total then reads 0, so check `loading` and `error`
  // before showing it as no spending.
  const stats = spending.data?.spendingStats;
  return {
    loading: spending.loading || business.loading,
    error: spending.error,
    refetch: spending.refetch,
    isBusiness,
    accountId,
    accountsItems: accounts.map(({ id, login }) => ({ value: id, text: login })),
    changeBusinessAccount,
    period,
    changePeriod,
    maxDate: yesterdayDate,
    categories: categoriesToShow(stats?.categoriesStats),
    totalAmount: stats?.totalAmount ?? 0,
    remainMoney: accounts.find(({ id }) => id === accountId)?.walletBalance,
  };
}
