/*
 * Lists the subcategories of the category chosen before, under a header that contains the search.
 * The hook supplies both the data and the handlers. The screen keeps the title, the location and
 * the back action for the header, and passes the rest to the list. Real estate is shown as one
 * flat list of direct children, and other categories as headings with their children below.
 */
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { CategoriesListItem } from '@/components/rows/CategoriesListItem';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Subtitle1 } from '@/components/text/Typography';
import { AdCreationAutocomplete } from '../search/AdCreationAutocomplete';
import { type SubcategoryGroup, useSelectSubcategory } from './useSelectSubcategory';

/** The second step of a new advert. */
export function AdCreationSelectSubcategory() {
  // The back action has to replace the default one, because it also clears the form variables.
  const { location, title, handleBackAction, ...list } = useSelectSubcategory();

  return (
    <SafeAreaViewContainer>
      <Header
        pageTitle={title}
        backBtnCustomAction={handleBackAction}
        searchComponent={<AdCreationAutocomplete location={location} />}
      />
      <ScreenPressGuard>
        <Subcategories {...list} />
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

/**
 * Exactly what remains of the hook's result after the header has taken its three values.
 */
type SubcategoriesProps = Omit<
  ReturnType<typeof useSelectSubcategory>,
  'location' | 'title' | 'handleBackAction'
>;

function Subcategories({
  subcategories,
  isRealEstate,
  error,
  loading,
  refetch,
  handleSelectSubcategory,
  handleSelectSubcategoryGroup,
}: SubcategoriesProps) {
  // Loading is checked before the error, so an error page appears only when no request is running.
  if (loading) return <LoadingIndicator size="small" />;
  if (error) return <ErrorPage error={error} refetch={refetch} />;

  // The heading can't be pressed, only the children can. A group without children shows just its
  // heading.
  const renderGroup = ({ title, categories }: SubcategoryGroup) => (
    <Group>
      <GroupTitle weight="medium" role="heading">
        {title?.translated}
      </GroupTitle>
      {categories?.map((child) => (
        <CategoriesListItem key={child.id} item={child} onPress={handleSelectSubcategory} />
      ))}
    </Group>
  );

  // An item is a single row in real estate but a whole group with all its children elsewhere, so
  // 12 items are drawn at first in one case and 2 in the other. The bottom padding of 100 lets the
  // last row be scrolled well clear of the screen's edge.
  return (
    <FlatList
      data={subcategories}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) =>
        isRealEstate ? (
          <CategoriesListItem item={item} onPress={handleSelectSubcategoryGroup} />
        ) : (
          renderGroup(item)
        )
      }
      initialNumToRender={isRealEstate ? 12 : 2}
      maxToRenderPerBatch={3}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingTop: 16, paddingHorizontal: 16, paddingBottom: 100 }}
    />
  );
}

const Group = styled.View`
  margin-bottom: 16px;
`;

/**
 * Margins don't collapse in React Native, so 16 here and 16 below the previous group put 32
 * between groups. The first heading gets the same 32, from the list's top padding.
 */
const GroupTitle = styled(Subtitle1)`
  width: 100%;
  margin: 16px 0 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
