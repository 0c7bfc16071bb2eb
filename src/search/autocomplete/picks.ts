import type { SuggestionsQuery } from '@/graphql/generated';

export type SuggestionsAnswer = NonNullable<SuggestionsQuery['suggestions']>;
export type Subcategory = NonNullable<SuggestionsAnswer['subcategories']>[number];
export type InSubcategory = NonNullable<NonNullable<SuggestionsAnswer['inSubcategories']>[number]>;

/** What a row of the result list stands for. */
export type SuggestionPick =
  { type: 'suggestion'; element: string } | { type: 'user'; element: string } | SubcategoryPick;

export type SubcategoryPick =
  | { type: 'Subcategory'; element: Subcategory }
  | { type: 'InSubcategories'; element: Subcategory; text: string | null };

export type HandleSearch = (pick: SuggestionPick) => void;

/** A subcategory stands in a group of its category, or right in the category. */
export const categoryOf = ({ parent }: Subcategory) => parent?.parent ?? parent;
