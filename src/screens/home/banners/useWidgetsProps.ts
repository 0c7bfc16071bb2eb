import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { DEFAULT_PAGE_SIZE, HostsName } from '@/config/constants';
import { BannerPlatform, BannerProject, BannerStatus, BannerType } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useAuth } from '@/platform/account/auth';
import { useExternalLinkNavigation } from '@/routes/useExternalLinkNavigation';

const variables = {
  input: {
    status: BannerStatus.BannerStatusActive,
    platform: BannerPlatform.BannerPlatformNewApp,
    bannerType: BannerType.BannerTypeWidget,
    bannerProject: BannerProject.BannerProjectDefault,
    pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE },
  },
};

export function useWidgetsProps() {
  const { currentUser, logOut } = useAuth();
  const { navigateToHref } = useExternalLinkNavigation();
  const { data, loading } = api.banners.Banners({
    variables,
    // the sign-in check learns here how to sign out somebody whose token has expired
    context: { host: HostsName.master, logOut },
  });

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
