/*
 * Requests the banners with the shared home request and handles their presses. A missing answer
 * gives an empty list.
 */
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { api } from '@/graphql/api';
import { useExternalLinkNavigation } from '@/routes/useExternalLinkNavigation';
import { bannersRequest } from '../requests';

export function useWidgetsProps() {
  const { navigateToHref } = useExternalLinkNavigation();
  const { data, loading } = api.banners.Banners(bannersRequest);

  // Returns the handler for one banner, so it can be called while rendering. A banner without a
  // destination opens nothing, but its press is still reported, with an empty query.
  const handleBlogItem = (index: number, destinationUrl?: string | null) => () => {
    if (destinationUrl) navigateToHref(destinationUrl);
    addAnalyticsEvent(AnalyticsEventsEnum.HOME_PLACEMENT_BLOG, {
      index,
      query: destinationUrl ?? '',
    });
  };

  return { banners: data?.banners?.banners ?? [], loading, handleBlogItem };
}
