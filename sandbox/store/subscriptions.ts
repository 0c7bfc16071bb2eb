import type { Account, State } from './types.ts';

/** The client compares this text. */
export const limitMessage = 'Subscriptions amount limit is reached';

const freeSubscriptions = 6;

/** Saved searches, sellers and companies together; a business plan has no limit. */
export const isLimitReached = (
  { subscriptions, companySubscriptions }: State,
  { id, business }: Pick<Account, 'id' | 'business'>,
) => {
  const active = subscriptions.filter(({ status }) => status !== 'STATUS_REMOVED');
  const own = [...active, ...companySubscriptions].filter(({ accountId }) => accountId === id);
  return !business && own.length >= freeSubscriptions;
};
