import type { Subcategory } from './autocomplete/suggestionTypes';

/** A subcategory's category. Between the two there may be a group. */
export const categoryOf = ({ parent }: Subcategory) => parent?.parent ?? parent;
