import { api } from '@/graphql/api';

/** The advert's view counts; zeros until they are loaded. */
export function useAdViews(adId?: string) {
  const { data } = api.ad_page.GetAdViews({
    variables: { input: { adId } },
    skip: !adId,
    fetchPolicy: 'network-only',
  });

  return { total: data?.adViews?.total ?? 0, today: data?.adViews?.today ?? 0 };
}
