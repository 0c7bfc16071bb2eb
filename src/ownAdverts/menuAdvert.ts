import { isPackageActive } from '@/adverts/activePackage';
import { type Ad_ProductState, Ad_State, type PackageAlias } from '@/config/schemaTypes';
import type { getCategories } from '@/config/utils/getCategories';

type Product = { enable?: boolean | null } | null;

/** The fields that the menu needs, both from the advert's page and from the cabinet's list. */
export type MenuAdvert = {
  id?: string | null;
  state?: Ad_State | null;
  /** Seconds since 1970, as a number or a string. */
  expire?: number | string | null;
  subCategory?: Parameters<typeof getCategories>[0];
  /** Only loaded by the advert's page. */
  offerType?: { value?: unknown } | null;
  autoRepublish?: { enabled?: boolean | null } | null;
  booster?: Product;
  label?: Product;
  frame?: Product;
  animation?: Product;
  animationAndFrame?: Product;
  package?: MenuPackage | null;
};

export type MenuPackage = {
  name?: PackageAlias | null;
  state?: Ad_ProductState | null;
  price?: number | null;
  startedAt?: number | string | null;
  /** In days. */
  duration?: number | null;
  renewAutomatically?: boolean | null;
  autoRepublish?: Product;
  booster?: Product;
  label?: Product;
  frame?: Product;
  animation?: Product;
  animationAndFrame?: Product;
};

const outOfService: unknown[] = [
  Ad_State.AdStateBlocked,
  Ad_State.AdStateDraft,
  Ad_State.AdStatePreModeration,
  Ad_State.AdStateRemoved,
  Ad_State.AdStateUnspecified,
];

const isOn = (...products: (Product | undefined)[]) => products.some((product) => product?.enable === true);

/** An advert without the field may be valid. An empty one was never paid for. */
const isOver = (expire: MenuAdvert['expire']) => expire !== undefined && Number(expire) * 1000 < Date.now();

export const isHighlighted = ({ frame, animation, animationAndFrame }: MenuAdvert) =>
  isOn(frame, animation, animationAndFrame);

export const isAnimated = (of?: Pick<MenuAdvert, 'animation' | 'animationAndFrame'> | null) =>
  isOn(of?.animation, of?.animationAndFrame);

/** The facts that decide which rows the menu has. For several adverts most of them come from the first one. */
export function factsOf(ads: MenuAdvert[]) {
  const first = ads[0] ?? {};
  const active = isPackageActive(first.package) ? first.package : null;
  const isExpired = isOver(first.expire);
  const isPaymentDue = first.state === Ad_State.AdStateNeedPay;

  return {
    isSingle: ads.length === 1,
    isSomePublic: ads.some(({ state }) => state === Ad_State.AdStatePublic),
    isAllHidden: ads.every(({ state }) => state === Ad_State.AdStateHidden),
    isOutOfService: ads.every(({ state }) => outOfService.includes(state)),
    isDraft: first.state === Ad_State.AdStateDraft,
    isPublic: first.state === Ad_State.AdStatePublic,
    isHidden: first.state === Ad_State.AdStateHidden,
    isPaymentDue,
    isExpired,
    isDueOrExpired: isPaymentDue || isExpired,
    packageRepublishes: isOn(active?.autoRepublish),
    packageBoosts: isOn(active?.booster),
    packageHighlights: isOn(active?.animation, active?.frame, active?.animationAndFrame),
    isBoosterOn: isOn(first.booster),
    isAutoRepublicationOn: first.autoRepublish?.enabled === true,
    isLabelOn: isOn(first.label, active?.label),
    isHighlightOn: isHighlighted(first),
  };
}

/** The paid services that end or pause when the adverts are hidden or deleted. */
export const paidServicesOf = (ads: MenuAdvert[]) => ({
  packageIsActive: ads.some((ad) => isPackageActive(ad.package)),
  boosterIsActive: ads.some(({ booster }) => isOn(booster)),
  labelOrFrameIsActive: ads.some((ad) => isOn(ad.label) || isHighlighted(ad)),
});
