/*
 * Creates, changes, deletes and reads a user's saved subscriptions through the `v3` REST endpoint.
 * The mutations that send a body take it from the argument called `input`, while the other
 * arguments fill the path. The two reads rename the service's fields, so `topbar_enabled` is seen
 * by callers as `areNotificationsOn`. `useSubscriptions` sends the three mutations.
 */
import { gql, type TypedDocumentNode } from '@apollo/client';

/**
 * The values go to the service as they are and come back in `UserSubscription.type`, so only the
 * member names are free to change.
 */
export enum SubscriptionTypes {
  SEARCH = 'search_query',
  SELLERS = 'user_ads',
  COMPANIES = 'company_ads',
}

/**
 * The shape after the aliases of `GET_USER_SUBSCRIPTIONS` are applied; `id`, for example, is the
 * service's `_id`.
 */
type UserSubscription = {
  id: string;
  subcategoryUrl: string | null;
  subcategoryId: string | null;
  categoryId: string | null;
  categoryTitle: string | null;
  queryString: string | null;
  searchQuery: string | null;
  buyOnline: unknown;
  companyId: string | null;
  areNotificationsOn: boolean | null;
  title: string | null;
  type: SubscriptionTypes;
  created: unknown;
  updated: unknown;
  status: string | null;
  ads: unknown;
  filters: unknown;
};

export type NewSubscription = {
  subscriptionType: SubscriptionTypes;
  login?: string;
  companyId?: string;
  title?: string;
  areNotificationsOn?: boolean;
  query?: string;
  subcategoryUrl?: string;
  /** Pairs of a query string, such as "year=2018&fuel=3". */
  filters?: string;
  /**
   * Like `filters`, it has to carry its own parameter name, because the path adds none.
   */
  buyOnline?: string;
  hideDuplicates?: string;
  lang?: string;
  /**
   * The request body. `useSubscriptions` puts the caller's whole input here and also spreads it
   * into the variables, so the same values travel in the body and in the query string.
   */
  input: Record<string, unknown>;
};

/**
 * The path uses the arguments in two ways. `{args}` writes them out under their own names, then
 * `filters` and `buyOnline` are inserted as ready pairs, so "year=2018&fuel=3" adds `year` and
 * `fuel` as separate parameters. `hideDuplicates` is a bare value and gets the name
 * `hide_duplicates` from the path.
 */
export const CREATE_NEW_SUBSCRIPTION: TypedDocumentNode<
  {
    createSubscriptionResponse: {
      subscriptionId: string | null;
      statusCode: number | null;
      message: unknown;
      success: boolean | null;
    };
  },
  NewSubscription
> = gql`
  mutation CreateNewSubscription(
    $subscriptionType: String!
    $login: String
    $input: Input
    $title: String
    $areNotificationsOn: Boolean
    $query: String
    $subcategoryUrl: String
    $filters: String
    $buyOnline: String = ""
    $hideDuplicates: String = ""
    $lang: String = "ro"
    $companyId: String
  ) {
    createSubscriptionResponse(
      subscription_type: $subscriptionType
      login: $login
      input: $input
      title: $title
      are_notifications_on: $areNotificationsOn
      query: $query
      subcategory_url: $subcategoryUrl
      filters: $filters
      buyOnline: $buyOnline
      hideDuplicates: $hideDuplicates
      lang: $lang
      company_id: $companyId
    )
      @rest(
        endpoint: "v3"
        path: "/user/subscriptions?{args}&{args.filters}&{args.buyOnline}&hide_duplicates={args.hideDuplicates}"
        method: "POST"
        bodySerializer: "formSimpleSerializer"
      ) {
      subscriptionId: subscription_id
      statusCode: status_code
      message
      success
    }
  }
`;

/**
 * The id goes into the path and `input` into the body, where the service's own name
 * `topbar_enabled` is needed since aliases only rename answers. `useSubscriptions` passes the
 * opposite of the current status: true sends false, while null or undefined sends true.
 */
export const CHANGE_SUBSCRIPTION_STATUS: TypedDocumentNode<
  { changeSubscriptionStatus: { subscriptions: unknown } },
  { subscription_id: string; input: { title?: string; topbar_enabled: boolean } }
> = gql`
  mutation ChangeSubscriptionStatus($subscription_id: String!, $input: Input) {
    changeSubscriptionStatus(subscription_id: $subscription_id, input: $input)
      @rest(
        endpoint: "v3"
        path: "/user/subscriptions/{args.subscription_id}"
        method: "PUT"
        bodySerializer: "formSimpleSerializer"
      ) {
      subscriptions
    }
  }
`;

/**
 * The answer doesn't take the entry out of an already cached list; that is left to the caller's
 * `update` or to a refetch.
 */
export const DELETE_USER_SUBSCRIPTION: TypedDocumentNode<
  { deletedUserSubscription: { id: string | null; subscriptions: unknown } },
  { subscription_id: string }
> = gql`
  mutation DeleteUserSubscription($subscription_id: String!) {
    deletedUserSubscription(subscription_id: $subscription_id)
      @rest(
        endpoint: "v3"
        type: "Subscription"
        path: "/user/subscriptions/{args.subscription_id}"
        method: "DELETE"
      ) {
      id
      subscriptions
    }
  }
`;

export const GET_USER_SUBSCRIPTIONS: TypedDocumentNode<
  { userSubscriptions: { subscriptions: UserSubscription[] | null } },
  { lang?: string }
> = gql`
  query GetUserSubscriptions($lang: String) {
    userSubscriptions(lang: $lang)
      @rest(endpoint: "v3", type: "Subscriptions", path: "/user/subscriptions?{args}") {
      subscriptions {
        id: _id
        subcategoryUrl: subcategory_url
        subcategoryId: subcategory_id
        categoryId: category_id
        categoryTitle: category_title
        queryString: query_string
        searchQuery: search_query
        buyOnline: buy_online
        companyId: company_id
        areNotificationsOn: topbar_enabled
        title
        type
        created
        updated
        status
        ads
        filters
      }
    }
  }
`;

// It has the list's operation name, so that a refetch by that name runs both.
export const GET_USER_SUBSCRIPTION: TypedDocumentNode<
  {
    /**
     * A single subscription is wrapped in `form`, and both levels may be null, so it can't be read
     * like an entry of the list.
     */
    userSubscription: {
      form: {
        subscription: {
          id: string;
          subcategoryId: string | null;
          title: string | null;
          status: string | null;
          areNotificationsOn: boolean | null;
        } | null;
      } | null;
    };
  },
  { subscriptionId: string }
> = gql`
  query GetUserSubscriptions($subscriptionId: String!) {
    userSubscription(subscription_id: $subscriptionId)
      @rest(endpoint: "v3", type: "Subscriptions", path: "/user/subscriptions/{args.subscription_id}") {
      form {
        subscription {
          id: _id
          subcategoryId: subcategory_id
          title
          status
          areNotificationsOn: topbar_enabled
        }
      }
    }
  }
`;
