/*
 * Draws a seller's profile as one scrolling list. The cover, the user's details and the tabs are
 * the list's header and the adverts are its rows, while the reviews and the contacts are drawn
 * inside the header below the tabs. `useProfileContent` supplies the user, the chosen tab and the
 * scrolling, and the user it gives feeds the hooks for adverts and following.
 */
import { View } from 'react-native';
import styled from 'styled-components/native';
import { AdListItem } from '@/adverts/cards/gateway/AdListItem';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { isMissingData } from '@/api/client/requiredDataLink';
import { PagedList } from '@/components/list/PagedList';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import { BlockBoundary } from '@/components/states/BlockBoundary';
import EmptyPage from '@/components/states/EmptyPage';
import ErrorPage from '@/components/states/ErrorPage';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { KEYBOARD_BEHAVIOR } from '@/config/device';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { ProfileRow } from './ads/profileRows';
import { useListAds } from './ads/useListAds';
import { SellerContacts } from './contacts/SellerContacts';
import { HeaderProfile } from './header/HeaderProfile';
import { UserInfo } from './header/UserInfo';
import { useSellerFollowing } from './header/useSellerFollowing';
import { SellerReviews } from './reviews/SellerReviews';
import { SellerTabs } from './SellerTabs';
import { useProfileContent } from './useProfileContent';
import { useWriter } from './useWriter';

/**
 * Defined outside the component, like the two functions below, so the list gets the same function
 * on each render.
 */
const drawAdvert = ({ ad, isPromoted, index }: ProfileRow) => (
  <AdListItem
    ad={ad}
    cardType="horizontal"
    adType={isPromoted ? 'booster' : 'simple'}
    customNavType="push"
    analyticsLocation={AnalyticsLocationsEnum.USER_PROFILE}
    index={index}
  />
);
/**
 * The key does not tell promoted rows from others, so the rows must not hold the same advert
 * twice.
 */
const keyOf = ({ ad }: ProfileRow) => ad.id;
/**
 * For example, `seller-ad-3` for an ordinary advert with index 3 and `seller-promoted-0` for a
 * promoted one with index 0.
 */
const testIdOf = ({ index, isPromoted }: ProfileRow) => `seller-${isPromoted ? 'promoted' : 'ad'}-${index}`;

/** The height of the header, the tabs and the tab bar. */
const BARS = 200;

export function SellerProfile() {
  const profile = useProfileContent();
  const { profileData: user, loading, error, isOwnAd, focusedMenu } = profile;
  // `user` is still missing during the first load. The second argument tells the hook whether the
  // adverts tab is open; its list goes to `PagedList` whichever tab that is.
  const list = useListAds(user, focusedMenu === 'ads');
  // Called once here and handed to both the cover and the details, so the two work with the same
  // following state.
  const following = useSellerFollowing(user);
  // Part of the key of the reviews: another writer mounts them anew, as another seller does.
  const writer = useWriter();
  // Gives the reviews and contacts their least height: at a height of 800 they get 800 - 200 =
  // 600.
  const { height } = useDimensionScreen();

  // Only a finished load without a user ends here. During loading the page below is drawn with an
  // indicator, and a user who is already known stays visible while loading again or after an
  // error.
  if (!user && !loading) {
    // Missing data is shown as an empty page without a retry; other errors get a page that can
    // load the account again.
    return (
      <SafeAreaViewContainer bottomInsetsRemove>
        <Header pageTitle="profile" />
        {error && !isMissingData(error) ? (
          <ErrorPage error={error} refetch={profile.refreshAccount} />
        ) : (
          <EmptyPage text="error" />
        )}
      </SafeAreaViewContainer>
    );
  }

  // The empty text is given only for the adverts tab of a loaded user; otherwise it would appear
  // under the reviews, the contacts or the loading indicator. The tabs report their layout to
  // `keepTabsOffset`, and the reviews share the list's scroll reference because they have no
  // scrolling container here but the list itself.
  return (
    <SafeAreaViewContainer bottomInsetsRemove>
      <Header pageTitle="profile" />
      <Page behavior={KEYBOARD_BEHAVIOR}>
        <PagedList
          list={list}
          renderRow={drawAdvert}
          keyOf={keyOf}
          testIdOf={testIdOf}
          emptyText={focusedMenu === 'ads' && user ? (isOwnAd ? 'error_no_ads' : 'list_empty') : undefined}
          emptyTextWidth={300}
          scrollRef={profile.scrollViewRef}
          refreshing={false}
          onRefresh={profile.handleRefresh}
          header={
            <>
              <HeaderProfile user={user} isOwnAd={isOwnAd} following={following} />
              {user ? (
                <>
                  <UserInfo user={user} isOwnAd={isOwnAd} following={following} />
                  <View onLayout={profile.keepTabsOffset}>
                    <SellerTabs focused={focusedMenu} setFocused={profile.setFocusedMenu} />
                  </View>
                  {focusedMenu !== 'ads' && (
                    // without a height the tabs would move while the content loads
                    <View style={{ minHeight: height - BARS }}>
                      {focusedMenu === 'reviews' && (
                        <BlockBoundary place="reviews of a seller">
                          <SellerReviews
                            // a draft belongs to one seller and one user
                            key={`${user.id} ${writer}`}
                            writer={writer}
                            user={user}
                            scrollToTop={profile.scrollToTop}
                            scrollViewRef={profile.scrollViewRef}
                          />
                        </BlockBoundary>
                      )}
                      {focusedMenu === 'contacts' && <SellerContacts key={user.id} user={user} />}
                    </View>
                  )}
                </>
              ) : (
                <Waiting>
                  <LoadingIndicator />
                </Waiting>
              )}
            </>
          }
        />
      </Page>
    </SafeAreaViewContainer>
  );
}

// the cover picture starts below the header's rounded corners
const Page = styled.KeyboardAvoidingView`
  flex: 1;
  margin-top: -10px;
`;

/**
 * Reserves room below the cover for the indicator until the user is loaded.
 */
const Waiting = styled.View`
  height: 200px;
`;
