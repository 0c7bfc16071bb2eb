import { knownBlockReason } from '@/adverts/cards/shared/blockReasons';
import { Ad_State, type BlockReason } from '@/config/schemaTypes';

type Facts = {
  status?: Ad_State | null;
  moderation?: { blockReasons: BlockReason[] | null } | null;
  /** The advert has more photos or text than a seller without a business plan may show. */
  businessExpired: boolean;
  isOwnAd: boolean;
  isExpired: boolean;
};

const restrictingStates: (Ad_State | null | undefined)[] = [
  Ad_State.AdStateNeedPay,
  Ad_State.AdStateBlocked,
  Ad_State.AdStateHidden,
  Ad_State.AdStateDraft,
  Ad_State.AdStateRemoved,
  Ad_State.AdStatePreModeration,
];

const firstLine = ({ status, businessExpired, isOwnAd, isExpired }: Facts) => {
  if (isExpired) return 'ad_status_warning_AD_STATE_EXPIRED';
  if (!isOwnAd) return '';
  return restrictingStates.includes(status) || !businessExpired
    ? `ad_status_warning_${status}`
    : 'business_subscription_expired';
};

/** The text keys that explain an advert's state; none for a public advert without restrictions. */
export function adStatusTexts(facts: Facts): string[] {
  const { status, moderation, businessExpired, isExpired } = facts;
  if (!restrictingStates.includes(status) && !businessExpired && !isExpired) return [];

  const reason = status === Ad_State.AdStateBlocked && knownBlockReason(moderation?.blockReasons?.[0]);
  return [firstLine(facts), reason || ''].filter(Boolean);
}
