/*
 * Loads the categories and turns a choice into the start of a new advert: it resets the form's
 * variables, logs the choice and opens the subcategories. A `category` in the route's parameters
 * makes the same choice by itself once the list contains its url. `location` is only passed along,
 * to the analytics and the next screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { analyticsLogEvent } from '@/analytics/steps';
import { initialCreationVars } from '@/config/adForm';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { CategoryTreeQuery } from '@/graphql/generated';
import { useBackButton } from '@/hooks/useBackButton';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';

type Category = NonNullable<NonNullable<CategoryTreeQuery['categoryTree']>['categories']>[number];

/**
 * One shared array: a new one at each drawing would count as a change of `categories` and run the
 * effect below again and again while there is no data.
 */
const NO_CATEGORIES: Category[] = [];

export function useSelectCategory() {
  const params = useScreenParams(ScreenNamesEnum.AD_CREATION_SELECT_CATEGORY);
  const { location } = params;
  const navigation = useNavigation();
  const goBack = useBackButton();
  const { changeVariables, clearVariables } = useAdFormChangeVars();
  const { data, error, loading, refetch } = api.categories.CategoryTree({
    variables: { input: { id: 0 } },
    fetchPolicy: 'cache-and-network',
    context: { needs: 'categoryTree' },
  });
  const categories = data?.categoryTree?.categories ?? NO_CATEGORIES;

  const handleSelectCategory = ({ id, title, url }: Category) => {
    // After a first press has opened the next screen, this one has lost the focus, so a quick
    // second press does nothing. An id of 0 is refused like a missing one.
    if (!id || !title || !navigation.isFocused()) return;
    // The initial values are spread first, so that the chosen category and the empty features
    // replace theirs.
    changeVariables({
      ...initialCreationVars,
      category: { id, title: title.translated ?? '', url: url ?? '' },
      features: {},
    });
    analyticsLogEvent.createAdCategory({
      location,
      with_subcategory: 0,
      categoryId: String(id),
    });
    openRoute(ScreenNamesEnum.AD_CREATION_SELECT_SUBCATEGORY, { location });
  };

  // opens the linked category only once: the list is loaded twice, from the cache and from the server, and the user
  // may have come back to choose another category
  const followedLink = useRef<object>(undefined);
  const openLinkedCategory = useEffectEvent(handleSelectCategory);
  useEffect(() => {
    // The url must match exactly. Without a match nothing is remembered, so a later list can still
    // bring the category.
    const linked = params.category && categories.find(({ url }) => url === params.category);
    // Compares the objects themselves: new parameters are followed again, even if they name the
    // same category.
    if (!linked || followedLink.current === params) return;
    followedLink.current = params;
    openLinkedCategory(linked);
  }, [categories, params]);

  // Drops the begun advert before leaving.
  const handleBackAction = () => {
    clearVariables();
    goBack();
  };

  return { location, categories, error, loading, refetch, handleSelectCategory, handleBackAction };
}
