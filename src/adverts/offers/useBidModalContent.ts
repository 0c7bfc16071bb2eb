import { useState } from 'react';
import { useTypedNumber } from '@/hooks/useTypedNumber';
import type { BidModalProps } from './BidModal';
import type { OfferCurrency } from './PriceUnitSwitcher';

export const UNITS: readonly OfferCurrency[] = ['eur', 'usd', 'mdl'];
const LARGEST_AMOUNT = 99_999_999;

type Props = Pick<BidModalProps, 'onSubmitPrice' | 'defaultCurrency'>;

export function useBidModalContent({ onSubmitPrice, defaultCurrency = 'mdl' }: Props) {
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
