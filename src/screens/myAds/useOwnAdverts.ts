import { type Reference, useApolloClient } from '@apollo/client';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { currentMoment } from '@/api/client/changes';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { Ad_State, Ads_Sort } from '@/config/schemaTypes';
import { listedSince } from '@/config/utils/listedSince';
import { api } from '@/graphql/api';
import { gql } from '@/graphql/gql';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { untilAdvertsSettle } from '@/ownAdverts/useAdvertStates';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { type OwnAdvertsChange, onOwnAdvertsChange } from '@/state/ownAdverts';
import type { CabinetAdvert } from './card/cabinetAdvert';
import { isListedIn, type OwnTab } from './ownTabs';
import { useViewCounts } from './useViewCounts';

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredAdverts = any;

const LISTING_FIELDS = gql`
  fragment OwnAdvertListing on Advert {
    state
    isExpired
    posted(input: { timezone: "Europe/Chisinau", getDiff: false })
    reseted(input: { timezone: "Europe/Chisinau", getDiff: false })
  }
`;

type ListingFields = Partial<Pick<CabinetAdvert, 'state' | 'isExpired' | 'posted' | 'reseted'>>;

/**
 * The adverts of one tab. An advert that leaves the tab, such as a hidden one in "active", stays visible until the
 * user changes the tab. An advert that joins the tab, such as a published one, appears at once if the tab is visible,
 * otherwise when it becomes visible. Renewed adverts move to the top only while the list is covered, so that no row
 * moves away from the user's finger.
 */
export function useOwnAdverts({ tab, counter }: OwnTab, isShown: boolean) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const changedIds = useRef(new Set<string>());
  const lastJoinedAt = useRef(0);
  const renewedIds = useRef(new Set<string>());
  const loadViews = useViewCounts();

  const query = api.my_ads.AdsList({
    variables: {
      input: {
        tab,
        pagination: { limit: DEFAULT_PAGE_SIZE, skip: 0 },
        sort: Ads_Sort.SortAdsDateDesc,
      },
    },
    // the server may send adverts together with errors
    errorPolicy: 'all',
  });

  /** The fields that the cache has. */
  const readListing = (id: string) =>
    client.cache.readFragment<ListingFields>({
      id: client.cache.identify({ __typename: 'Advert', id }),
      fragment: LISTING_FIELDS,
      returnPartialData: true,
    }) ?? {};

  const list = useCachedPages(query, {
    rowsOf: ({ cabinetAds }) => cabinetAds?.ads,
    idOf: ({ id }) => id,
    isUnlisted: (advert) => changedIds.current.has(advert.id) && !isListedIn(tab, advert),
    totalOf: ({ cabinetAds }) => cabinetAds?.counters?.[counter],
    untilSettled: untilAdvertsSettle,
    onPage: (adverts) => {
      loadViews(adverts.map(({ id }) => id));
    },
    isOutdated: (moment) => lastJoinedAt.current > moment,
  });

  const changeList = (
    change: (stored: StoredAdverts, idOf: (advert: Reference) => string) => StoredAdverts,
  ) =>
    client.cache.modify<Record<string, StoredAdverts>>({
      fields: {
        [`cabinetAds:${tab}`]: (stored, { readField }) =>
          change(stored, (advert) => readField<string>('id', advert) ?? ''),
      },
    });

  const removeRows = (removedIds: ReadonlySet<string>) => {
    if (!list.rows.some(({ id }) => removedIds.has(id))) return;
    changeList((stored, idOf) => {
      const ads = stored.ads.filter((advert: Reference) => !removedIds.has(idOf(advert)));
      const { counters } = stored;
      const count = Math.max(0, (counters?.[counter] ?? 0) - (stored.ads.length - ads.length));
      return { ...stored, ads, counters: counters && { ...counters, [counter]: count } };
    });
  };

  const moveRenewedToTop = useEffectEvent(() => {
    const renewedAt = (id = '') => listedSince(readListing(id));
    const newest = renewedAt(list.rows[0]?.id);
    const ids = new Set([...renewedIds.current].filter((id) => renewedAt(id) > newest));
    renewedIds.current.clear();
    if (!ids.size) return;
    changeList((stored, idOf) => {
      const isRenewed = (advert: Reference) => ids.has(idOf(advert));
      const others = stored.ads.filter((advert: Reference) => !isRenewed(advert));
      return { ...stored, ads: [...stored.ads.filter(isRenewed), ...others] };
    });
  });
  useFocusEffect(useCallback(() => moveRenewedToTop, []));

  const handleChange = useEffectEvent(({ ids, state, areRenewed }: OwnAdvertsChange) => {
    if (state === Ad_State.AdStateRemoved) return removeRows(new Set(ids));
    const shownIds = new Set(list.rows.map(({ id }) => id));
    const candidateIds = ids.filter((id) => areRenewed || !shownIds.has(id));
    for (const id of ids) changedIds.current.add(id);
    // the cache gets the answer only after this event
    setTimeout(() => {
      const listedIds = candidateIds.filter((id) => isListedIn(tab, { state, ...readListing(id) }));
      for (const id of listedIds) renewedIds.current.add(id);
      // adverts that only move to the top need no request: it would reload a dealer's whole list each time
      const hasJoined = listedIds.some((id) => !shownIds.has(id));
      if (hasJoined) lastJoinedAt.current = currentMoment();
      if (!navigation.isFocused()) moveRenewedToTop();
      else if (hasJoined) list.renew();
    });
  });
  useEffect(() => onOwnAdvertsChange(handleChange), []);

  const removeLeftAdverts = useEffectEvent(async () => {
    // an advert that could not be hidden stays in the tab
    await untilAdvertsSettle();
    const leftIds = new Set([...changedIds.current].filter((id) => !isListedIn(tab, readListing(id))));
    removeRows(leftIds);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs when the tab is hidden and when it is shown again
  useEffect(() => {
    removeLeftAdverts();
  }, [isShown]);

  return { list, counters: query.data?.cabinetAds?.counters };
}
