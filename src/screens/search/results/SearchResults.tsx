import styled from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { ScreenPressGuard } from '@/components/screen/ScreenPressGuard';
import { ScreenNamesEnum } from '@/config/screenNames';
import { useIsPainted } from '@/hooks/useIsPainted';
import { useScreenParams } from '@/routes/useScreenParams';
import { SearchHeader } from '../header/SearchHeader';
import { AdsList } from './AdsList';
import { FailureToast } from './FailureToast';
import { OnMapButton } from './OnMapButton';
import { Sorting } from './Sorting';
import { useSearchResults } from './useSearchResults';

/** The results of the current search. They reload when the search changes, on this screen or another one. */
export function SearchResults() {
  const { analyticsLocation = AnalyticsLocationsEnum.SEARCH_RESULTS } = useScreenParams(
    ScreenNamesEnum.SEARCH_RESULTS,
  );
  const location = analyticsLocation as AnalyticsLocationsEnum;
  const { sort, list, onMap, failure } = useSearchResults();
  // the screen is painted before its list is rendered, so that it opens at once
  const isPainted = useIsPainted();

  return (
    <SafeAreaViewContainer>
      <Page>
        <SearchHeader analyticsLocation={location} />
        <Sorting {...sort} />
        <ScreenPressGuard isReadyOnReturn>
          <Page>
            {/* before the list: keyboard and screen reader users would have to go through all of it first */}
            <OnMapButton {...onMap} />
            {isPainted && <AdsList {...list} analyticsLocation={location} />}
          </Page>
        </ScreenPressGuard>
        <FailureToast failure={failure} />
      </Page>
    </SafeAreaViewContainer>
  );
}

const Page = styled.View`
  flex: 1;
`;
