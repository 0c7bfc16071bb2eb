import { labelByNumber, packageByAlias, productIds } from '../catalogue/products.ts';
import { packageRuns, productRuns } from './adverts.ts';
import { hour, now } from './clock.ts';
import { isPublic } from './search.ts';
import type { Advert, AdvertPackage, State } from './types.ts';

/** The product id of the highlighting that a package includes. */
export const highlightingOf = (bought: AdvertPackage) => {
  const { animation, frame } = packageByAlias(bought.alias);
  if (animation && frame) return productIds.animationAndFrame;
  return animation ? productIds.animation : frame ? productIds.frame : null;
};

/** The label that a package includes, or the one that the owner has chosen instead. */
export const labelOfPackage = ({ alias, labelId }: AdvertPackage) => {
  const { label } = packageByAlias(alias);
  return labelByNumber(label === null ? undefined : (labelId ?? label));
};

export const hasLabel = ({ label, package: bought }: Advert) =>
  productRuns(label) || (packageRuns(bought) && !!labelOfPackage(bought));

/** A running label can be changed once an hour. */
export const canHaveLabel = (advert: Advert) =>
  isPublic(advert) && (!hasLabel(advert) || (advert.labelChangedAt ?? 0) + hour < now());

/** An advert has one highlighting at a time: a bought one, that of its package, or a wide card. */
export const canBeHighlighted = ({ wideCards }: State, advert: Advert) =>
  isPublic(advert) &&
  !productRuns(advert.highlighting) &&
  !(packageRuns(advert.package) && highlightingOf(advert.package)) &&
  (wideCards[advert.id]?.activeUntil ?? 0) < now();
