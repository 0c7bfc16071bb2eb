/*
 * Derives the types of the hits from the generated query type, and defines the picks that a
 * pressed row hands to the search code.
 */
import type { SuggestionsQuery } from '@/graphql/generated';

export type SuggestionsAnswer = NonNullable<SuggestionsQuery['suggestions']>;
export type Subcategory = NonNullable<SuggestionsAnswer['subcategories']>[number];
export type InSubcategory = NonNullable<NonNullable<SuggestionsAnswer['inSubcategories']>[number]>;

/** What the user has chosen in the list of suggestions. */
export type SuggestionPick =
  { type: 'suggestion'; element: string } | { type: 'user'; element: string } | SubcategoryPick;

/**
 * Check `type` before reading `text`: only 'InSubcategories' has it, and there it may be null.
 */
export type SubcategoryPick =
  | { type: 'Subcategory'; element: Subcategory }
  | { type: 'InSubcategories'; element: Subcategory; text: string | null };

export type HandleSearch = (pick: SuggestionPick) => void;
