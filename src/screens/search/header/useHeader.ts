/*
 * Gathers the state and the handlers of the search header. The breadcrumb, the filter counter and
 * the choice behind the filters button come from the search that useShownSearch returns, while the
 * two modals have local state here. As a side effect, it reports a view of the shown category and
 * subcategory.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { countApplied } from '@/search/countApplied';
import { getBreadcrumb } from '@/search/getBreadcrumb';
import { useShownSearch } from '@/state/shownSearch';

export function useHeader({ analyticsLocation }: { analyticsLocation: string }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const search = useShownSearch();
  const [subcategoriesModal, setSubcategoriesModal] = useState(false);
  const [autocompleteModal, setAutocompleteModal] = useState(false);
  // The empty handler means that a failed report changes nothing in the header.
  const { mutate: reportView } = api.categories.UpsertViewCategory({ onError: () => {} });

  const categoryUrl = search.category.url;
  const subcategoryUrl = search.subcategory.url;
  // Depends on the two url strings and not on the search object, so a new object with the same
  // urls doesn't send the view again. If either url is missing, nothing is sent.
  useEffect(() => {
    if (categoryUrl && subcategoryUrl) reportView({ variables: { input: { categoryUrl, subcategoryUrl } } });
  }, [reportView, categoryUrl, subcategoryUrl]);

  // Without a subcategory, the modal asks for one first. A pick there only changes the search, so
  // the filters open on the next press.
  const handlePressFilters = () => {
    if (!search.subcategory.id) setSubcategoriesModal(true);
    // by this screen's `navigation`: the global one would replace the screen on top, if another covers this one
    else navigation.dispatch(StackActions.replace(ScreenNamesEnum.FILTERS, { location: analyticsLocation }));
  };

  return {
    breadcrumbs: getBreadcrumb(search, t),
    appliedCounter: countApplied(search.filters),
    subcategoriesModal,
    setSubcategoriesModal,
    autocompleteModal,
    setAutocompleteModal,
    handleOpenAutocompleteModal: () => setAutocompleteModal(true),
    // On the first screen of the stack there is nothing to go back to, and the press does nothing.
    handleBack: () => {
      if (navigation.canGoBack()) navigation.goBack();
    },
    handlePressFilters,
  };
}
