/*
 * Answers the account's GraphQL queries: wallet balance, saved cards, deletion requests and
 * business subscription. Each resolver first calls signedIn, which throws for a stranger, and then
 * works on the store's state with the id of that account. Ids in the input never choose the
 * account; the one input that is used names a card to delete. The two mutations change the state
 * in place, so later queries see the result.
 */
import { GraphQLError } from 'graphql';
import { type GraphContext, graphqlHandler } from '../../server/graphql.ts';
import type { Account } from '../../store/types.ts';
import { signedInAccount } from './access.ts';

/**
 * Resolvers may return whole store objects, because a client can select no more than the fields
 * declared here. A Member therefore exposes id, login and avatar but not the password; adding a
 * field to it publishes that field of Account. The root fields are nullable, so a resolver that
 * throws yields null and an error entry.
 */
const schema = `
  type Query {
    walletBalance: Wallet
    getPaymentTokens(input: GetRequest!): PaymentTokens
    deletionAccountRequest(input: AccountDeletionRequestInput!): DeletionRequest
    accountSubscriptionInfo: SubscriptionInfo
  }
  type Mutation {
    deleteCardToken(input: String!): Success
    deleteAccount: DeletionRequest
  }
  input GetRequest { id: String! }
  input AccountDeletionRequestInput { accountId: String!, initialRequestDate: String }
  "In cents."
  type Wallet { cash: Int! }
  type PaymentTokens { tokens: [PaymentToken!]! }
  type PaymentToken {
    id: String!
    account_id: String!
    card_type: String!
    card_mask: String!
    merchant: String!
    type: String!
  }
  type Success { success: Boolean! }
  type DeletionRequest { accountId: String, state: String, processedBy: String }
  type SubscriptionInfo {
    isParent: Boolean!
    parentAccount: Member
    account: Member!
    business_subscription: BusinessSubscription
    subscribers: [Member]
  }
  type BusinessSubscription { active: Boolean!, plan: String! }
  type Member { id: String!, login: String!, avatar: String }
`;

/**
 * Throws instead of returning undefined, so that resolvers can use the account without a check of
 * their own.
 */
const signedIn = ({ store, request }: GraphContext): Account => {
  const account = signedInAccount(store, request);
  if (!account) throw new GraphQLError('Unauthorized');
  return account;
};

const deletionRequest = (accountId: string) => ({ accountId, state: 'pending', processedBy: null });

export const accountGraphql = graphqlHandler(schema, {
  walletBalance: (_: unknown, context) => ({
    cash: context.store.state.wallets[signedIn(context).id]?.balance ?? 0,
  }),

  // ignores the requested id: users see only their own cards
  getPaymentTokens: (_: unknown, context) => {
    const { id } = signedIn(context);
    return {
      tokens: context.store.state.cards
        .filter(({ accountId }) => accountId === id)
        .map((card) => ({
          id: card.id,
          account_id: id,
          card_type: card.type,
          card_mask: card.mask,
          merchant: 'tavlo',
          type: card.provider,
        })),
    };
  },

  deleteCardToken: ({ input }: { input: string }, context) => {
    const { id } = signedIn(context);
    const { state } = context.store;
    // A card goes only if both its id and its owner match. Another user's card id leaves the list
    // as long as it was, so success is false.
    const left = state.cards.filter((card) => card.id !== input || card.accountId !== id);
    const success = left.length < state.cards.length;
    state.cards = left;
    return { success };
  },

  deletionAccountRequest: (_: unknown, context) => {
    const { id } = signedIn(context);
    // Null means that the user hasn't asked for deletion.
    return context.store.state.deletionRequests.includes(id) ? deletionRequest(id) : null;
  },

  deleteAccount: (_: unknown, context) => {
    const { id } = signedIn(context);
    const { deletionRequests } = context.store.state;
    // Repeated requests keep a single entry. The account and its sessions stay as they are; only
    // the id is recorded.
    if (!deletionRequests.includes(id)) deletionRequests.push(id);
    return deletionRequest(id);
  },

  accountSubscriptionInfo: (_: unknown, context) => {
    const account = signedIn(context);
    const { accounts, businessGroups } = context.store.state;
    // The account may be the group's parent or one of its members; the first group that fits wins.
    const group = businessGroups.find(({ parentId, memberIds }) =>
      [parentId, ...memberIds].includes(account.id),
    );
    // Without a group this compares undefined with the id and gives false, so parent, subscription
    // and subscribers all come out empty while account is still filled.
    const isParent = group?.parentId === account.id;
    const parent = group && accounts[group.parentId];
    return {
      isParent,
      parentAccount: isParent ? null : parent,
      account,
      business_subscription: group &&
        parent?.business && { active: group.isActive, plan: parent.business.plan.toLowerCase() },
      subscribers: isParent ? group?.memberIds.map((id) => accounts[id]) : null,
    };
  },
});
