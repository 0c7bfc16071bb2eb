import { useReactiveVar } from '@apollo/client';
import { useNavigation } from '@react-navigation/native';
import { analyticsLogEvent } from '@/analytics/steps';
import { REAL_ESTATE_CATEGORY_ID } from '@/config/catalogue';
import { CategoryType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import type { SubCategoryTreeQuery } from '@/graphql/generated';
import { useBackButton } from '@/hooks/useBackButton';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { setAdFormVars } from '@/state/adForm';
import { selectAdverts } from '@/state/paidServices';
import { useAdFormChangeVars } from '@/state/useAdFormChangeVars';

export type SubcategoryGroup = NonNullable<
  NonNullable<SubCategoryTreeQuery['categoryTree']>['categories']
>[number];

type Subcategory = NonNullable<SubcategoryGroup['categories']>[number];

type Place = Pick<Subcategory, 'id' | 'title' | 'url'>;

const NO_GROUPS: SubcategoryGroup[] = [];

export function useSelectSubcategory() {
  const { location } = useScreenParams(ScreenNamesEnum.AD_CREATION_SELECT_SUBCATEGORY);
  const { category, subcategory: lastChosen } = useReactiveVar(setAdFormVars);
  const categoryId = Number(category.id);
  const navigation = useNavigation();
  const goBack = useBackButton();
  const { changeVariables, clearVariables } = useAdFormChangeVars();
  const { data, error, loading, refetch } = api.categories.SubCategoryTree({
    variables: { input: { id: categoryId } },
    // the answer contains the form of each subcategory: writing that into the cache would block the screen
    fetchPolicy: 'no-cache',
    context: { needs: 'categoryTree' },
    // saving the advert resets the variables while this screen is still mounted below the form
    skip: !categoryId,
  });

  const openForm = (place: Place | null | undefined, step?: { with_subcategory: number }) => {
    if (!place?.id || !place.title || !place.url || !navigation.isFocused()) return;
    const { id, title, url } = place;
    selectAdverts([]);
    changeVariables({
      subcategory: { id, title: title.translated ?? '', url },
      // offer types depend on the subcategory
      ...(String(id) !== String(lastChosen.id) && { offerType: null }),
    });
    if (step) {
      analyticsLogEvent.createAdSubcategory({
        ...step,
        subcategoryId: String(id),
      });
    }
    openRoute(ScreenNamesEnum.AD_FORM_ALL_STEPS);
  };

  /** In real estate the user chooses from the category's direct children. */
  const handleSelectSubcategoryGroup = (node: SubcategoryGroup) =>
    openForm(node, node.type === CategoryType.Subcategory ? { with_subcategory: 1 } : undefined);

  /**
   * In other categories the user chooses from the children's children. Some of them are links to a subcategory of
   * another category.
   */
  const handleSelectSubcategory = (node: Subcategory) =>
    openForm(node.type === CategoryType.Symlink ? node.redirect?.category : node, { with_subcategory: 0 });

  const handleBackAction = () => {
    clearVariables();
    goBack();
  };

  return {
    location,
    title: category.title,
    isRealEstate: categoryId === REAL_ESTATE_CATEGORY_ID,
    subcategories: data?.categoryTree?.categories ?? NO_GROUPS,
    error,
    loading,
    refetch,
    handleSelectSubcategory,
    handleSelectSubcategoryGroup,
    handleBackAction,
  };
}
