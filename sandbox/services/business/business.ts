/*
 * Answers GraphQL queries about a business account's group and its spending, and serves a
 * bilingual page of tariffs. Both resolvers identify the caller from the token first, then work on
 * the group that groupOf builds from the store's state. Spending comes from the wallets' negative
 * transactions, which summary adds up per service. The code only reads the store. Dates arrive as
 * text and are turned into the store's moments before comparison.
 */
import { GraphQLError } from 'graphql';
import { type GraphContext, graphqlHandler } from '../../server/graphql.ts';
import { bilingual, sitePage } from '../../server/page.ts';
import { restService } from '../../server/routes.ts';
import { clockTime, day, momentOf } from '../../store/clock.ts';
import { accountByToken } from '../../store/sessions.ts';
import type { Account, State } from '../../store/types.ts';
import { lei } from '../../store/wallet.ts';

const schema = `
  "yyyy-MM-dd"
  scalar Date
  type Query {
    businessAccounts: BusinessAccounts
    spendingStats(businessAccountIds: [ID!]!, periodDays: Int, fromDate: Date!, toDate: Date!): SpendingStats
  }
  type BusinessAccounts { id: ID!, accounts: [BusinessAccount!]!, totalCount: Int! }
  type BusinessAccount { id: ID!, isOwner: Boolean!, login: String!, walletBalance: Float! }
  type CategoryStats { categoryName: String!, amount: Float!, percent: Float! }
  type AccountStats {
    accountId: ID!
    accountLogin: String!
    isOwner: Boolean!
    categoriesStats: [CategoryStats!]!
    totalAmount: Float!
  }
  type SpendingStats {
    totalAmount: Float!
    categoriesStats: [CategoryStats!]!
    businessAccountsStats: [AccountStats!]!
    periodDays: Int
    minDate: Date
    maxDate: Date
    fromDate: Date!
    toDate: Date!
  }
`;

/**
 * The caller comes first, then the members of the group whose parentId is the caller. A member who
 * calls gets just their own account, because the search goes by parent.
 */
const groupOf = ({ accounts, businessGroups }: State, account: Account) => {
  // Member ids without an account drop out here, since flatMap removes the empty list.
  const memberIds = businessGroups.find(({ parentId }) => parentId === account.id)?.memberIds ?? [];
  return [account, ...memberIds.flatMap((id) => accounts[id] ?? [])];
};

// this service reads the token from its own header
const signedIn = ({ store, request }: GraphContext): Account => {
  const account = accountByToken(store, request.headers.auth);
  // Thrown inside a resolver, this becomes an entry in the reply's errors, and no account data is
  // read.
  if (!account) throw new GraphQLError('Unauthorized');
  return account;
};

type Spent = { service: string; amount: number };

/**
 * Expects positive amounts. With no payments the category list is empty, so the division by a zero
 * total doesn't happen. Amounts 1 and 2 give 33.3 and 66.7 percent; rounded shares need not add up
 * to exactly 100.
 */
const summary = (spent: Spent[]) => {
  const total = spent.reduce((sum, { amount }) => sum + amount, 0);
  const byService = new Map<string, number>();
  for (const { service, amount } of spent) byService.set(service, (byService.get(service) ?? 0) + amount);
  return {
    totalAmount: lei(total),
    categoriesStats: [...byService].map(([categoryName, amount]) => ({
      categoryName,
      amount: lei(amount),
      percent: Math.round((amount / total) * 1000) / 10,
    })),
  };
};

const dateText = (moment: number) => new Date(clockTime(moment) * 1000).toISOString().slice(0, 10);
const midnightBefore = (date: string) => momentOf(Date.parse(date) / 1000);
/**
 * The start of the day after the given date, used as an exclusive end so that toDate itself counts
 * in full.
 */
const midnightAfter = (date: string) => momentOf(Date.parse(date) / 1000 + day);

type Period = { businessAccountIds: string[]; periodDays?: number; fromDate: string; toDate: string };

const businessGraphql = graphqlHandler(schema, {
  businessAccounts: (_: unknown, context) => {
    const account = signedIn(context);
    const { state } = context.store;
    if (!account.business) return null;
    const accounts = groupOf(state, account).map(({ id, login }) => ({
      id,
      login,
      isOwner: id === account.id,
      walletBalance: lei(state.wallets[id]?.balance ?? 0),
    }));
    return { id: account.business.id, accounts, totalCount: accounts.length };
  },

  spendingStats: ({ businessAccountIds, periodDays, fromDate, toDate }: Period, context) => {
    const account = signedIn(context);
    const { wallets } = context.store.state;
    const [from, until] = [midnightBefore(fromDate), midnightAfter(toDate)];
    // Written as a negated comparison so that a NaN bound is refused too. The same date twice is a
    // valid period of one day.
    if (!(from < until)) throw new GraphQLError('The period ends before it begins');

    // Ids outside the caller's group are ignored without an error, and the result keeps the
    // group's order, not the order of the request.
    const chosen = groupOf(context.store.state, account).filter(({ id }) => businessAccountIds.includes(id));
    const payments = chosen.map(({ id }) =>
      (wallets[id]?.transactions ?? []).filter(({ amount }) => amount < 0),
    );
    // Stays parallel to chosen, which is why the per-account statistics below can find their
    // payments by index. Spending is stored as negative and turned positive here.
    const spentBy = payments.map((list) =>
      list
        .filter(({ date }) => date >= from && date < until)
        .map(({ service, amount }) => ({ service, amount: -amount })),
    );
    // Taken from the payments before the period filter, so minDate and maxDate span the whole
    // spending history of the chosen accounts.
    const dates = payments.flat().map(({ date }) => date);
    return {
      ...summary(spentBy.flat()),
      businessAccountsStats: chosen.map(({ id, login }, i) => ({
        accountId: id,
        accountLogin: login,
        isOwner: id === account.id,
        ...summary(spentBy[i] ?? []),
      })),
      periodDays: periodDays ?? Math.round((until - from) / day),
      minDate: dates.length > 0 ? dateText(Math.min(...dates)) : null,
      maxDate: dates.length > 0 ? dateText(Math.max(...dates)) : null,
      fromDate,
      toDate,
    };
  },
});

/**
 * What remains of a plan after name and price goes to bilingual as the note, so a new property
 * would be passed along with ro and ru.
 */
const plans = [
  { name: 'Premium', price: 499, ro: '50 de anunțuri active', ru: '50 активных объявлений' },
  { name: 'Pro', price: 1299, ro: '200 de anunțuri și statistici', ru: '200 объявлений и статистика' },
  {
    name: 'Enterprise',
    price: 3499,
    ro: 'Fără limită, cu manager personal',
    ru: 'Без ограничений, личный менеджер',
  },
];

export const business = restService('business', {
  'POST /graphql': businessGraphql,
  'GET /:lang/tariffs': ({ request, params }) =>
    sitePage(request, {
      brand: 'Tavlo Business',
      color: '#0f5fd7',
      title: { ro: 'Tarife pentru business', ru: 'Тарифы для бизнеса' },
      lang: params.lang,
      content: `<ul>${plans
        .map(({ name, price, ...note }) => `<li><b>${name}, ${price} lei</b>${bilingual(note)}</li>`)
        .join('')}</ul>`,
    }),
});
