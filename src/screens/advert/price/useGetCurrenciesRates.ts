import { api } from '@/graphql/api';
import { pricesInCurrencies } from './pricesInCurrencies';

/** The price in all main currencies, its own first. */
export function useGetCurrenciesRates(price: number, currency: string) {
  const { data } = api.currencies.GetCurrenciesRates({ fetchPolicy: 'cache-and-network' });

  return pricesInCurrencies(price, currency, data?.getMainCurrenciesRates?.mainCurrenciesRates);
}
