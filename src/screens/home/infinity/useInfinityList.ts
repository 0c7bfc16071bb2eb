import { useApolloClient } from '@apollo/client';
import { useEffect, useRef } from 'react';
import { type AdvertPage, useAdvertPages } from '@/adverts/list/useAdvertPages';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum } from '@/analytics/events';
import { GetInfinityScrollAdsDocument, type GetInfinityScrollAdsQuery } from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { pageContext } from '@/hooks/pagedLists/pageVariables';
import { useIsDrawn } from '@/hooks/useIsDrawn';
import { joinHomeRefresh, repeatFailedRequests } from '../refresh';
import { newAdvertsRequest } from '../requests';
import { type FeedRow, feedRows, PAGE_SIZE } from './rows';
import { usePromotedChunks } from './usePromotedChunks';

type FeedPage = AdvertPage<FeedRow> & {
  /** How many adverts the server has sent for it. */
  sent: number;
  /** How many the feed has. */
  count: number;
  /** Names the feed that the further pages are cut from. */
  reseted: string;
  chunk: number;
};

export function useInfinityList() {
  const client = useApolloClient();
  // the list lies below the screen when that opens
  const skip = !useIsDrawn();
  const { chunks, askForChunk } = usePromotedChunks();

  const askPage = async (loaded: readonly FeedPage[]): Promise<FeedPage> => {
    const former = loaded.at(-1);
    const sent = loaded.reduce((sum, page) => sum + page.sent, 0);
    const isFullPageExpected = !former || former.count >= sent + PAGE_SIZE;
    // both requests travel together, so that a page rarely shows gaps
    const earlyChunk = isFullPageExpected && askForChunk();

    const { data } = await client.query<GetInfinityScrollAdsQuery>(
      onGateway({
        query: GetInfinityScrollAdsDocument,
        ...(former
          ? { variables: { input: { limit: PAGE_SIZE, skip: sent, reseted: former.reseted } } }
          : newAdvertsRequest),
        context: { needs: 'infiniteScrollAds', ...pageContext },
        fetchPolicy: 'no-cache',
      }),
    );
    const adverts = data.infiniteScrollAds?.ads ?? [];
    // the count is only a guess: the feed may have grown, or not be counted
    const chunk = earlyChunk || (adverts.length === PAGE_SIZE ? askForChunk() : 0);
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
