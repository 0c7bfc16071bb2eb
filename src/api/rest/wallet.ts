import { gql, type TypedDocumentNode } from '@apollo/client';

export type WalletTransaction = {
  id: string | number;
  /** Seconds since 1970. */
  time: number;
  /** "in" for money received; anything else was spent. */
  type: string;
  text: string | null;
  products: { text: string }[] | null;
  /** In lei. */
  amount: number;
};

export type PaymentCard = {
  id: string;
  accountId: string | null;
  cardType: string | null;
  cardMask: string | null;
  merchant: string | null;
  type: string | null;
};

/** The balance in lei; `GET_USER_WALLET_BALANCE` gives it in cents. */
export const GET_USER_WALLET_INFO: TypedDocumentNode<
  { walletResponse: { response: { cash: number | null } | null } },
  { token: string }
> = gql`
  query GetWalletCash($token: String!) {
    walletResponse(token: $token)
      @rest(endpoint: "topbar", type: "Cash", path: "/wallet/cash?token={args.token}") {
      response {
        cash
      }
    }
  }
`;

/**
 * Pages are cut by `skip` and `take`: the defaults give the first 25 entries, and `skip: 25` the
 * next ones. The filter's words differ from the values in the entries: "income" here, "in" in
 * `WalletTransaction.type`. `transactions` has no selection of its own, so its entries keep the
 * service's field names.
 */
export const GET_USER_TRANSACTIONS: TypedDocumentNode<
  { walletTransactionsResponse: { response: { transactions: WalletTransaction[] | null } | null } | null },
  { token: string; lang: string; type?: 'income' | 'outcome'; skip?: number; take?: number }
> = gql`
  query GetUserTransactions(
    $token: String!
    $lang: String!
    $type: String = "income"
    $skip: Int = 0
    $take: Int = 25
  ) {
    walletTransactionsResponse(type: $type, skip: $skip, take: $take, token: $token, lang: $lang)
      @rest(
        endpoint: "topbar"
        type: "WalletTransaction"
        path: "/wallet/get_transactions?type={args.type}&skip={args.skip}&take={args.take}&token={args.token}&lang={args.lang}"
      ) {
      response {
        transactions
      }
    }
  }
`;

/**
 * Divide by 100 before showing it beside `GET_USER_WALLET_INFO`: 1250 here is 12.5 there.
 */
export const GET_USER_WALLET_BALANCE: TypedDocumentNode<
  { walletBalance: { cash: number } | null },
  Record<string, unknown>
> = gql`
  query GetUserWalletBalance {
    walletBalance {
      cash
    }
  }
`;

export const GET_USER_CARDS: TypedDocumentNode<
  { getPaymentTokens: { tokens: PaymentCard[] | null } | null },
  { input: { id: string } }
> = gql`
  query getPaymentTokens($input: GetRequest!) {
    getPaymentTokens(input: $input) {
      tokens {
        id
        accountId: account_id
        cardType: card_type
        cardMask: card_mask
        merchant
        type
      }
    }
  }
`;

/**
 * `input` is a bare string, unlike the object that `GET_USER_CARDS` takes. A null answer or a
 * false `success` arrives as data rather than as an error, so the caller has to check it.
 */
export const DELETE_USER_CREDIT_CARD: TypedDocumentNode<
  { deleteCardToken: { success: boolean } | null },
  { input: string }
> = gql`
  mutation deleteCardToken($input: String!) {
    deleteCardToken(input: $input) {
      success
    }
  }
`;
