import { useState } from 'react';
import type { BidModalProps } from './BidModal';
import type { OfferCurrency } from './PriceUnitSwitcher';

export const UNITS: readonly OfferCurrency[] = ['eur', 'usd', 'mdl'];
export const AMOUNT_LENGTH = 8;

/** Nothing typed reads as a number, too. */
const isAmount = (text: string) => !Number.isNaN(Number(text)) && text !== '0' && text !== ' ';

type Props = Pick<BidModalProps, 'onSubmitPrice' | 'defaultCurrency'>;

export function useBidModalContent({ onSubmitPrice, defaultCurrency = 'mdl' }: Props) {
  const [selectedUnit, selectUnit] = useState(defaultCurrency);
  const [suggestedPrice, setSuggestedPrice] = useState('');

  return {
    selectedUnit,
    selectUnit,
    suggestedPrice,
    handleTextChange: (text: string) => {
      if (text.length <= AMOUNT_LENGTH && isAmount(text)) setSuggestedPrice(text);
    },
    sendSuggestion: async () => {
      const answer =
        suggestedPrice.trim() && onSubmitPrice({ amount: suggestedPrice, currency: selectedUnit });
      setSuggestedPrice('');
      if ((await answer) === false) setSuggestedPrice((typedSince) => typedSince || suggestedPrice);
    },
  };
}
