/*
 * Shows the categories that a new advert can start from, with a search in the header.
 * `useSelectCategory` holds the data and the handlers: the location goes to the search, the back
 * handler to the header, and the rest to `Categories`. That component chooses between the error,
 * loading, empty and filled views.
 */
import { useTranslation } from 'react-i18next';
import { FlatList } from 'react-native';
import { CategoriesListItem } from '@/components/rows/CategoriesListItem';
import NotificationCard from '@/components/rows/NotificationCard';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { AdCreationAutocomplete } from '../search/AdCreationAutocomplete';
import { useSelectCategory } from './useSelectCategory';

/** The first step of a new advert. */
export function AdCreationSelectCategory() {
  const { location, handleBackAction, ...list } = useSelectCategory();

  return (
    <SafeAreaViewContainer>
      <Header
        pageTitle="select_category"
        backBtnCustomAction={handleBackAction}
        searchComponent={<AdCreationAutocomplete location={location} />}
      />
      <ScreenPressGuard>
        <Categories {...list} />
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

/**
 * Derived from the hook, so that a change of its result reaches these props without a second list
 * to maintain.
 */
type CategoriesProps = Omit<ReturnType<typeof useSelectCategory>, 'location' | 'handleBackAction'>;

function Categories({ categories, error, loading, refetch, handleSelectCategory }: CategoriesProps) {
  const { t } = useTranslation();

  // The order of these checks matters: an error wins over loading, and both win over categories
  // that are already there.
  if (error) return <ErrorPage error={error} refetch={refetch} />;
  if (loading) return <LoadingIndicator size="small" />;
  // Comes after the loading check, since the list is also empty while there is no data yet.
  if (categories.length === 0) return <EmptyPage text="error" />;

  // The tip is the list's header, so it scrolls away with the rows.
  return (
    <FlatList
      testID="form-select-category"
      data={categories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => <CategoriesListItem item={item} onPress={handleSelectCategory} />}
      ListHeaderComponent={<NotificationCard text={t('choose_category_tooltip')} mt={8} mb={16} />}
      initialNumToRender={15}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: 16, paddingBottom: 16 }}
    />
  );
}
