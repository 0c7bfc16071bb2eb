/*
 * Derives flags, and the pictures to show, from an advert's facts and the user's id. It keeps no
 * state and makes no requests, so it can be called on each render. Ownership is worked out first,
 * because visibility, the number of pictures, offers and the seller's other adverts all depend on
 * it.
 */
import { RENDEZVOUS_CATEGORY_ID, WORK_CATEGORY_ID } from '@/config/catalogue';
import { MAX_FREE_IMAGES } from '@/config/limits';
import { Accounts_BusinessPlan, Ad_State } from '@/config/schemaTypes';
import type { AdvertPageData } from './data/useAdViewData';

/** Longer descriptions need a business plan. */
const MAX_FREE_DESCRIPTION = 2000;

/**
 * The element type admits null and undefined so that `includes` accepts a missing state, which is
 * not in the list and so doesn't hide the advert.
 */
const statesForOwnerOnly: (Ad_State | null | undefined)[] = [
  Ad_State.AdStateBlocked,
  Ad_State.AdStateDraft,
  Ad_State.AdStateHidden,
  Ad_State.AdStateNeedPay,
  Ad_State.AdStatePreModeration,
  Ad_State.AdStateRemoved,
];

type Facts = Pick<
  AdvertPageData,
  | 'state'
  | 'isExpired'
  | 'adDescription'
  | 'categoryId'
  | 'images'
  | 'videos'
  | 'business'
  | 'contactUserId'
  | 'sellOfferType'
  | 'canAuction'
>;

/** What the given user may see and do on an advert's page. */
export function pageRules(advert: Facts, userId?: string) {
  const { state, isExpired, adDescription, categoryId, images, videos, business, contactUserId } = advert;
  // undefined until the advert is loaded, and if the seller's account is gone
  const isOwnAd = contactUserId ? contactUserId === userId : undefined;
  const isPublicStatus = state === Ad_State.AdStatePublic;
  const isRemovedStatus = state === Ad_State.AdStateRemoved;
  const isWithoutPlan = business.plan === Accounts_BusinessPlan.BusinessPlanUnspecified;
  // Both limits are inclusive: a description of 2000 characters is within them, one of 2001 is
  // not. The flag is the same for the owner and for visitors, although only visitors get fewer
  // pictures.
  const isContentOverLimit =
    isWithoutPlan && (images.length > MAX_FREE_IMAGES || adDescription.length > MAX_FREE_DESCRIPTION);
  // `!isOwnAd` also holds for `undefined`, so an unknown owner is treated as another user.
  const isForeignPublic = !isOwnAd && isPublicStatus;
  const isBargainCategory = categoryId !== RENDEZVOUS_CATEGORY_ID && categoryId !== WORK_CATEGORY_ID;

  // The owner loses the page only when the advert is removed; for others expiry or a listed state
  // is enough. A blocked advert thus gives `isAdNotForShow` false for its owner and true for a
  // buyer.
  return {
    isOwnAd,
    isPublicStatus,
    isRemovedStatus,
    isForeignPublic,
    isAdNotForShow: isOwnAd ? isRemovedStatus : isExpired || statesForOwnerOnly.includes(state),
    noMedia: !images.length && !videos.length,
    isContentOverLimit,
    permittedAdImages: isWithoutPlan && !isOwnAd ? images.slice(0, MAX_FREE_IMAGES) : images,
    canOfferPrice: isForeignPublic && isBargainCategory && advert.sellOfferType && advert.canAuction,
    hasOtherAds:
      isForeignPublic &&
      (business.plan === Accounts_BusinessPlan.Premium || business.plan === Accounts_BusinessPlan.Pro),
  };
}

export type PageRules = ReturnType<typeof pageRules>;
