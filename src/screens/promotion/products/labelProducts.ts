import { type ProductSettings, runningLabel } from '@/paidServices/productSettings';
import { initialDays } from './days';

export const SHORT_LABEL_LENGTH = 3;
/** This label is only shown to buyers if the advert has a cadastral number. */
export const CADASTR = 'cadastr';

export type LabelProduct = NonNullable<NonNullable<ProductSettings['availableProducts']>[number]>;

export const initialLabel = (settings: ProductSettings) => {
  const running = runningLabel(settings);
  const source = running ?? settings.selectedProduct;
  return {
    number: source?.labelId ?? settings.availableProducts?.[0]?.labelProductData?.label ?? 0,
    days: running?.duration || initialDays(source?.duration),
  };
};
