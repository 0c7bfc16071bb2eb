/*
 * Derives what the card of an own advert shows from the fields of its GraphQL fragment: a status,
 * a text over the picture, a category line, and whether it is a job or has a frame. The functions
 * keep no state and tolerate missing fields. A status is found by rank: expiry first, then the
 * table of states, then the budget of the booster.
 */
import { isPackageActive } from '@/adverts/activePackage';
import type { IconName } from '@/components/iconName';
import { WORK_CATEGORY_URL } from '@/config/catalogue';
import { Ad_BoosterState, Ad_State } from '@/config/schemaTypes';
import type { CabinetAdvertFragmentFragment } from '@/graphql/generated';
import type { TextKey } from '@/i18n/textOf';

export type CabinetAdvert = CabinetAdvertFragmentFragment;

type Status = { text: TextKey; color: 'red' | 'blue'; glyph?: IconName; glyphSize?: number };

const expired: Status = { text: 'ad_expired', color: 'red', glyph: 'warning' };
const withoutBudget: Status = { text: 'no_budget', color: 'red', glyph: 'booster', glyphSize: 16 };

/**
 * A state without an entry, such as public, falls through to the budget check in findAdStatus.
 */
const byState: Partial<Record<Ad_State, Status>> = {
  [Ad_State.AdStateBlocked]: { text: 'ad_is_blocked', color: 'red', glyph: 'warning' },
  [Ad_State.AdStateDraft]: { text: 'ad_is_draft', color: 'blue' },
  [Ad_State.AdStateNeedPay]: { text: 'ad_need_pay', color: 'red', glyph: 'warning' },
  [Ad_State.AdStatePreModeration]: { text: 'ad_premoderation', color: 'blue' },
  [Ad_State.AdStateHidden]: { text: 'hidden', color: 'red', glyph: 'eye_hidden' },
  [Ad_State.AdStateRemoved]: { text: 'myad_deleted', color: 'red', glyph: 'trash' },
};

type StatusFacts = Pick<CabinetAdvert, 'state' | 'isExpired' | 'package' | 'booster'>;

/** The status that matters most to the seller. */
export function findAdStatus({ state, isExpired, booster, ...ad }: StatusFacts): Status | undefined {
  // Only a block outranks expiry: a blocked advert that has also expired gives "ad_is_blocked",
  // while an expired draft gives "ad_expired".
  if (isExpired && state !== Ad_State.AdStateBlocked) return expired;
  const status = state && byState[state];
  if (status) return status;
  const isBudgetSpent = booster?.state === Ad_BoosterState.BudgetExceeded;
  // An active package suppresses the budget warning. A public advert with a spent booster and an
  // unpaid package gets "no_budget", with an active package it gets no status.
  return isBudgetSpent && !isPackageActive(ad.package) ? withoutBudget : undefined;
}

/** The text over the picture of an advert that buyers can't see. */
export function findOverlayText({
  state,
  isExpired,
}: Pick<CabinetAdvert, 'state' | 'isExpired'>): TextKey | undefined {
  // Expiry wins here even over a block, unlike in findAdStatus. A blocked advert that hasn't
  // expired gets no text.
  if (isExpired) return 'ad_expired';
  if (state === Ad_State.AdStateHidden) return 'hidden';
  return state === Ad_State.AdStateNeedPay ? 'ad_need_pay' : undefined;
}

/**
 * A hyphen ends a word, so "work-drivers" matches. The expression has no g flag, so one shared
 * instance keeps no position between calls.
 */
const jobs = new RegExp(`\\b${WORK_CATEGORY_URL}\\b`);

/** Matches whole words only: "fireworks" isn't a job. */
export const isJob = ({ subCategory }: Pick<CabinetAdvert, 'subCategory'>) =>
  jobs.test(subCategory?.url ?? '');

/** Such as "Transport / Cars". Leaves out the group between a category and its subcategory. */
export function categoryLine({ subCategory }: Pick<CabinetAdvert, 'subCategory'>) {
  const { title, parent } = subCategory ?? {};
  // With three levels the grandparent is the category, with two the parent is: Automobile in Uscat
  // in Transport gives "Transport / Automobile".
  const category = (parent?.parent ?? parent)?.title?.translated;
  return category && title?.translated ? `${category} / ${title.translated}` : undefined;
}

export const isFramed = ({ frame, animationAndFrame }: CabinetAdvert) =>
  !!(frame?.enable || animationAndFrame?.enable);
