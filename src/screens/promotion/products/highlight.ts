/*
 * Translates between one alias, which may stand for animation and frame together, and two separate
 * switches, and picks the highlight a screen starts with. Splitting an alias with `isAnimated` and
 * `isFramed` and joining it with `aliasOf` gives the same alias back, including EMPTY for neither.
 */
import { AdProductType } from '@/config/adverts';
import { type ProductSettings, runningHighlight } from '@/paidServices/productSettings';
import { initialDays } from './days';

const { ANIMATION, FRAME, ANIMATION_FRAME, EMPTY } = AdProductType;

export type Highlight = { alias: AdProductType; days: number };

export const isAnimated = (alias: AdProductType) => alias === ANIMATION || alias === ANIMATION_FRAME;
export const isFramed = (alias: AdProductType) => alias === FRAME || alias === ANIMATION_FRAME;

export const aliasOf = ({ isAnimate, isFrame }: { isAnimate: boolean; isFrame: boolean }) => {
  if (isAnimate) return isFrame ? ANIMATION_FRAME : ANIMATION;
  return isFrame ? FRAME : EMPTY;
};

export const findHighlight = ({ availableProducts }: ProductSettings, alias: AdProductType) =>
  availableProducts?.find((product) => product?.listHighlightingData?.title === alias);

/** The initial choice: the running highlight, or the default for a purchase. */
export function initialHighlight(settings: ProductSettings, hasPhotosEnough: boolean): Highlight {
  const { ofPackage, bought } = runningHighlight(settings);
  const running = ofPackage ?? bought;
  const source = running ?? settings.selectedProduct;
  // Without an id nothing may match, not even an offer that lacks a `productId`; the alias then
  // becomes the combination.
  const known = settings.availableProducts?.find(
    (product) => !!source?.id && product?.productId === source.id,
  );
  const alias = (known?.listHighlightingData?.title as AdProductType | undefined) ?? ANIMATION_FRAME;
  // photos may have been removed since the animation was bought
  const isPossible = hasPhotosEnough || !isAnimated(alias) || (running && known);
  // Running days are kept even if they aren't on sale: 30 from a package stays 30, while an ended
  // product of 30 days starts at 3.
  return {
    alias: isPossible ? alias : FRAME,
    days: running?.duration || initialDays(source?.duration),
  };
}
