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

/** What the present search finds. Whatever changes the search, here or on another screen, searches again. */
export function SearchResults() {
  const { analyticsLocation = AnalyticsLocationsEnum.SEARCH_RESULTS } = useScreenParams(
    ScreenNamesEnum.SEARCH_RESULTS,
  );
  const location = analyticsLocation as AnalyticsLocationsEnum;
  const { sort, list, onMap, failure } = useSearchResults();
  // whoever has pressed sees the screen before its list is made
  const isPainted = useIsPainted();

  return (
    <SafeAreaViewContainer>
      <Page>
        <SearchHeader analyticsLocation={location} />
        <Sorting {...sort} />
        <ScreenPressGuard isReadyOnReturn>
          <Page>
            {/* before the list, which has no end for a keyboard or a screen reader */}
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
