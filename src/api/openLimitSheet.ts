import type { ApolloError, ServerError } from '@apollo/client';
import { limitError, unauthorized } from '@/config/errorTexts';
import { ScreenNamesEnum } from '@/config/screenNames';
import { openRoute } from '@/routes/openRoute';

/** If the server refused a subscription because of the limit, opens the sheet about it. Returns whether it did. */
export function openLimitSheet({ networkError }: ApolloError, location: string) {
  const { result } = (networkError ?? {}) as Partial<ServerError>;
  const reason = typeof result === 'object' ? result.error_message : undefined;
  const isRefused = reason === limitError || reason === unauthorized;
  if (isRefused) openRoute(ScreenNamesEnum.LIMIT_FAVOURITES, { location });
  return isRefused;
}
