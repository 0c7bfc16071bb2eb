/*
 * Draws the screen on which a person picks a top category. The tree and the press handler come
 * from `useAllCategories`, which gets the route's `location` for its analytics. `content` picks
 * one of three views: the indicator, the error page with a retry, or the selector with an
 * onboarding step on top. The selector and the onboarding's primary button share `handleNavigate`,
 * so both ways lead to the same next screen.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Onboarding } from '@/components/onboarding/Onboarding';
import { CategoriesSelector } from '@/components/rows/CategoriesSelector';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useScreenParams } from '@/routes/useScreenParams';
import { useAllCategories } from './useAllCategories';

export function AllCategories() {
  const { location } = useScreenParams(ScreenNamesEnum.ALL_CATEGORIES);
  const { t } = useTranslation();
  const { categories, handleNavigate, error, refetch, loading } = useAllCategories(location);

  const content = () => {
    if (loading) return <LoadingIndicator size="small" />;
    // An answer without a category list counts as a failure too, and gets an error with an empty
    // message so that the retry is still offered. Below this check `categories` is known to be a
    // list, though it may be empty.
    if (error || !categories) {
      return (
        <Page>
          <ErrorPage error={error ?? { message: '' }} refetch={refetch} />
        </Page>
      );
    }
    return (
      <Page testID="all-categories">
        <CategoriesSelector categories={categories} onPress={handleNavigate} />
        <Onboarding
          screen={ScreenNamesEnum.ALL_CATEGORIES}
          steps={[
            {
              isStartStep: true,
              title: t('onboarding_all_categories_0_title'),
              description: t('onboarding_all_categories_0_description'),
              buttons: [
                {
                  type: 'primary',
                  title: t('onboarding_all_categories_0_learn'),
                  // For an empty list this passes `undefined`, which `handleNavigate` ignores.
                  action: () => handleNavigate(categories[0]),
                },
                { type: 'simple', title: t('onboarding_skip'), action: 'skip' },
              ],
            },
          ]}
        />
      </Page>
    );
  };

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="select_category" />
      <ScreenPressGuard>{content()}</ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
  background-color: ${({ theme }) => theme.colors.pageBackground};
`;
