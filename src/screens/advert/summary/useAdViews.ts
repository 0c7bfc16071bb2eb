import { api } from '@/graphql/api';
import { useRetry } from '@/hooks/useRetry';

/** The advert's view counts; zeros until they are loaded. */
export function useAdViews(adId?: string) {
  const { data, error, refetch } = api.ad_page.GetAdViews({
    variables: { input: { adId } },
    skip: !adId,
    fetchPolicy: 'network-only',
  });
  useRetry(!!error, () => refetch().catch(() => {}));

  return { total: data?.adViews?.total ?? 0, today: data?.adViews?.today ?? 0 };
}
