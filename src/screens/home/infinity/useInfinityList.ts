import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { type AdvertPage, useAdvertPages } from '@/adverts/list/useAdvertPages';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { GetInfinityScrollAdsDocument, type GetInfinityScrollAdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { pageContext } from '@/hooks/pagedLists/pageVariables';
import { useIsFirstScreenShown } from '@/hooks/useIsFirstScreenShown';
import { joinHomeRefresh, repeatFailedRequests } from '../refresh';
import { newAdvertsRequest } from '../requests';
import { type FeedRow, feedRows, PAGE_SIZE } from './feedRows';
import { usePromotedChunks } from './usePromotedChunks';

type FeedPage = AdvertPage<FeedRow> & {
  /** The number of adverts that the server sent, without promoted ones. */
  sent: number;
  /** The number of adverts in the whole feed. */
  count: number;
  /** Identifies the feed; sent with the requests for its further pages. */
  reseted: string;
  chunk: number;
};

export function useInfinityList() {
  const client = useApolloClient();
  // the list is below the fold when the screen opens
  const skip = !useIsFirstScreenShown();
  const { chunks, requestChunk } = usePromotedChunks();

  const askPage = async (loaded: readonly FeedPage[]): Promise<FeedPage> => {
    const previous = loaded.at(-1);
    const sent = loaded.reduce((sum, page) => sum + page.sent, 0);
    const isFullPageExpected = !previous || previous.count >= sent + PAGE_SIZE;
    // sent together with the page's own request, so that the page rarely shows placeholders
    const earlyChunk = isFullPageExpected && requestChunk();

    const { data } = await client.query<GetInfinityScrollAdsQuery>(
      onGateway({
        query: GetInfinityScrollAdsDocument,
        ...(previous
          ? { variables: { input: { limit: PAGE_SIZE, skip: sent, reseted: previous.reseted } } }
          : newAdvertsRequest),
        context: { needs: 'infiniteScrollAds', ...pageContext },
        fetchPolicy: 'no-cache',
      }),
    );
    const adverts = data.infiniteScrollAds?.ads ?? [];
    // the count may be outdated or missing
    const chunk = earlyChunk || (adverts.length === PAGE_SIZE ? requestChunk() : 0);
    return {
      rows: feedRows(adverts, chunk),
      sent: adverts.length,
      count: data.infiniteScrollAds?.count ?? 0,
      reseted: String(data.infiniteScrollAds?.reseted ?? ''),
      chunk,
    };
  };

  const list = useAdvertPages({ askPage, skip });

  const latest = useRef(list);
  latest.current = list;
  useEffect(
    () =>
      joinHomeRefresh({
        refresh: () => latest.current.refresh(),
        repeatFailed: () => (latest.current.error ? latest.current.refresh() : undefined),
      }),
    [],
  );

  const showMore = () => {
    list.loadMore();
    addAnalyticsEvent(AnalyticsEventsEnum.SHOW_MORE, {});
  };

  const lastChunk = list.pages.at(-1)?.chunk;
  const isChunkAwaited = !!lastChunk && !chunks[lastChunk];
  const isBusy = list.isLoading || list.isLoadingMore || list.isRefreshing || isChunkAwaited;

  return { list, chunks, isBusy, showMore, repeat: () => repeatFailedRequests(client) };
}
