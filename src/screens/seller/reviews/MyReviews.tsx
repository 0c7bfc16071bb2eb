/*
 * Shows the signed-in user their own reviews on a page that can be pulled to refresh. The screen
 * supplies the account's id, and the inner component loads the reviews of that topic and chooses
 * between the spinner, the list and the errors. Further pages are left to `MoreReviews`, which
 * gets the whole result of `useReviews`.
 */
import styled, { useTheme } from 'styled-components/native';
import { AnalyticsLocationsEnum } from '@/analytics/events';
import { usePageViewAnalytics } from '@/analytics/usePageViewAnalytics';
import Header from '@/components/screen/Header';
import { PageArea } from '@/components/screen/PageArea';
import { PageBackgroundScrollView } from '@/components/screen/PageBackgroundScrollView';
import { RefreshControl } from '@/components/screen/RefreshControl';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { FailedBlock } from '@/components/states/FailedBlock';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { useAuth } from '@/platform/account/auth';
import { MoreReviews } from '@/sellers/reviews/MoreReviews';
import { DEFAULT_PER_PAGE, sortBy, topicOf } from '@/sellers/reviews/reviewModel';
import { UserReviews } from '@/sellers/reviews/UserReviews';
import { useReviews } from '@/sellers/reviews/useReviews';

/** The reviews about the signed-in user. */
export function MyReviews() {
  // The id is also the key of `Reviews`, so another account starts with a fresh component and not
  // with the previous one's state. Without a user the topic id is empty.
  const { currentUser } = useAuth();
  usePageViewAnalytics(AnalyticsLocationsEnum.MY_REVIEWS);

  return (
    <SafeAreaViewContainer>
      <Header pageTitle="my_reviews" />
      <Reviews key={currentUser?.id} topicId={currentUser?.id ?? ''} />
    </SafeAreaViewContainer>
  );
}

function Reviews({ topicId }: { topicId: string }) {
  const { colors } = useTheme();
  const reviews = useReviews({
    reviewsVariables: { ...topicOf(topicId), sortBy, pagination: { skip: 0, limit: DEFAULT_PER_PAGE } },
  });
  // The topic and the list of reviews can fail separately, but `repeat` is the retry for both.
  const { reviewsArray, reviewsLoading, topicError, reviewsError, repeat, refetchReviews } = reviews;

  // The spinner stands in only for an empty list; reviews that are already loaded stay in place
  // while more are fetched.
  if (reviewsLoading && !reviewsArray.length) return <LoadingIndicator size="small" />;
  // If both requests failed, only the error page is shown, as two retries for the same `repeat`
  // would be redundant. Reviews loaded before a failure remain above it. A failed pull is
  // swallowed here, since the page shows errors from the hook's state.
  return (
    <Page
      refreshControl={
        // `MoreReviews` shows that the list is loading
        <RefreshControl
          refreshing={false}
          onRefresh={() => repeat().catch(() => {})}
          tintColor={colors.labelColor1}
        />
      }
    >
      {topicError && !reviewsError && <FailedBlock margin={0} error={topicError} retry={repeat} />}
      <UserReviews stats={reviews.reviewsStats} reviews={reviewsArray} refetch={refetchReviews} />
      {reviewsError ? (
        <PageArea>
          <ErrorPage error={reviewsError} refetch={repeat} />
        </PageArea>
      ) : (
        <MoreReviews reviews={reviews} />
      )}
    </Page>
  );
}

/**
 * With `handled`, a tap on a button works at once even if the keyboard is open, instead of only
 * closing it.
 */
const Page = styled(PageBackgroundScrollView).attrs({
  showsVerticalScrollIndicator: false,
  keyboardShouldPersistTaps: 'handled',
  contentContainerStyle: { paddingHorizontal: 16 },
})``;
