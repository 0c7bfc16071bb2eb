import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { useExternalLinkNavigation } from '@/routes/useExternalLinkNavigation';
import { bannersRequest } from '../requests';

export function useWidgetsProps() {
  const { currentUser } = useAuth();
  const { navigateToHref } = useExternalLinkNavigation();
  const { data, loading } = api.banners.Banners(bannersRequest);

  const handleBlogItem = (index: number, destinationUrl?: string | null) => () => {
    if (destinationUrl) navigateToHref(destinationUrl);
    addAnalyticsEvent(AnalyticsEventsEnum.HOME_PLACEMENT_BLOG, {
      custom_user_id: currentUser?.id,
      index,
      query: destinationUrl ?? '',
    });
  };

  return { banners: data?.banners?.banners ?? [], loading, handleBlogItem };
}
