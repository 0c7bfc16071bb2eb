/*
 * Decides what the user learns about their own setting for reviews. Visitors see nothing, on their
 * own profile users get the switch with its explanation, and elsewhere they get a notice only if
 * their reviews are off.
 */
import { Trans, useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import { Body2, Caption1, Caption3 } from '@/components/text/Typography';
import Alert from '@/components/windows/Alert';
import type { ReviewsActions } from './useReviewsActions';

/** The user's switch for reviews: without receiving them, they can't write any. */
export function ReviewResponseRules({ reviews }: { reviews: ReviewsActions }) {
  const { t } = useTranslation();
  const { isLogined, isMyProfile, reviewsDeactivation, isMyAccountBlocked } = reviews;
  if (!isLogined) return null;

  if (!isMyProfile) {
    if (!reviewsDeactivation) return null;
    // Replaces the tag numbered 0 in the translated text, so translators can place the link
    // anywhere in the sentence.
    const link = <Link weight="medium" role="link" onPress={reviews.navigateToOwnProfile} />;
    return <Alert text={<Trans i18nKey="enable_reviews" components={{ 0: link }} />} />;
  }

  // The switch is inverted: on means that reviews are off, and its accessibility label says so.
  const title = t(reviewsDeactivation ? 'reviews_disabled' : 'reviews_enabled');
  // One alert at most: if reviews are off and the account is blocked as well, the text about the
  // switch wins.
  return (
    <>
      <Row>
        <Title weight="medium">{title}</Title>
        <Switcher
          value={reviewsDeactivation}
          onChange={reviews.handleReviewSwitcher}
          disabled={reviews.isSwitching}
          accessibilityLabel={t('reviews_disabled')}
          testID="reviews-switch"
        />
      </Row>
      <Explanation>{t('reviews_deactivation_text')}</Explanation>
      {(reviewsDeactivation || isMyAccountBlocked) && (
        <Alert text={t(reviewsDeactivation ? 'own_profile_enable_reviews' : 'blocked_reviews')} />
      )}
    </>
  );
}

const Link = styled(Caption1)`
  color: ${({ theme }) => theme.colors.blue};
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  margin: 0 16px;
`;

/**
 * Lets a long title wrap and leaves the switch its room.
 */
const Title = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Explanation = styled(Caption3)`
  margin: 8px 16px 16px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
