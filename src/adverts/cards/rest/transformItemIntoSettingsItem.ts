/*
 * Converts an owner's advert into the item that the paid services' state works with. What can
 * still be bought comes from `additionalProducts`, and what is running now comes from the booster,
 * highlight, label and other fields. Absent data turns into false or an empty string for most of
 * the derived fields.
 */
import { ACTIVE_BOOSTER_STATES, AdProductType } from '@/config/adverts';
import type { SettingsItem } from '@/state/paidServices';

type Product = { name: string; isAvailable?: boolean | null; isAvailableCategory?: boolean | null };

/** As much of an advert as decides what its owner can do with it. */
type OwnAdvert = {
  id?: string | null;
  state?: string | null;
  visible?: boolean | null;
  canAuction?: boolean | null;
  isDraft?: boolean | null;
  posted?: unknown;
  categories?: unknown;
  currentPackage?: unknown;
  booster?: {
    isAuction?: boolean | null;
    isConfigured?: boolean | null;
    settings?: { state?: string | null } | null;
  } | null;
  additionalProducts?: Product[] | null;
  autorepublish?: { enabled?: boolean | null } | null;
  moderation?: { status?: string | null } | null;
  label?: { state?: string | null } | null;
  highlight?: string | { remainingMinutes?: number | null } | null;
  widecardData?: { remainingMinutes?: number | null } | null;
};

/**
 * Any one of these three products being on offer is enough for `canHighlight`.
 */
const highlightings: string[] = [AdProductType.FRAME, AdProductType.ANIMATION_FRAME, AdProductType.ANIMATION];

export function transformItemIntoSettingsItem(ad: OwnAdvert): SettingsItem {
  const { booster, highlight } = ad;
  const products = ad.additionalProducts ?? [];
  const boosterState = booster?.settings?.state ?? '';
  // The product must be both listed and available. The wide card has its own check below because
  // it must also be available in the advert's category.
  const canBuy = (wanted: string) => products.some(({ name, isAvailable }) => name === wanted && isAvailable);

  // The advert is spread first so that the fields below replace its own. `canAuction` changes
  // meaning here: the result takes it from the booster, while the advert's own `canAuction`
  // becomes `canNegociate`. A highlight given as plain text carries no remaining minutes and
  // counts as not running; null also has the type "object", hence the optional access.
  return {
    ...ad,
    id: ad.id ?? '',
    visibility: true,
    canAuction: !!booster?.isAuction,
    canNegociate: !!ad.canAuction,
    boosterState,
    isConfiguredBooster: !!booster?.isConfigured,
    canWidecard: products.some(
      ({ name, isAvailable, isAvailableCategory }) =>
        name === AdProductType.WIDE_CARD && isAvailable && isAvailableCategory,
    ),
    canLabel: canBuy(AdProductType.LABEL),
    canHighlight: highlightings.some(canBuy),
    state: ad.state ?? '',
    categories: ad.categories as SettingsItem['categories'],
    posted: ad.posted as number,
    isDraft: !!ad.isDraft,
    currentPackage: ad.currentPackage as SettingsItem['currentPackage'],
    moderationStatus: ad.moderation?.status ?? '',
    functions: {
      booster: ACTIVE_BOOSTER_STATES.includes(boosterState),
      autorepublish: !!ad.autorepublish?.enabled,
      highlight: typeof highlight === 'object' && (highlight?.remainingMinutes ?? 0) > 0,
      label: ad.label?.state === 'active',
      widecard: !!ad.widecardData?.remainingMinutes,
    },
  };
}
