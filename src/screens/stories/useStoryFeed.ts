/*
 * Builds the viewer's list from the chunks in the route's parameters and swaps it for a longer
 * fetched list when one arrives. onStoryShown drives the side effects: it reports the shown story
 * when idle, and near the end of a short list it asks once for more.
 */
import { useLazyQuery } from '@apollo/client';
import { useRef } from 'react';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum } from '@/analytics/events';
import { type BoostersRequest, GET_BOOSTERS_ADS } from '@/api/rest/boosters';
import { SOURCE } from '@/config/device';
import { BOOSTER_CACHEABLE_INDEX } from '@/config/limits';
import { currentLanguage } from '@/i18n/i18n';
import { whenIdle } from '@/platform/idle';
import type { StoryAd } from './storyTypes';
import { useBoosters } from './useBoosters';

export type StoriesRouteParams = {
  boosterChunks: { boosters?: StoryAd[] | null; impressionToken?: string | null }[];
  /** The story shown first. */
  sliderIndex: number;
  /** For analytics. */
  location: string;
  /** The placement from which more stories are requested. */
  placement: string;
  storiesVariables?: Partial<BoostersRequest>;
};

/** Stories to have loaded: with fewer, more are requested near the end. */
const ENOUGH_STORIES = 30;

/** The viewer's adverts: loads more near the end, and reports each one that is shown. */
export function useStoryFeed({ boosterChunks, location, placement, storiesVariables }: StoriesRouteParams) {
  const { registerBoosterImpression } = useBoosters();
  const [getMoreBoosters, { data, called, loading }] = useLazyQuery(GET_BOOSTERS_ADS, {
    fetchPolicy: 'network-only',
  });
  // A ref changes at once, so two calls before the next render still send one request. Nothing
  // resets it, so a failed request is not repeated.
  const hasRequestedMore = useRef(false);

  const initial = boosterChunks.flatMap(({ boosters }) => boosters ?? []);
  const fetched: StoryAd[] = (data?.boostersResponse?.chunks ?? [])
    .flatMap(({ boosters }) => boosters ?? [])
    .filter(({ images }) => images?.length);
  // The fetched list replaces the initial one and is not appended. A list that is no longer is
  // ignored: with 10 stories passed in, 8 fetched change nothing and 30 take over.
  const ads = fetched.length > initial.length ? fetched : initial;

  const requestMore = () => {
    if (hasRequestedMore.current) return;
    hasRequestedMore.current = true;
    getMoreBoosters({
      variables: {
        ...storiesVariables,
        source: SOURCE,
        placement,
        size: ENOUGH_STORIES,
        chunkSize: 1,
        lang: currentLanguage(),
        index: storiesVariables?.index ?? BOOSTER_CACHEABLE_INDEX,
      },
    });
  };

  const report = ({ id }: StoryAd) => {
    for (const { boosters, impressionToken } of boosterChunks) {
      if (impressionToken && boosters?.some((booster) => booster.id === id))
        registerBoosterImpression(impressionToken);
    }
    addAnalyticsEvent(AnalyticsEventsEnum.STORIES, {
      action: AnalyticsActionsEnum.START,
      ad_id: id,
      location,
    });
  };

  const onStoryShown = (index: number) => {
    const story = ads[index];
    if (story) whenIdle(() => report(story));
    // With 10 initial stories, indexes 8 and 9 start the request; with 30 or more none does.
    if (index >= initial.length - 2 && initial.length < ENOUGH_STORIES) requestMore();
  };

  // Stays false until a request has been made and has ended, so an empty list still waiting for
  // its answer does not count as empty.
  return { ads, onStoryShown, isEmpty: !ads.length && called && !loading };
}
