import { useFormDraft } from '@/hooks/useFormDraft';
import { useNumberField } from '@/hooks/useNumberField';
import type { OfferCurrency } from './PriceUnitSwitcher';

export const UNITS: readonly OfferCurrency[] = ['eur', 'usd', 'mdl'];
const LARGEST_AMOUNT = 99_999_999;

export type SuggestedPrice = { amount: string; currency: OfferCurrency };

export type Offer = {
  /** Identifies the advert or message that the offer is for. What was typed is kept under this name. */
  name: string;
  /** Also closes the window. If it resolves to `false`, the offer has failed and its amount returns to the field. */
  onSubmitPrice: (price: SuggestedPrice) => unknown;
  defaultCurrency?: OfferCurrency;
};

type Typed = { price?: number; currency: OfferCurrency };

export function useBidModalContent({ name, onSubmitPrice, defaultCurrency = 'mdl' }: Offer) {
  const [{ price, currency }, setTyped] = useFormDraft<Typed>(`offer ${name}`, {
    currency: defaultCurrency,
  });
  const setPrice = (change: (typed?: number) => number | undefined) =>
    setTyped((state) => ({ ...state, price: change(state.price) }));
  const priceField = useNumberField({
    value: price,
    takesZero: false,
    onChange: (typed) => {
      if ((typed ?? 0) <= LARGEST_AMOUNT) setPrice(() => typed);
    },
  });

  return {
    selectedUnit: currency,
    selectUnit: (unit: OfferCurrency) => setTyped((state) => ({ ...state, currency: unit })),
    suggestedPrice: price,
    priceField,
    sendSuggestion: async () => {
      if (!price) return;
      const answer = onSubmitPrice({ amount: String(price), currency });
      setPrice(() => undefined);
      if ((await answer) === false) setPrice((typedSince) => typedSince ?? price);
    },
  };
}
