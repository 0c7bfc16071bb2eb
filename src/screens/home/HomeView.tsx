/*
 * Assembles the home page from its blocks, without fetching anything itself. State, refs and the
 * refresh handler come in as props and are handed on to the blocks that need them. The search and
 * categories refs go both to their blocks and to the tour, which needs the same elements to point
 * at.
 */
import { useTranslation } from 'react-i18next';
import { lazyPart } from '@/components/lazyPart';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenName } from '@/components/screen/ScreenName';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import { ErrorBoundary } from '@/components/states/ErrorBoundary';
import { Apps } from './apps/Apps';
import { InfoBanners } from './banners/InfoBanners';
import { HomeCategories } from './categories/HomeCategories';
import { HomeNote } from './HomeNote';
import { InfinityScroll } from './infinity/InfinityScroll';
import { Recommended, type RecommendedProps } from './recommended/Recommended';
import { HomePageSearch } from './search/HomePageSearch';
import type { useHomePage } from './useHomePage';

/**
 * Derived from the hook, so a field added there is accepted here too. The recommended adverts are
 * separate because Home requests them itself.
 */
type HomeViewProps = ReturnType<typeof useHomePage> & { recommended: RecommendedProps };

/**
 * Created once, outside the component: a new component type on each render would make React
 * remount the tour and lose its state.
 */
const OnboardingHome = lazyPart('OnboardingHome');

/** The new adverts are a virtualized list, and the other blocks its header: the page has one scroll view. */
export function HomeView({
  scrollRef,
  categoriesRef,
  searchRef,
  refreshing,
  refreshFailure,
  handleRefresh,
  recommended,
}: HomeViewProps) {
  const { t } = useTranslation();

  // Each block sits in its own boundary with its own place name. The note comes after the list
  // because later siblings are painted on top, and it is positioned absolutely.
  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <ScreenName>{t('home_tab')}</ScreenName>
      <InfinityScroll scrollRef={scrollRef} refreshing={refreshing} handleRefresh={handleRefresh}>
        <BlockBoundary place="home search">
          <HomePageSearch searchRef={searchRef} />
        </BlockBoundary>
        <BlockBoundary place="home banners">
          <InfoBanners />
        </BlockBoundary>
        <BlockBoundary place="home apps">
          <Apps />
        </BlockBoundary>
        <BlockBoundary place="home categories">
          <HomeCategories categoriesRef={categoriesRef} />
        </BlockBoundary>
        <BlockBoundary place="home recommended">
          <Recommended {...recommended} />
        </BlockBoundary>
      </InfinityScroll>
      <HomeNote failure={refreshFailure} />
      <ErrorBoundary place="home tour">
        <OnboardingHome categoriesRef={categoriesRef} searchRef={searchRef} scrollRef={scrollRef} />
      </ErrorBoundary>
    </SafeAreaViewContainer>
  );
}
