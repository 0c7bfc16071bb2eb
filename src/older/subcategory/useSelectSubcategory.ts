/*
 * Loads the subcategory groups of a category and keeps the shared filters in step with them. When
 * the groups arrive, an effect stores the group to open; when the user presses a row, the choice
 * replaces it and the filter screen opens. Both steps write to the same reactive variable, which
 * the pure functions of `selection` compute from its latest value.
 */
import { useQuery } from '@apollo/client';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { addAnalyticsEvent } from '@/analytics/analytics';
import { AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { GET_GROUP_SUBCATEGORIES_TREE, type GroupSubcategory } from '@/api/rest/categories';
import { REAL_ESTATE_URL } from '@/config/catalogue';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useEffectEvent } from '@/platform/useEffectEvent';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { change } from '@/state/change';
import { setCategoriesFilters } from '@/state/filters';
import { openedGroup, selectFilterSubcategory, selectFilterSubcategoryGroup } from './selection';

type PickedSubcategory = Pick<GroupSubcategory, 'id' | 'url' | 'additionalPath'>;

export function useSelectSubcategory() {
  const { i18n } = useTranslation();
  const params = useScreenParams(ScreenNamesEnum.SELECT_SUBCATEGORY);
  // Read once on mount, so later changes of the filters don't alter the variables of the query.
  const [selection] = useState(() => setCategoriesFilters());
  // Without a parameter the first segment counts: "transport/cars" gives "transport".
  const categoryUrl = params.categoryUrl || (selection.categories.categoryUrl.split('/')[0] ?? '');

  const { data, loading, error, refetch } = useQuery(GET_GROUP_SUBCATEGORIES_TREE, {
    variables: { categoryUrl, marketplace: selection.isMarketplace ? 'yes' : 'no', lang: i18n.language },
  });
  const groups = data?.groupSubcategoriesResponse?.subcategoryGroups;

  const report = (subcategoryId: string) =>
    addAnalyticsEvent(AnalyticsEventsEnum.CATEGORY_CLICK, {
      location: AnalyticsLocationsEnum.SUBMENU_MOBILE,
      category: Number(setCategoriesFilters().analyticsData.categoryId) || undefined,
      subcategory: Number(subcategoryId),
    });

  // Lets the effect call the latest `report` while depending on `groups` alone.
  const reportOpened = useEffectEvent(report);
  useEffect(() => {
    const current = setCategoriesFilters();
    const { group, isSelected } = openedGroup(groups ?? [], current);
    // Stops when there are no groups, or when this group is already stored. Without the second
    // check, a refetch could append the group's `additionalPath` to the filters again.
    if (!group || group.id === current.groupSubcategories.selectedSubcategoryGroupId) return;
    change(setCategoriesFilters, (latest) => selectFilterSubcategoryGroup(latest, { group, isSelected }));
    // Such a group is a complete choice in itself, so it is reported like a press on a row.
    if (group.type === 'subcategory') reportOpened(group.id);
  }, [groups]);

  // The filters are stored before the route opens, so that the filter screen starts with the
  // chosen subcategory.
  const handleSelect = (subcategory: PickedSubcategory) => {
    change(setCategoriesFilters, (current) => selectFilterSubcategory(current, subcategory));
    report(subcategory.id);
    openRoute(ScreenNamesEnum.FILTERS);
  };

  return {
    groups: groups ?? [],
    /** In real estate the user chooses a group, not one of its subcategories. */
    isRealEstate: categoryUrl === REAL_ESTATE_URL,
    loading,
    hasFailed: !!error || !groups,
    error,
    refetch,
    handleSelect,
  };
}
