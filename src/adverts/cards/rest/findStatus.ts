/*
 * Chooses the one status text of an advert from its state, its availability and its booster. The
 * table covers the advert's own states, and the booster is looked at only when they give nothing.
 */
import type { IconName } from '@/components/iconName';
import { AdStates, BoosterStateEnum } from '@/config/adverts';
import type { TextKey } from '@/i18n/textOf';
import type { ListItem } from './listItem';

export type Status = {
  text: TextKey;
  color: 'red' | 'blue';
  glyph?: IconName;
  /** Drawn smaller than the advert's own states. */
  isAboutBooster?: boolean;
};

const deleted: Status = { text: 'myad_deleted', color: 'red', glyph: 'trash' };

const statuses: Record<string, Status | undefined> = {
  [AdStates.BLOCKED]: { text: 'ad_is_blocked', color: 'red', glyph: 'warning' },
  [AdStates.DRAFT]: { text: 'ad_is_draft', color: 'blue' },
  [AdStates.EXPIRED]: { text: 'ad_expired', color: 'red', glyph: 'warning' },
  [AdStates.NEED_PAY]: { text: 'ad_need_pay', color: 'red', glyph: 'warning' },
  [AdStates.PREMODERATION]: { text: 'ad_premoderation', color: 'blue' },
  [AdStates.HIDDEN]: { text: 'hidden', color: 'red', glyph: 'eye_hidden' },
  [AdStates.REMOVED]: deleted,
};

/** Why an advert isn't shown or promoted. The most serious reason comes first. */
export function findStatus({ state, isUnavailable, booster }: ListItem): Status | undefined {
  // A state from the table wins over `isUnavailable`: a hidden advert that is also unavailable
  // reads as hidden. A public one isn't in the table, so it reads as deleted if unavailable and
  // otherwise goes on to the booster's check.
  const status = statuses[state ?? ''] ?? (isUnavailable ? deleted : undefined);
  if (status) return status;
  return booster?.settings?.state === BoosterStateEnum.BUDGET_EXCEEDED
    ? { text: 'no_budget', color: 'red', glyph: 'booster', isAboutBooster: true }
    : undefined;
}
