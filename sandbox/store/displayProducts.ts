import { labelByNumber, packageByAlias, productIds } from '../catalogue/products.ts';
import { packageRuns, productRuns } from './adverts.ts';
import { now } from './clock.ts';
import { isPublic } from './search.ts';
import type { Advert, AdvertPackage, State } from './types.ts';

const hour = 3600;

/** The highlighting that a package brings, as a product id. */
export const highlightingOf = (bought: AdvertPackage) => {
  const { animation, frame } = packageByAlias(bought.alias);
  if (animation && frame) return productIds.animationAndFrame;
  return animation ? productIds.animation : frame ? productIds.frame : null;
};

/** Its own label, or what the owner has put in its place. */
export const labelOfPackage = ({ alias, labelId }: AdvertPackage) => {
  const { label } = packageByAlias(alias);
  return labelByNumber(label === null ? undefined : (labelId ?? label));
};

export const hasLabel = ({ label, package: bought }: Advert) =>
  productRuns(label) || (packageRuns(bought) && !!labelOfPackage(bought));

/** A running label can be changed once an hour. */
export const canHaveLabel = (advert: Advert) =>
  isPublic(advert) && (!hasLabel(advert) || (advert.labelChangedAt ?? 0) + hour < now());

/** One at a time: a highlight, that of a package, or a wide card. */
export const canStandOut = ({ wideCards }: State, advert: Advert) =>
  isPublic(advert) &&
  !productRuns(advert.highlighting) &&
  !(packageRuns(advert.package) && highlightingOf(advert.package)) &&
  (wideCards[advert.id]?.activeUntil ?? 0) < now();
