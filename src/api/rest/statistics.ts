import { gql, type TypedDocumentNode } from '@apollo/client';
import type { HostsName } from '@/config/backends';

export type CategorySpending = { categoryName: string; amount: number; percent: number };

/**
 * Category figures come twice, once for the whole answer and once inside each business account, in
 * the same shape. A null `periodDays`, `minDate` or `maxDate` has to be handled, while `fromDate`
 * and `toDate` are typed as present.
 */
type SpendingStats = {
  totalAmount: number;
  categoriesStats: CategorySpending[];
  businessAccountsStats: {
    accountId: string;
    accountLogin: string;
    isOwner: boolean;
    categoriesStats: CategorySpending[];
    totalAmount: number;
  }[];
  periodDays: number | null;
  minDate: string | null;
  maxDate: string | null;
  fromDate: string;
  toDate: string;
};

/** `host` is a variable here, not in the context: only then has the request that backend's headers. */
type OnMarketplace = { host: HostsName.marketplace };

/**
 * Both dates are required even when `periodDays` is given.
 */
export const GET_USER_STATISTIC: TypedDocumentNode<
  { spendingStats: SpendingStats | null },
  OnMarketplace & { businessAccountIds: string[]; periodDays?: number; fromDate: string; toDate: string }
> = gql`
  query spendingStats($businessAccountIds: [ID!]!, $periodDays: Int, $fromDate: Date!, $toDate: Date!) {
    spendingStats(
      businessAccountIds: $businessAccountIds
      periodDays: $periodDays
      fromDate: $fromDate
      toDate: $toDate
    ) {
      totalAmount
      categoriesStats {
        categoryName
        amount
        percent
      }
      businessAccountsStats {
        accountId
        accountLogin
        isOwner
        categoriesStats {
          categoryName
          amount
          percent
        }
        totalAmount
      }
      periodDays
      minDate
      maxDate
      fromDate
      toDate
    }
  }
`;

export const GET_BUSINESS_ACCOUNTS: TypedDocumentNode<
  {
    /**
     * Null has to be handled before `accounts` is read.
     */
    businessAccounts: {
      id: string;
      accounts: { id: string; isOwner: boolean; login: string; walletBalance: number }[];
      totalCount: number;
    } | null;
  },
  OnMarketplace
> = gql`
  query BusinessAccounts {
    businessAccounts {
      id
      accounts {
        id
        isOwner
        login
        walletBalance
      }
      totalCount
    }
  }
`;
