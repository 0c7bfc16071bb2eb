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
    // with the form of each subcategory it would hold up the screen to write into the cache
    fetchPolicy: 'no-cache',
    context: { needs: 'categoryTree' },
    // a saved advert empties the variables while this screen still lies below the form
    skip: !categoryId,
  });

  const openForm = (place: Place | null | undefined, step?: { with_subcategory: number }) => {
    if (!place?.id || !place.title || !place.url || !navigation.isFocused()) return;
    const { id, title, url } = place;
    selectAdverts([]);
    changeVariables({
      subcategory: { id, title: title.translated ?? '', url },
      // another subcategory has offer types of its own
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

  /** In real estate the nodes right below the category are chosen. */
  const handleSelectSubcategoryGroup = (node: SubcategoryGroup) =>
    openForm(node, node.type === CategoryType.Subcategory ? { with_subcategory: 1 } : undefined);

  /** Elsewhere those below them are, of which some only stand for a subcategory of another category. */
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
