import { useState } from 'react';
import { useTypedNumber } from '@/hooks/useTypedNumber';
import type { OfferCurrency } from './PriceUnitSwitcher';

export const UNITS: readonly OfferCurrency[] = ['eur', 'usd', 'mdl'];
const LARGEST_AMOUNT = 99_999_999;

export type SuggestedPrice = { amount: string; currency: OfferCurrency };

export type Offer = {
  /** Closes the window as well. An offer that comes to `false` has failed, and its amount returns to the field. */
  onSubmitPrice: (price: SuggestedPrice) => unknown;
  defaultCurrency?: OfferCurrency;
};

export function useBidModalContent({ onSubmitPrice, defaultCurrency = 'mdl' }: Offer) {
  const [selectedUnit, selectUnit] = useState(defaultCurrency);
  const [suggestedPrice, setSuggestedPrice] = useState<number>();
  const priceField = useTypedNumber({
    value: suggestedPrice,
    onChange: (price) => {
      if (price !== 0 && (price ?? 0) <= LARGEST_AMOUNT) setSuggestedPrice(price);
    },
  });

  return {
    selectedUnit,
    selectUnit,
    suggestedPrice,
    priceField,
    sendSuggestion: async () => {
      if (!suggestedPrice) return;
      const answer = onSubmitPrice({ amount: String(suggestedPrice), currency: selectedUnit });
      setSuggestedPrice(undefined);
      if ((await answer) === false) setSuggestedPrice((typedSince) => typedSince ?? suggestedPrice);
    },
  };
}
