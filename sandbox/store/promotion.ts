import { randomUUID } from 'node:crypto';
import { now } from './clock.ts';
import type { Promotion, State } from './types.ts';

/** A token that comes back when the adverts were seen or one of them was pressed. */
export const giveToken = (
  { promotion }: State,
  kind: Promotion['tokens'][string]['kind'],
  advertIds: string[],
) => {
  const token = randomUUID();
  promotion.tokens[token] = { kind, advertIds };
  return token;
};

/** False for a token that nobody was given. */
export const registerImpression = ({ promotion }: State, token: string) => {
  const given = promotion.tokens[token];
  if (given) promotion.impressions.push({ token, advertIds: given.advertIds, date: now() });
  return !!given;
};

export const registerClick = ({ promotion }: State, token: string, accountId: string | null) => {
  const advertId = promotion.tokens[token]?.advertIds[0];
  if (advertId) promotion.clicks.push({ token, advertId, date: now(), accountId });
  return !!advertId;
};
