import { api } from '@/graphql/api';
import { useRetry } from '@/hooks/useRetry';
import { pricesInCurrencies } from './pricesInCurrencies';

/** Converts the price with the current rates. Returns it in all main currencies, its own first. */
export function useGetCurrenciesRates(price: number, currency: string) {
  const { data, error, refetch } = api.currencies.GetCurrenciesRates({ fetchPolicy: 'cache-and-network' });
  useRetry(!!error, () => refetch().catch(() => {}));

  return pricesInCurrencies(price, currency, data?.getMainCurrenciesRates?.mainCurrenciesRates);
}
