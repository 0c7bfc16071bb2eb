import { useEffect, useRef } from 'react';
import { useBoosters } from '@/adverts/promoted/useBoosters';
import { SOURCE } from '@/config/adverts';
import { Booster_Placement, I18NEnum } from '@/config/schemaTypes';
import { api } from '@/graphql/api';
import { useWhole } from '@/hooks/useWhole';
import { currentLanguage, Languages } from '@/i18n/i18n';
import { useEffectEvent } from '@/platform/useEffectEvent';
import type { SuggestionsAnswer } from './picks';

const TYPING_PAUSE = 500;

const noAnswer: Partial<SuggestionsAnswer> = {};

const isFilled = (answer: Partial<SuggestionsAnswer>) =>
  [answer.subcategories, answer.inSubcategories, answer.suggestions, answer.users].some(
    (hits) => hits?.length,
  );

/** Hits and promoted adverts for the typed text; the former ones stay until the new ones are there. */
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

  const askForHits = (prefix: string) => {
    const lang = currentLanguage() === Languages.ro ? I18NEnum.Ro : I18NEnum.Ru;
    return execute({ variables: { input: { prefix, lang } } });
  };

  const askForPromoted = (searchText: string) =>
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

  const askAfterPause = (text: string) => {
    clearTimeout(pause.current);
    if (!text) return;
    pause.current = setTimeout(() => {
      askForHits(text);
      askForPromoted(text);
    }, TYPING_PAUSE);
  };

  const begin = useEffectEvent(() => askForHits(inputValue));
  useEffect(() => {
    begin();
    return () => clearTimeout(pause.current);
  }, []);

  const isAbout = result.variables?.input?.prefix === inputValue;

  // the promoted adverts stand between the hits: coming later, they would push rows away from under a finger
  const isHalf = result.loading !== chunksLazyLoading;
  const { suggestions, boosterChunks } = useWhole(
    {
      suggestions: (result.data ?? result.previousData)?.suggestions ?? noAnswer,
      boosterChunks: chunks,
    },
    isHalf,
  );

  const isAnswered = isAbout && !result.loading && !chunksLazyLoading;
  const hasRows = isFilled(suggestions) || !!boosterChunks[0]?.ads?.length;

  return {
    suggestions,
    boosterChunks,
    askAfterPause,
    emptyState: hasRows ? undefined : isAnswered ? ('nothing' as const) : ('loading' as const),
    /** Why there is no answer to this text. */
    failure: isAbout && !result.loading ? result.error : undefined,
    repeat: async () => {
      askForPromoted(inputValue);
      await askForHits(inputValue);
    },
  };
}
