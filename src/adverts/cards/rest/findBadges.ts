/*
 * Collects what is drawn over a card's picture from the fields of one advert. findBadges asks a
 * helper for the label, the promotion and the remaining days, and works out the other badges
 * itself. A badge that doesn't apply comes back as undefined, false or 0, so the caller can test
 * each one on its own.
 */
import { ACTIVE_BOOSTER_STATES, AdStates, BoosterProductId, FEATURES } from '@/config/adverts';
import { REAL_ESTATE_AUTHOR_AGENCY_ID } from '@/config/limits';
import { adDaysLeft } from '@/config/utils/adDaysLeft';
import { featureOf, type ListItem, type ProductColor, productOf } from './listItem';

/** The colour of a bought product; empty if a component is missing or zero. */
const getColorOfProduct = (color?: ProductColor | null) =>
  color?.r && color.g && color.b && color.a ? `rgba(${color.r}, ${color.g}, ${color.b}, ${color.a})` : '';

/** Takes the colours of labels and promotions, such as "40,95,226,1". */
export const rgbaColor = (components: string) => `rgba(${components})`;

/**
 * Either an active label or a bought LABEL product is enough. The label's own title and colour
 * win, and the product's fill in whichever is absent.
 */
const labelOf = (item: ListItem) => {
  const { label } = item;
  const product = productOf(item, BoosterProductId.LABEL);
  if (label?.state !== 'active' && !product) return undefined;
  return {
    title: label?.title || product?.title,
    color: label?.color ? rgbaColor(label.color) : getColorOfProduct(product?.color),
    isGradient: label?.label === 'kelmira',
  };
};

/**
 * A promotion with any part absent gives no badge at all, so the returned title and both colours
 * are always filled.
 */
const promotionOf = ({ marketplace, promotion, delivery }: ListItem) => {
  const { background, title, textColor } = promotion ?? {};
  if (marketplace !== true || !background?.color || !title || !textColor || !delivery) return undefined;
  return { title, color: rgbaColor(background.color), textColor: rgbaColor(textColor) };
};

/** Days until an own advert expires. */
export const daysLeftOf = ({ state, expire }: ListItem, isMyAd: boolean) =>
  isMyAd && state === AdStates.PUBLIC ? Math.max(0, adDaysLeft(expire ?? 0)) : 0;

/** The badges over a card's picture. */
export function findBadges(item: ListItem, isMyAd: boolean) {
  const { currentPackage, token, isBooster, booster, state, isBusiness } = item;
  // An enabled package without a label gives an empty string, which still counts as a package
  // title and keeps `isPromoted` false.
  const packageTitle = isMyAd && currentPackage?.enabled ? String(currentPackage.label ?? '') : undefined;
  const isPromoted = !!token || !!isBooster || ACTIVE_BOOSTER_STATES.includes(booster?.settings?.state ?? '');

  return {
    packageTitle,
    isPromoted: isPromoted && state !== AdStates.HIDDEN && packageTitle === undefined,
    label: labelOf(item),
    fuel: isBusiness ? item.carFuel || featureOf(item, FEATURES.CARS_FUEL) : undefined,
    transmission: isBusiness ? item.transmission || featureOf(item, FEATURES.CARS_TRANSMISSION) : undefined,
    isAgency: !!isBusiness && item.realEstateAuthor === REAL_ESTATE_AUTHOR_AGENCY_ID,
    promotion: promotionOf(item),
    daysLeft: daysLeftOf(item, isMyAd),
  };
}
