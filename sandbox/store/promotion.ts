import { randomUUID } from 'node:crypto';
import { day, now } from './clock.ts';
import { isPublic } from './search.ts';
import type { Advert, Promotion, State } from './types.ts';
import { transact } from './wallet.ts';

/** A running booster pauses by itself while its advert can't be shown or its owner can't pay. */
export function boosterState({ wallets }: State, advert: Advert) {
  const { booster, ownerId } = advert;
  if (!booster) return null;
  if (booster.state !== 'RUNNING') return booster.state;
  if (!isPublic(advert)) return 'AD_NOT_PUBLIC';
  if (booster.startedAt + booster.period * day < now()) return 'EXPIRED';
  return (wallets[ownerId]?.balance ?? 0) < booster.clickPrice ? 'OUT_OF_MONEY' : 'RUNNING';
}

/** A token that comes back when the adverts were seen or one of them was pressed. */
export const giveToken = (
  { promotion }: State,
  kind: Promotion['tokens'][string]['kind'],
  adverts: Advert[],
) => {
  const token = randomUUID();
  promotion.tokens[token] = { kind, advertIds: adverts.map(({ id }) => id) };
  return token;
};

/** False for a token that nobody was given. */
export const registerImpression = ({ promotion }: State, token: string) => {
  const given = promotion.tokens[token];
  if (given) promotion.impressions.push({ token, advertIds: given.advertIds, date: now() });
  return !!given;
};

/** Gives the pressed advert; a promoted one's owner pays, unless it was the owner who pressed. */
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
