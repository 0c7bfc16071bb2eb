import { gql, type TypedDocumentNode } from '@apollo/client';

type DeletionRequest = { accountId: string | null; state: string | null; processedBy: string | null };

/**
 * The server calls the first field id. Each selection of an account has to rename it to userId to
 * fit this type.
 */
export type GroupAccount = { userId: string; login: string; avatar: string | null };

export const GET_USER_ACCOUNT_DELETION_STATUS: TypedDocumentNode<
  { deletionAccountRequest: DeletionRequest | null },
  { input: { accountId: string; initialRequestDate: null } }
> = gql`
  query deletionAccountRequest($input: AccountDeletionRequestInput!) {
    deletionAccountRequest(input: $input) {
      accountId
      state
      processedBy
    }
  }
`;

/**
 * Takes no variables, so the request names no account. The answer has the same fields as the
 * deletion status above.
 */
export const SEND_DELETE_ACCOUNT_REQUEST: TypedDocumentNode<
  { deleteAccount: DeletionRequest | null },
  Record<string, never>
> = gql`
  mutation deleteAccount {
    deleteAccount {
      accountId
      processedBy
      state
    }
  }
`;

export const GET_BUSINESS_SUBSCRIPTIONS: TypedDocumentNode<
  {
    accountSubscriptionInfo: {
      isParent: boolean | null;
      parentAccount: GroupAccount | null;
      account: GroupAccount | null;
      subscription: { isActive: boolean | null; plan: string | null } | null;
      /**
       * Both the list and its entries may be null, so filter the entries before reading a login.
       */
      subscribers: (GroupAccount | null)[] | null;
    } | null;
  },
  Record<string, never>
> = gql`
  query accountSubscriptionInfo {
    accountSubscriptionInfo {
      isParent
      parentAccount {
        userId: id
        login
        avatar
      }
      account {
        userId: id
        login
        avatar
      }
      subscription: business_subscription {
        isActive: active
        plan
      }
      subscribers {
        userId: id
        login
        avatar
      }
    }
  }
`;

/**
 * The keys of input become the keys of the request body, which is why they keep the server's
 * spelling.
 */
export const LINK_VIBER_BOT: TypedDocumentNode<
  { linkViberResponse: { success: boolean | null } },
  { input: { viber_token: string; user_token: string } }
> = gql`
  mutation LinkViberOut($input: Input) {
    linkViberResponse(input: $input)
      @rest(endpoint: "base", type: "LinkViberBot", path: "/chatbot/api/activate", method: "POST") {
      success
    }
  }
`;
