/*
 * Turns subcategory hits into pressable rows labelled "category/subcategory"; a press hands the
 * whole hit to `handleSearch` as a 'Subcategory' pick.
 */
import { categoryOf } from '../categoryOf';
import { HitText, SuggestionItem } from './SuggestionItem';
import type { HandleSearch, Subcategory } from './suggestionTypes';

type Props = { subcategories: Subcategory[]; handleSearch: HandleSearch };

export const SuggestionsSubcategories = ({ subcategories, handleSearch }: Props) =>
  subcategories.map((subcategory, position) => {
    // A hit without a parent gets no row. It still takes a position, so the row indexes can skip a
    // number.
    if (!subcategory.parent) return null;
    const category = categoryOf(subcategory)?.title?.translated;
    const title = subcategory.title?.translated;
    return (
      <SuggestionItem
        key={subcategory.id}
        index={`subcategory-${position}`}
        TextComponent={category && title && <HitText>{`${category}/${title}`}</HitText>}
        onPress={() => handleSearch({ element: subcategory, type: 'Subcategory' })}
      />
    );
  });
