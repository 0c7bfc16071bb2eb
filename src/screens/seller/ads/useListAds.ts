/*
 * Loads a seller's adverts page by page, asks for the promoted ones separately, and merges both
 * into rows through `profileRows`. The two requests can finish in either order, so a ref remembers
 * how many adverts were in sight before the promoted ones came. Closing the tab empties the rows
 * and resets that count.
 */
import { useApolloClient } from '@apollo/client';
import { useMemo, useRef } from 'react';
import { type CountedPage, loadNextAdverts } from '@/adverts/list/loadNextAdverts';
import { useAdvertPages } from '@/adverts/list/useAdvertPages';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { Booster_Placement } from '@/config/schemaTypes';
import {
  type AccountFragmentFragment,
  type AdvertSmallFragmentFragment,
  GetProfileAdsDocument,
  type GetProfileAdsQuery,
} from '@/graphql/generated';
import { onGateway } from '@/graphql/repository';
import { pageContext } from '@/hooks/pagedLists/pageVariables';
import { useLastComplete } from '@/hooks/useLastComplete';
import { DEFAULT_PER_PAGE } from '@/sellers/reviews/reviewModel';
import { profileRows } from './profileRows';

type Advert = AdvertSmallFragmentFragment;

/** The seller's adverts, the promoted ones first. They are reloaded each time their tab opens. */
export function useListAds(user: AccountFragmentFragment | undefined, isOpen: boolean) {
  const client = useApolloClient();
  const login = user?.login ?? '';
  const hasBeenOpen = useRef(isOpen);
  // Stays true once the tab has been open, so closing it skips the pages but not the promoted
  // adverts.
  hasBeenOpen.current ||= isOpen;

  const { chunks, chunksLoading } = useBoosters({
    variables: {
      limit: 1,
      chunkSize: 2,
      filter: { userIdStrict: user?.id },
      placement: Booster_Placement.ProfileAdsListHeader,
    },
    autoSendImpression: true,
    skip: !login || !hasBeenOpen.current,
  });

  const ask = async (skip: number) => {
    const { data } = await client.query<GetProfileAdsQuery>(
      onGateway({
        query: GetProfileAdsDocument,
        variables: { input: { login, pagination: { skip, limit: DEFAULT_PER_PAGE } } },
        context: pageContext,
        fetchPolicy: 'no-cache',
      }),
    );
    // An answer without `profileAds` counts as a failure, not as a seller without adverts.
    if (!data?.profileAds) throw new Error();
    const adverts = data.profileAds.ads ?? [];
    const count = data.profileAds.count ?? 0;
    // With 20 skipped and 5 received of 25, 25 >= 25 ends the list. A missing count becomes 0,
    // which ends it too.
    return { adverts, count, isLast: skip + adverts.length >= count };
  };
  const list = useAdvertPages<CountedPage<Advert>>({
    subject: login,
    skip: !login || !isOpen,
    askPage: (loaded) => loadNextAdverts(loaded, ask),
  });

  const whole = useLastComplete({ list, chunks }, isOpen && list.isLoading !== chunksLoading);
  const { rows: adverts, isLoading, error } = whole.list;
  const shownBefore = useRef(0);
  // If 20 adverts are shown while the promoted ones still load, this keeps 20, and the promoted
  // ones later go in below them. Once they are there the number stays, so the rows keep their
  // order.
  if (!isOpen || isLoading) shownBefore.current = 0;
  else if (chunksLoading) shownBefore.current = adverts.length;
  const rows = useMemo(() => {
    if (!isOpen || isLoading || error) return [];
    const promoted = whole.chunks.flatMap(({ ads }) => (ads ?? []).flatMap(({ ad }) => ad ?? []));
    return profileRows(adverts, promoted, shownBefore.current);
  }, [whole.chunks, adverts, isOpen, isLoading, error]);

  // A closed tab reports neither loading nor an error, whatever the requests are doing.
  return isOpen
    ? { ...whole.list, rows }
    : { ...list, rows, isLoading: false, isComplete: true, error: undefined };
}
