import { api } from '@/graphql/api';

/** How often the advert was looked at; zeros until the answer is there. */
export function useAdViews(adId?: string) {
  const { data } = api.ad_page.GetAdViews({
    variables: { input: { adId } },
    skip: !adId,
    fetchPolicy: 'network-only',
  });

  return { total: data?.adViews?.total ?? 0, today: data?.adViews?.today ?? 0 };
}
