import type { ApolloClient, DocumentNode, QueryOptions } from '@apollo/client';
import { BOOSTER_RESTRICTED_CATEGORIES } from '@/adverts/promoted/useBoosters';
import type { FirstAnswersCache } from '@/api/client/FirstAnswersCache';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import {
  BannerPlatform,
  BannerProject,
  BannerStatus,
  BannerType,
  Recommendations_Placement,
} from '@/config/schemaTypes';
import { CategoryTreeDocument, GetBannersDocument, GetHomepageAdsDocument } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { languageReady } from '@/i18n/i18n';
import { authActions, getUserToken } from '@/platform/account/auth';
import { firstScreenShown } from '@/platform/firstScreen';
import { whenIdle } from '@/platform/idle';
import { readUserTrackingId } from '@/state/trackingId';
import { PAGE_SIZE } from './infinity/feedRows';

const { placement, size } = BoosterPlacementData.HOMEPAGE_TOP;

/** The first request of each block. */
export const bannersRequest = {
  variables: {
    input: {
      status: BannerStatus.BannerStatusActive,
      platform: BannerPlatform.BannerPlatformNewApp,
      bannerType: BannerType.BannerTypeWidget,
      bannerProject: BannerProject.BannerProjectDefault,
      pagination: { skip: 0, limit: DEFAULT_PAGE_SIZE },
    },
  },
  // the client calls it if the user's token turns out to have expired
  context: { logOut: authActions.logOut },
};

export const categoriesRequest = { variables: { input: {} }, context: { needs: 'categoryTree' } };

export const newAdvertsRequest = { variables: { input: { limit: PAGE_SIZE, skip: 0 } } };

export const recommendationsRequest = (userTrackingId: string) => ({
  variables: {
    BoostersInput: {
      source: SOURCE,
      placement,
      limit: size,
      filter: {
        excludedCategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
        excludedSubcategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
      },
    },
    RecommendationsInput: {
      source: SOURCE,
      placement: Recommendations_Placement.Homepage,
      size,
      userTrackingId,
    },
  },
  context: { needs: ['boostersRandomChunks', 'recommendations'] },
});

/**
 * Sends the blocks' first requests while the app is still starting. A block that later sends the same request shares the
 * answer, or finds it in the cache and opens with its content. Resolves when the requests are sent, `answered` when all
 * have been answered.
 */
export async function prefetchHome(client: ApolloClient<object>) {
  const [token, trackingId] = await Promise.all([getUserToken(), readUserTrackingId(), languageReady]);
  const cache = client.cache as FirstAnswersCache;
  const prefetch = (query: DocumentNode, request: Pick<QueryOptions, 'variables' | 'context'>) => {
    cache.deferWritesOf(query);
    // after a failure the block itself sends the request again, and shows its error
    return client.query({ query, ...onGateway(request) }).catch(() => {});
  };

  firstScreenShown.then(() => whenIdle(() => cache.writeDeferred()));
  const answered = Promise.all([
    (token || trackingId) &&
      prefetch(GetHomepageAdsDocument, recommendationsRequest(token ? '' : trackingId)),
    prefetch(GetBannersDocument, bannersRequest),
    prefetch(CategoryTreeDocument, categoriesRequest),
  ]);
  return { answered };
}
