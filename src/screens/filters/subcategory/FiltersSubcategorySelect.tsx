/*
 * Shows the screen on which a subcategory is picked for the search. The hook loads the groups and
 * handles the pick, while the header stays in place above the spinner, the error page or the list.
 */
import styled from 'styled-components/native';
import { CategoriesSelector } from '@/components/rows/CategoriesSelector';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { useFiltersSelectSubcategory } from './useFiltersSelectSubcategory';

/** The subcategories of the search's category. */
export function FiltersSubcategorySelect() {
  const { groups, loading, error, refetch, handleNavigate } = useFiltersSelectSubcategory();

  // Loading has to be checked before the error: the hook also reports an error while the groups
  // have not arrived yet, so the other order would show the error page during the first load.
  const content = () => {
    if (loading) return <LoadingIndicator size="small" />;
    if (error) return <ErrorPage error={error} refetch={refetch} />;
    return (
      <Page testID="all-subcategories">
        <CategoriesSelector isGroups categories={groups} onPress={handleNavigate} />
      </Page>
    );
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="select_subcategory" />
      <ScreenPressGuard>{content()}</ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
