/*
 * Spreads adverts over states such as hidden, draft and expired, changing the given objects in
 * place. stageAdverts first hands vlad his adverts, then walks through each person's adverts and
 * lets enterStage apply the stages in turn.
 */
import { publicationDays } from '../catalogue/products.ts';
import { day } from '../store/clock.ts';
import type { Account, Advert } from '../store/types.ts';

type AdvertStage = 'public' | 'hidden' | 'expired' | 'draft' | 'blocked' | 'unpaid' | 'moderated';

/** Everybody who signs in finds adverts in every state; the states repeat along a person's adverts. */
const stages: Record<string, AdvertStage[]> = {
  ana: ['public', 'hidden', 'public', 'expired', 'public', 'draft', 'blocked', 'unpaid', 'public'],
  ion: ['public', 'public', 'public', 'expired', 'public', 'hidden', 'public'],
  motors: ['public', 'public', 'public', 'public', 'hidden', 'public', 'public', 'expired'],
  vlad: ['moderated', 'draft'],
};

/**
 * Expired adverts stay public; only their dates set them apart.
 */
const states: Record<AdvertStage, Advert['state']> = {
  public: 'AD_STATE_PUBLIC',
  expired: 'AD_STATE_PUBLIC',
  hidden: 'AD_STATE_HIDDEN',
  draft: 'AD_STATE_DRAFT',
  blocked: 'AD_STATE_BLOCKED',
  unpaid: 'AD_STATE_NEED_PAY',
  moderated: 'AD_STATE_PRE_MODERATION',
};

function enterStage(advert: Advert, stage: AdvertStage) {
  advert.state = states[stage];
  if (stage === 'public') return;
  // Whatever is not plainly public loses its paid promotion.
  Object.assign(advert, { label: null, highlighting: null, package: null, booster: null });
  if (stage === 'blocked') advert.blockReasons = ['BLOCK_REASON_MAIN_PHOTO', 'BLOCK_REASON_INVALID_TITLE'];
  if (stage !== 'expired') return;
  const month = publicationDays * day;
  // All three dates derive from the old posting date: it becomes the expiry, and posting moves one
  // publication period before it.
  Object.assign(advert, {
    posted: advert.posted - month,
    reseted: advert.posted - month,
    expire: advert.posted,
  });
}

export function stageAdverts(adverts: Advert[], accounts: Account[]) {
  const vlad = accounts.find(({ login }) => login === 'vlad')!;
  // Must precede the loop, which selects adverts by owner.
  for (const advert of adverts.filter(({ subcategoryId }) => subcategoryId === 2531).slice(0, 2))
    advert.ownerId = vlad.id;
  for (const { id, login } of accounts) {
    const course = stages[login];
    if (course)
      adverts
        .filter(({ ownerId }) => ownerId === id)
        .forEach((advert, i) => void enterStage(advert, course[i % course.length]!));
  }
}
