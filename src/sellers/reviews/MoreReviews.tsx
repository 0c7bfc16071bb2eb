/*
 * Shows the end of a list of reviews: a spinner while reviews load, a button for more, or nothing.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { LoadingIndicator } from '@/components/states/LoadingIndicator';
import { Body2 } from '@/components/text/Typography';
import type { useReviews } from './useReviews';

type Props = {
  reviews: Pick<
    ReturnType<typeof useReviews>,
    'reviewsLoading' | 'hasMoreReviews' | 'reviewsArray' | 'loadMoreReviews'
  >;
};

/** Up to this number there is no button for more. */
const FEW_REVIEWS = 3;

export function MoreReviews({ reviews }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // Comes first, so the spinner takes the button's place and no second press is possible while
  // loading.
  if (reviews.reviewsLoading) {
    return (
      <MoreRow>
        <LoadingIndicator size="small" />
      </MoreRow>
    );
  }
  // With 3 reviews shown there is no button even if more exist; with 4 there is.
  if (!reviews.hasMoreReviews || reviews.reviewsArray.length <= FEW_REVIEWS) return null;
  return (
    <MoreRow pressedOpacity={1} onPress={reviews.loadMoreReviews} testID="reviews-more">
      <Body2 weight="bold" style={{ color: colors.blue }}>
        {t('more_reviews')}
      </Body2>
      <Icon name="arow_down_2p" size={14} color={colors.blue} />
    </MoreRow>
  );
}

/**
 * Spinner and button share this fixed height, so swapping them does not move the page.
 */
const MoreRow = styled(Pressable)`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 8px;
  height: 48px;
`;
