import { randomUUID } from 'node:crypto';
import { day, now } from './clock.ts';
import { isPublic } from './search.ts';
import type { Advert, Promotion, State } from './types.ts';
import { transact } from './wallet.ts';

/** A running booster pauses while its advert isn't public or its owner can't pay. */
export function boosterState({ wallets }: State, advert: Advert) {
  const { booster, ownerId } = advert;
  if (!booster) return null;
  if (booster.state !== 'RUNNING') return booster.state;
  if (!isPublic(advert)) return 'AD_NOT_PUBLIC';
  if (booster.startedAt + booster.period * day < now()) return 'EXPIRED';
  return (wallets[ownerId]?.balance ?? 0) < booster.clickPrice ? 'OUT_OF_MONEY' : 'RUNNING';
}

/** Creates a token by which the app reports that these adverts were seen or pressed. */
export const issueToken = (
  { promotion }: State,
  kind: Promotion['tokens'][string]['kind'],
  adverts: Advert[],
) => {
  const token = randomUUID();
  promotion.tokens[token] = { kind, advertIds: adverts.map(({ id }) => id) };
  return token;
};

/** Returns false for an unknown token. */
export const registerImpression = ({ promotion }: State, token: string) => {
  const given = promotion.tokens[token];
  if (given) promotion.impressions.push({ token, advertIds: given.advertIds, date: now() });
  return !!given;
};

/** Returns the pressed advert. The owner of a boosted advert pays for the press, except for their own. */
export const registerClick = (state: State, token: string, accountId: string | null) => {
  const given = state.promotion.tokens[token];
  const advert = state.adverts[given?.advertIds[0] ?? ''];
  if (!given || !advert) return undefined;
  const { id, ownerId, booster } = advert;
  state.promotion.clicks.push({ token, advertId: id, date: now(), accountId });
  if (given.kind === 'booster' && booster && ownerId !== accountId)
    transact(state, ownerId, -booster.clickPrice, 'booster', id);
  return advert;
};
