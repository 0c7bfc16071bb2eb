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
import { firstDrawing } from '@/platform/firstDrawing';
import { whenIdle } from '@/platform/idle';
import { readUserTrackingId } from '@/state/trackingId';
import { PAGE_SIZE } from './infinity/rows';

const { placement, size } = BoosterPlacementData.HOMEPAGE_TOP;

/** What each block first asks for. */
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
  // the sign-in check learns here how to sign out somebody whose token has expired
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
 * Sends the blocks' first requests while the app is still setting itself up. A block that comes to ask the same
 * shares the answer, or finds it in the cache and opens with its contents. Settles when they leave, `answered` when all
 * have been answered.
 */
export async function prefetchHome(client: ApolloClient<object>) {
  const [token, trackingId] = await Promise.all([getUserToken(), readUserTrackingId(), languageReady]);
  const cache = client.cache as FirstAnswersCache;
  const prefetch = (query: DocumentNode, request: Pick<QueryOptions, 'variables' | 'context'>) => {
    cache.handOn(query);
    // a block that finds nothing asks again, and deals with the failure
    return client.query({ query, ...onGateway(request) }).catch(() => {});
  };

  firstDrawing.then(() => whenIdle(() => cache.takeIn()));
  const answered = Promise.all([
    (token || trackingId) &&
      prefetch(GetHomepageAdsDocument, recommendationsRequest(token ? '' : trackingId)),
    prefetch(GetBannersDocument, bannersRequest),
    prefetch(CategoryTreeDocument, categoriesRequest),
  ]);
  return { answered };
}
