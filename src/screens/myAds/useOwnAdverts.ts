import { type Reference, useApolloClient } from '@apollo/client';
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { currentMoment } from '@/api/client/changes';
import { DEFAULT_PAGE_SIZE } from '@/config/limits';
import { Ad_State, Ads_Sort } from '@/config/schemaTypes';
import { listedSince } from '@/config/utils/listedSince';
import { api } from '@/graphql/api';
import { AdsViewsDocument, type AdsViewsQuery } from '@/graphql/generated';
import { gql } from '@/graphql/gql';
import { onGateway } from '@/graphql/repository';
import { useCachedPages } from '@/hooks/pagedLists/useCachedPages';
import { untilAdvertsSettle } from '@/ownAdverts/useAdvertStates';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { addAdViewsInLocalStorage } from '@/state/adViews';
import { type OwnAdvertsChange, onOwnAdvertsChange } from '@/state/ownAdverts';
import type { CabinetAdvert } from './card/cabinetAdvert';
import { isListedIn, type OwnTab } from './ownTabs';

// biome-ignore lint/suspicious/noExplicitAny: the cache's types don't know stored references
type StoredAdverts = any;

const PLACE = gql`
  fragment OwnAdvertPlace on Advert {
    state
    isExpired
    posted(input: { timezone: "Europe/Chisinau", getDiff: false })
    reseted(input: { timezone: "Europe/Chisinau", getDiff: false })
  }
`;

type Place = Partial<Pick<CabinetAdvert, 'state' | 'isExpired' | 'posted' | 'reseted'>>;

/**
 * The adverts of one tab. What leaves the tab while somebody looks, as a hidden advert "active", stays in sight, marked,
 * until another tab is shown. What joins it, such as a published one, comes at once when the tab is in front, else when
 * it comes there. What moves up in it does so out of sight: nobody's finger finds another row than it is meant for.
 */
export function useOwnAdverts({ tab, counter }: OwnTab, isShown: boolean) {
  const client = useApolloClient();
  const navigation = useNavigation();
  const changed = useRef(new Set<string>());
  const joinedAt = useRef(0);
  const raised = useRef(new Set<string>());

  const query = api.my_ads.AdsList({
    variables: {
      input: {
        tab,
        pagination: { limit: DEFAULT_PAGE_SIZE, skip: 0 },
        sort: Ads_Sort.SortAdsDateDesc,
      },
    },
    // adverts may come together with errors
    errorPolicy: 'all',
  });

  /** As much of it as is held. */
  const placeOf = (id: string) =>
    client.cache.readFragment<Place>({
      id: client.cache.identify({ __typename: 'Advert', id }),
      fragment: PLACE,
      returnPartialData: true,
    }) ?? {};

  const askForViews = async (adverts: readonly CabinetAdvert[]) => {
    const adIds = adverts.map(({ id }) => id);
    if (!adIds.length) return;
    const { data } = await client.query<AdsViewsQuery>(
      onGateway({ query: AdsViewsDocument, variables: { input: { adIds } }, fetchPolicy: 'no-cache' }),
    );
    addAdViewsInLocalStorage(
      (data?.adsViews?.views ?? []).flatMap(({ adId, total }) => (adId ? { adId, total: total ?? 0 } : [])),
      true,
    );
  };

  const list = useCachedPages(query, {
    rowsOf: ({ cabinetAds }) => cabinetAds?.ads,
    idOf: ({ id }) => id,
    isUnlisted: (advert) => changed.current.has(advert.id) && !isListedIn(tab, advert),
    totalOf: ({ cabinetAds }) => cabinetAds?.counters?.[counter],
    untilSettled: untilAdvertsSettle,
    onPage: (adverts) => {
      // without its views a card says 1
      askForViews(adverts).catch(() => {});
    },
    isOutdated: (moment) => joinedAt.current > moment,
  });

  const changeList = (change: (held: StoredAdverts, idOf: (advert: Reference) => string) => StoredAdverts) =>
    client.cache.modify<Record<string, StoredAdverts>>({
      fields: {
        [`cabinetAds:${tab}`]: (held, { readField }) =>
          change(held, (advert) => readField<string>('id', advert) ?? ''),
      },
    });

  const putRaisedFirst = useEffectEvent(() => {
    const raisedAt = (id = '') => listedSince(placeOf(id));
    const newest = raisedAt(list.rows[0]?.id);
    const ids = new Set([...raised.current].filter((id) => raisedAt(id) > newest));
    raised.current.clear();
    if (!ids.size) return;
    changeList((held, idOf) => {
      const isRaised = (advert: Reference) => ids.has(idOf(advert));
      const others = held.ads.filter((advert: Reference) => !isRaised(advert));
      return { ...held, ads: [...held.ads.filter(isRaised), ...others] };
    });
  });
  useFocusEffect(useCallback(() => putRaisedFirst, []));

  const follow = useEffectEvent(({ ids, state, areRenewed }: OwnAdvertsChange) => {
    if (state === Ad_State.AdStateRemoved) return;
    const held = new Set(list.rows.map(({ id }) => id));
    const moved = ids.filter((id) => areRenewed || !held.has(id));
    for (const id of ids) changed.current.add(id);
    // what was answered is written into the cache after this
    setTimeout(() => {
      const listed = moved.filter((id) => isListedIn(tab, { state, ...placeOf(id) }));
      for (const id of listed) raised.current.add(id);
      // those that only move up need no request: a dealer's whole list would come again for each of them
      const isJoined = listed.some((id) => !held.has(id));
      if (isJoined) joinedAt.current = currentMoment();
      if (!navigation.isFocused()) putRaisedFirst();
      else if (isJoined) list.renew();
    });
  });
  useEffect(() => onOwnAdvertsChange(follow), []);

  const dropLeft = useEffectEvent(async () => {
    // one that could not be hidden stays
    await untilAdvertsSettle();
    const left = new Set([...changed.current].filter((id) => !isListedIn(tab, placeOf(id))));
    if (!list.rows.some(({ id }) => left.has(id))) return;
    changeList((held, idOf) => {
      const ads = held.ads.filter((advert: Reference) => !left.has(idOf(advert)));
      const { counters } = held;
      const count = Math.max(0, (counters?.[counter] ?? 0) - (held.ads.length - ads.length));
      return { ...held, ads, counters: counters && { ...counters, [counter]: count } };
    });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: both when the tab is left and when it comes back
  useEffect(() => {
    dropLeft();
  }, [isShown]);

  return { list, counters: query.data?.cabinetAds?.counters };
}
