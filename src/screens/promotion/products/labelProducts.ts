import { Ad_ProductState } from '@/config/schemaTypes';
import { daysOnSale } from './days';
import type { ProductSettings } from './useProductSettings';

const { AdProductStateActive } = Ad_ProductState;

export const SHORT_LABEL_LENGTH = 3;
/** Shown to buyers only with a cadastral number. */
export const CADASTR = 'cadastr';

export type LabelProduct = NonNullable<NonNullable<ProductSettings['availableProducts']>[number]>;

export const isOfPackage = ({ ad }: ProductSettings) =>
  ad?.package?.state === AdProductStateActive && !!ad.package.label?.enable;

/** The package's label while the package runs, else the one that was bought. */
export function runningLabel({ ad, selectedProduct }: ProductSettings) {
  const { state, label } = ad?.package ?? {};
  if (state === AdProductStateActive && label?.enable) return label;
  return selectedProduct?.state === AdProductStateActive ? selectedProduct : undefined;
}

export const initialLabel = (settings: ProductSettings) => {
  const running = runningLabel(settings);
  const source = running ?? settings.selectedProduct;
  return {
    number: source?.labelId ?? settings.availableProducts?.[0]?.labelProductData?.label ?? 0,
    days: running?.duration || daysOnSale(source?.duration),
  };
};
