import { productIds, publicationDays, weekSchedule } from '../catalogue/products.ts';
import { blankServices } from '../store/adverts.ts';
import { day } from '../store/clock.ts';
import type { Account, Advert, Seconds } from '../store/types.ts';

/** An advert's state as its seller sees it: to the server, an expired advert is still public. */
type AdvertStage = 'public' | 'hidden' | 'expired' | 'draft' | 'blocked' | 'unpaid' | 'moderated';

/** The stages of each user's adverts in turn; the sequence repeats. */
const stages: Record<string, AdvertStage[]> = {
  ana: ['public', 'hidden', 'public', 'expired', 'public', 'draft', 'blocked', 'unpaid', 'public'],
  ion: ['public', 'public', 'public', 'expired', 'public', 'hidden', 'public'],
  motors: ['public', 'public', 'public', 'public', 'hidden', 'public', 'public', 'expired'],
  vlad: ['moderated', 'draft'],
};

const stateOf: Record<AdvertStage, Advert['state']> = {
  public: 'AD_STATE_PUBLIC',
  expired: 'AD_STATE_PUBLIC',
  hidden: 'AD_STATE_HIDDEN',
  draft: 'AD_STATE_DRAFT',
  blocked: 'AD_STATE_BLOCKED',
  unpaid: 'AD_STATE_NEED_PAY',
  moderated: 'AD_STATE_PRE_MODERATION',
};

function setStage(advert: Advert, stage: AdvertStage) {
  advert.state = stateOf[stage];
  if (stage === 'public') return;
  Object.assign(advert, blankServices());
  if (stage === 'blocked') advert.blockReasons = ['BLOCK_REASON_MAIN_PHOTO', 'BLOCK_REASON_INVALID_TITLE'];
  if (stage !== 'expired') return;
  const month = publicationDays * day;
  Object.assign(advert, {
    posted: advert.posted - month,
    reseted: advert.posted - month,
    expire: advert.posted,
  });
}

/** One of each service that can be bought for an advert. */
const boughtServices = (now: Seconds): Partial<Advert>[] => [
  {
    package: {
      alias: 'PACKAGE_ALIAS_PLUS',
      state: 'AD_PRODUCT_STATE_ACTIVE',
      startedAt: now - 2 * day,
      renewAutomatically: true,
    },
  },
  {
    package: {
      alias: 'PACKAGE_ALIAS_TURBO',
      state: 'AD_PRODUCT_STATE_UNPAID',
      startedAt: now - day,
      renewAutomatically: false,
    },
  },
  { autoRepublish: { enabled: true, schedule: weekSchedule(['09:00', '18:30']) } },
  {
    highlighting: {
      productId: productIds.animationAndFrame,
      duration: 7,
      price: 7000,
      activeUntil: now + 3 * day,
    },
  },
  {
    booster: {
      id: 'b-spent',
      state: 'BUDGET_EXCEEDED',
      clickPrice: 120,
      dailyLimit: 1000,
      period: 14,
      republish: true,
      startedAt: now - 3 * day,
      stoppedAt: null,
    },
  },
];

/** Sets the stages of all users' adverts, and buys services for some of ana's public ones. */
export function setStages(adverts: Advert[], accounts: Account[], now: Seconds) {
  const vlad = accounts.find(({ login }) => login === 'vlad')!;
  for (const advert of adverts.filter(({ subcategoryId }) => subcategoryId === 2531).slice(0, 2)) {
    advert.ownerId = vlad.id;
    // his phone isn't confirmed yet
    advert.features[16] = { phone_numbers: [], without_number: true };
  }
  for (const { id, login } of accounts) {
    const sequence = stages[login];
    if (sequence)
      adverts
        .filter(({ ownerId }) => ownerId === id)
        .forEach((advert, i) => void setStage(advert, sequence[i % sequence.length]!));
  }

  // ends within an hour, so that a developer can watch it
  const ion = accounts.find(({ login }) => login === 'ion')!;
  const labelled = adverts.find(({ ownerId, label }) => ownerId === ion.id && label);
  if (labelled?.label) labelled.label.activeUntil = now + 3600;

  const ana = accounts.find(({ login }) => login === 'ana')!;
  const plain = adverts.filter(
    (advert) =>
      advert.ownerId === ana.id &&
      advert.state === 'AD_STATE_PUBLIC' &&
      advert.expire > now &&
      !advert.label &&
      !advert.booster,
  );
  boughtServices(now).forEach((bought, i) => void Object.assign(plain[i] ?? {}, bought));
}
