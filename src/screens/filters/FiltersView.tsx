/*
 * Lays out the filters screen from results its parent has collected. The header is drawn from the
 * start and lies outside the press guard; below it the first load shows an indicator, and later
 * the scrolling page with the filters and the recommended adverts. The show-ads bar sits inside
 * the page where `pinnedBar` exists and after the page elsewhere. One counter result feeds both
 * that bar and the carousel's action for more adverts.
 */
import { useRef } from 'react';
import { type ScrollView, View } from 'react-native';
import styled from 'styled-components/native';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { pinnedBar } from '@/platform/pinnedBar';
import { Subscription } from '@/search/savedSearches/Subscription';
import { FiltersHeader } from './FiltersHeader';
import { FiltersList } from './FiltersList';
import { FiltersRecommended } from './FiltersRecommended';
import { SHOW_ADS_BAR_HEIGHT, ShowAdsButton } from './ShowAdsButton';
import type { useFilters } from './useFilters';
import type { useFiltersRecommended } from './useFiltersRecommended';
import type { useGetAdsCounter } from './useGetAdsCounter';
import type { useGetCategory } from './useGetCategory';

type Props = ReturnType<typeof useFilters> & {
  category: ReturnType<typeof useGetCategory>;
  recommended: ReturnType<typeof useFiltersRecommended>;
  counter: ReturnType<typeof useGetAdsCounter>;
};

export function FiltersView({
  category,
  recommended,
  counter,
  breadcrumbs,
  totalAppliedFiltersCount,
  handleClearFilters,
  navigationBackAction,
  loading,
  ...list
}: Props) {
  // Handed to `setFilterExpanded`, which gets access to the scroll view whenever the list is
  // expanded or collapsed.
  const page = useRef<ScrollView>(null);
  // A reload with filters on screen doesn't count: with 8 filters and `loading` true, the page
  // stays mounted and is not replaced by the indicator.
  const isFirstLoad = loading && !list.filters.length;

  // The empty view at the end of the page is as high as the pinned bar, 64, so the last adverts
  // can be scrolled out from under it.
  return (
    <SafeAreaViewContainer>
      <FiltersHeader
        breadcrumbs={breadcrumbs}
        appliedCound={isFirstLoad ? 0 : totalAppliedFiltersCount}
        handleClearFilters={handleClearFilters}
        navigationBackAction={navigationBackAction}
      />
      <ScreenPressGuard>
        {isFirstLoad ? (
          <LoadingIndicator size="small" />
        ) : (
          <>
            <Page ref={page}>
              <FiltersList {...list} category={category} toggle={() => list.setFilterExpanded(page)} />
              {list.filters.length > 0 && <Subscription />}
              {/* the Tab key reaches it before the recommended adverts */}
              {pinnedBar && <ShowAdsButton {...counter} />}
              <FiltersRecommended {...recommended} showAds={counter.handleNavigateToAds} />
              {pinnedBar && <View style={{ height: SHOW_ADS_BAR_HEIGHT }} />}
            </Page>
            {!pinnedBar && <ShowAdsButton {...counter} />}
          </>
        )}
      </ScreenPressGuard>
    </SafeAreaViewContainer>
  );
}

const Page = styled(PageBackgroundScrollView).attrs({
  showsVerticalScrollIndicator: false,
  contentContainerStyle: { flexGrow: 1 },
})``;
