/*
 * Loads suggestions and promoted adverts for the text of the search field. The starting text is
 * requested at once and without adverts; typed texts go through `requestAfterPause`, which sends
 * both requests together. The two answers are paired by `useLastComplete` so that the list changes
 * as a whole. From the pair and the loading flags come `emptyState` and `failure`, which count
 * only if the latest request was for the text now in the field.
 */
import { useEffect, useRef } from 'react';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { SOURCE } from '@/config/adverts';
import { Booster_Placement, I18NEnum } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useLastComplete } from '@/hooks/useLastComplete';
import { currentLanguage, Languages } from '@/i18n/i18n';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { SuggestionsAnswer } from './suggestionTypes';

/**
 * Milliseconds without typing before a request is sent. Typing "o", "oc", "oct" faster than that
 * sends one request, for "oct".
 */
const TYPING_PAUSE = 500;

const noAnswer: Partial<SuggestionsAnswer> = {};

/**
 * Missing, null and empty lists count alike as no hits, so `noAnswer` gives false.
 */
const hasSuggestions = (answer: Partial<SuggestionsAnswer>) =>
  [answer.subcategories, answer.inSubcategories, answer.suggestions, answer.users].some(
    (hits) => hits?.length,
  );

/** Suggestions and promoted adverts for the typed text. The previous ones stay until the new ones have arrived. */
export function useSuggestions(inputValue: string) {
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const { execute, result } = api.suggestions.GetSuggestionsLazy({
    fetchPolicy: 'network-only',
    context: { needs: 'suggestions' },
  });
  const { chunks, chunksLazyLoading, executeBoosters } = useBoosters({
    isLazy: true,
    autoSendImpression: true,
  });

  const requestSuggestions = (prefix: string) => {
    // Any language other than Romanian is requested as Russian.
    const lang = currentLanguage() === Languages.ro ? I18NEnum.Ro : I18NEnum.Ru;
    return execute({ variables: { input: { prefix, lang } } });
  };

  const requestPromoted = (searchText: string) =>
    executeBoosters({
      fetchPolicy: 'network-only',
      variables: {
        input: {
          filter: { searchText },
          limit: 3,
          placement: Booster_Placement.SearchSuggestions,
          source: SOURCE,
        },
      },
    });

  // Each call replaces the waiting one, so at most one timer runs. An empty text only cancels it,
  // and the hits already loaded stay.
  const requestAfterPause = (text: string) => {
    clearTimeout(pause.current);
    if (!text) return;
    pause.current = setTimeout(() => {
      requestSuggestions(text);
      requestPromoted(text);
    }, TYPING_PAUSE);
  };

  // The effect runs once, on mount, and takes the starting text, even an empty one. Listing
  // `inputValue` as a dependency would send a request per letter and bypass the pause.
  const requestInitial = useEffectEvent(() => requestSuggestions(inputValue));
  useEffect(() => {
    requestInitial();
    // Stops a waiting request from being sent after the overlay is gone.
    return () => clearTimeout(pause.current);
  }, []);

  // False during the pause: with "octa" in the field and "oct" requested last, the answer belongs
  // to the older text.
  const isForThisText = result.variables?.input?.prefix === inputValue;

  // promoted adverts stand between the suggestions: arriving later, they would move the row that the user is about to press
  const isPartial = result.loading !== chunksLazyLoading;
  // The pair is partial while exactly one request is running. When both run it isn't, and
  // `previousData` keeps the earlier suggestions in it.
  const { suggestions, boosterChunks } = useLastComplete(
    {
      suggestions: (result.data ?? result.previousData)?.suggestions ?? noAnswer,
      boosterChunks: chunks,
    },
    isPartial,
  );

  // 'nothing' needs both requests finished for this very text. Until then a list without rows
  // counts as 'loading', also during the typing pause.
  const isAnswered = isForThisText && !result.loading && !chunksLazyLoading;
  const hasRows = hasSuggestions(suggestions) || !!boosterChunks[0]?.ads?.length;

  return {
    suggestions,
    boosterChunks,
    requestAfterPause,
    emptyState: hasRows ? undefined : isAnswered ? ('nothing' as const) : ('loading' as const),
    /** The error, if the request for this text has failed. */
    failure: isForThisText && !result.loading ? result.error : undefined,
    // Sends both requests without a pause. The promise waits for the suggestions only, not for the
    // adverts.
    repeat: async () => {
      requestPromoted(inputValue);
      await requestSuggestions(inputValue);
    },
  };
}
