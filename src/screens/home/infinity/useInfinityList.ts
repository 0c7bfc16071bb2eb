import { useApolloClient } from '@apollo/client';
import { useRef } from 'react';
import { BOOSTER_RESTRICTED_CATEGORIES, useBoosters } from '@/adverts/promoted/useBoosters';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { BoosterPlacementData, SOURCE } from '@/config/adverts';
import { api } from '@/graphql/api';
import {
  type GetBoostersChunksQuery,
  GetInfinityScrollAdsDocument,
  type GetInfinityScrollAdsQuery,
} from '@/graphql/generated';
import { useIsDrawn } from '@/hooks/useIsDrawn';
import { useAuth } from '@/platform/account/auth';
import { newAdvertsRequest } from '../requests';
import { fillPlaceholders, PAGE_SIZE, sentAdverts } from './rows';

const { placement, size } = BoosterPlacementData.HOMEPAGE_INLINE;
const boostersInput = { placement, limit: size, source: SOURCE };

export function useInfinityList() {
  const { cache } = useApolloClient();
  const { currentUser } = useAuth();
  const isDrawn = useIsDrawn();
  const isPageOnItsWay = useRef(false);

  const { data, loading, ...list } = api.infinity_scroll.GetInfinityScrollAds({
    ...newAdvertsRequest,
    // the list lies below the screen when that opens
    skip: !isDrawn,
    // without it neither further pages nor refreshes would show and complete
    notifyOnNetworkStatusChange: true,
    onCompleted: () => askForPromotedAdverts(),
  });
  const stored = data?.infiniteScrollAds;

  /** The stored rows may have changed since the request went out, so they are read here. */
  const fillStoredRows = (answer: GetBoostersChunksQuery) => {
    const promoted = answer.boostersRandomChunks?.chunks?.[0]?.ads ?? [];
    cache.updateQuery<GetInfinityScrollAdsQuery>({ query: GetInfinityScrollAdsDocument }, (current) => {
      const rows = current?.infiniteScrollAds?.ads;
      if (!rows) return;
      const ads = fillPlaceholders(rows, promoted);
      if (ads.every((row, i) => row === rows[i])) return;
      return { infiniteScrollAds: { ...current.infiniteScrollAds!, ads } };
    });
  };

  const { chunks, chunksLoading, refetchBoosters } = useBoosters({
    variables: boostersInput,
    skip: !stored,
    onCompletedAction: fillStoredRows,
  });

  const askForPromotedAdverts = () => {
    const shown = chunks[0]?.ads ?? [];
    refetchBoosters({
      input: {
        ...boostersInput,
        filter: {
          excludedCategoryIds: BOOSTER_RESTRICTED_CATEGORIES,
          excludeIds: shown.flatMap(({ ad }) => (ad ? [{ id: String(ad.id) }] : [])),
        },
      },
    }).catch(() => {});
  };

  const fetchNextPage = async () => {
    // a second press would ask for the same page again, and a refresh is about to replace the rows
    if (isPageOnItsWay.current || loading) return;
    isPageOnItsWay.current = true;
    const skip = sentAdverts(stored?.ads?.length ?? 0);
    const reseted = String(stored?.reseted ?? '');
    await list
      .fetchMore({ variables: { input: { limit: PAGE_SIZE, skip, reseted } } })
      // the rows stay, and the button can be pressed again
      .catch(() => {});
    isPageOnItsWay.current = false;
  };

  const fetchMore = () => {
    fetchNextPage();
    addAnalyticsEvent(AnalyticsEventsEnum.SHOW_MORE, { custom_user_id: currentUser?.userId ?? '' });
  };

  return {
    infinityScrollAds: stored?.ads ?? [],
    infinityScrollAdsLoading: loading || chunksLoading,
    fetchMore,
  };
}
