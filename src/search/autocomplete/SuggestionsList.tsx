/*
 * Draws what stands below the search field: hits while there is text, otherwise recent searches.
 * SuggestionsList and the memoised Rows work as a pair: on a keystroke React first renders with
 * the old props, which Rows skips, and then with the new ones at a lower priority. Rows chooses
 * between Hits and the history, and Hits between a failure, a loading or empty state and the rows
 * themselves.
 */
import { memo, useDeferredValue } from 'react';
import styled from 'styled-components/native';
import EmptyPage from '@/components/states/EmptyPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Boosters } from './Boosters';
import { HitCount } from './HitCount';
import { SuggestionInSubcategories } from './SuggestionInSubcategories';
import { Suggestions, Users } from './Suggestions';
import { SuggestionsSubcategories } from './SuggestionsSubcategories';
import type { useAutocomplete } from './useAutocomplete';

/**
 * Taken from the hook's result, so that a change there shows up here as a type error.
 */
type Autocomplete = ReturnType<typeof useAutocomplete>;

type SuggestionsListProps = Pick<
  Autocomplete,
  | 'handleSelectSuggestion'
  | 'inputValue'
  | 'boosterChunks'
  | 'sendAnalyticEventForBooster'
  | 'history'
  | 'emptyState'
  | 'failure'
  | 'repeat'
> & { suggestionsResponse: Autocomplete['suggestions'] };

/** Suggestions for the typed text, or recent searches if the field is empty. Rendered deferred, so that typing stays smooth. */
export const SuggestionsList = (props: SuggestionsListProps) => <Rows {...useDeferredValue(props)} />;

/**
 * The memo compares each prop by identity, so the handlers must stay the same between renders for
 * the deferral to help. All props are deferred as one object, so the text and the hits come from
 * the same render of the caller.
 */
const Rows = memo(function Rows({
  inputValue,
  history,
  handleSelectSuggestion,
  ...hits
}: SuggestionsListProps) {
  // The typed text decides, not the presence of hits: old hits disappear as soon as the field is
  // empty.
  return (
    <Scroll>
      {inputValue ? (
        <Hits inputValue={inputValue} handleSelectSuggestion={handleSelectSuggestion} {...hits} />
      ) : (
        history && <Suggestions suggestions={history} handleSearch={handleSelectSuggestion} />
      )}
    </Scroll>
  );
});

function Hits({
  suggestionsResponse: { subcategories, inSubcategories, suggestions, users },
  handleSelectSuggestion,
  inputValue,
  boosterChunks,
  sendAnalyticEventForBooster,
  emptyState,
  failure,
  repeat,
}: Omit<SuggestionsListProps, 'history'>) {
  // earlier suggestions stay visible below it
  const notice = failure && <FailedBlock error={failure} retry={repeat} />;
  // With nothing to show, a failure takes the whole place. Without this check first, a failed
  // request would look like an endless load or like a search without results.
  if (emptyState) {
    if (notice) return notice;
    return (
      <EmptyArea>
        {emptyState === 'loading' ? <LoadingIndicator /> : <EmptyPage text="no_messages_found" />}
      </EmptyArea>
    );
  }

  // Kinds that are missing count as 0: two subcategories, three texts and one advert give 6. Of
  // the boosters only the first chunk counts, since Boosters shows no other.
  const found = [subcategories, inSubcategories, suggestions, users, boosterChunks[0]?.ads];
  const count = found.reduce((sum, hits) => sum + (hits?.length ?? 0), 0);

  // The typed text goes along to the subcategory hits, which mark it in bold. Boosters needs no
  // check, as it copes with an empty list of chunks.
  return (
    <>
      {notice}
      <HitCount count={count} />
      {subcategories && (
        <SuggestionsSubcategories subcategories={subcategories} handleSearch={handleSelectSuggestion} />
      )}
      {inSubcategories && (
        <SuggestionInSubcategories
          inSubcategories={inSubcategories}
          searchValue={inputValue}
          handleSearch={handleSelectSuggestion}
        />
      )}
      <Boosters boostersChunks={boosterChunks} sendAnalyticEventForBooster={sendAnalyticEventForBooster} />
      {suggestions && <Suggestions suggestions={suggestions} handleSearch={handleSelectSuggestion} />}
      {users && <Users users={users} handleSearch={handleSelectSuggestion} />}
    </>
  );
}

/**
 * With `handled`, the first press on a row works while the keyboard is open; by default it would
 * only close the keyboard. Dragging the list closes the keyboard to make room for the hits.
 */
const Scroll = styled.ScrollView.attrs({
  showsVerticalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  keyboardDismissMode: 'on-drag',
})`
  flex: 1;
  margin-top: 16px;
`;

// the indicator and the empty page fill their parent, and a scroll view has no height to fill
const EmptyArea = styled.View`
  height: 260px;
`;
