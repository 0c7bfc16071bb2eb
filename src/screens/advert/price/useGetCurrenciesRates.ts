import { api } from '@/graphql/api';
import { pricesOf } from './pricesOf';

/** The price in all main currencies, its own first. */
export function useGetCurrenciesRates(price: number, currency: string) {
  const { data } = api.currencies.GetCurrenciesRates({ fetchPolicy: 'cache-and-network' });

  return pricesOf(price, currency, data?.getMainCurrenciesRates?.mainCurrenciesRates);
}
