/*
 * Shows the median grade with its stars and the number of reviews, next to one bar for each rating
 * in the histogram. The shares are computed here from the histogram's counts, while the median and
 * the count are taken from the server as they are.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Body2, Caption3, Headline4, Subtitle1 } from '@/components/text/Typography';
import { ReviewStars } from './ReviewStars';
import { reviewStars, type ReviewsStats as Stats } from './reviewModel';

/**
 * The length of a full bar, and also the width of the track, so 100% fills it exactly.
 */
const BAR_LENGTH = 85;

/** The median of all ratings and the share of each; nothing until they are loaded. */
export function ReviewsStats({ stats }: { stats: Stats | undefined }) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  // The defaults replace undefined only. A null median or count stays null and hides the block, as
  // does a missing histogram.
  const { median = 0, count = 0, histogram } = stats ?? {};
  if (median === null || count === null || !histogram) return null;

  const total = histogram.reduce((sum, { value }) => sum + (value ?? 0), 0);
  // Rows follow the order of `reviewStars`, not that of the histogram. A rating without an entry
  // gets no row, while one with a count of 0 gets a row with 0%.
  const rows = reviewStars.flatMap((star) => {
    const entry = histogram.find(({ key }) => key === star);
    // An entry without votes skips the division, so a total of 0 cannot give NaN. With counts 1
    // and 7 the total is 8, and the shares are 13 and 88. Each is rounded by itself, so the sum
    // can differ from 100.
    return entry ? [{ star, share: entry.value ? Math.round((entry.value / total) * 100) : 0 }] : [];
  });

  return (
    <Block testID="reviews-stats">
      <Title role="heading" weight="medium">
        {t('seller_review')}
      </Title>
      <Columns>
        <Summary>
          <Median weight="bold">{median.toFixed(1)}</Median>
          <ReviewStars grade={median} size={20} />
          <Count>{`${count}${t('review_interval', { count, postProcess: 'interval' })}`}</Count>
        </Summary>
        <Shares>
          {rows.map(({ star, share }) => (
            <Row key={star} aria-label={`${star} / 5: ${share}%`}>
              <StarValue>{star}</StarValue>
              <Icon name="star" size={12} color={colors.labelColor3} />
              <Track>
                <Bar style={{ width: (share / 100) * BAR_LENGTH }} />
              </Track>
              <Share numberOfLines={1}>{`${share}%`}</Share>
            </Row>
          ))}
        </Shares>
      </Columns>
    </Block>
  );
}

const Block = styled.View`
  margin-top: 24px;
`;

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Columns = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  margin-top: 8px;
`;

/**
 * May shrink, so that the bars with their fixed widths keep their room on narrow screens.
 */
const Summary = styled.View`
  flex-shrink: 1;
  align-items: center;
`;

const Median = styled(Headline4)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Count = styled(Body2)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Shares = styled.View`
  gap: 4px;
`;

const Row = styled.View`
  flex-direction: row;
  align-items: center;
`;

/**
 * The fixed width makes all bars start at the same place, whatever the digit.
 */
const StarValue = styled(Caption3)`
  width: 15px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Track = styled.View`
  width: ${BAR_LENGTH}px;
  height: 4px;
  margin-left: 8px;
  overflow: hidden;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.labelColor3};
`;

/**
 * The width is set per row: a share of 88 gives 0.88 * 85 = 74.8.
 */
const Bar = styled.View`
  height: 4px;
  border-radius: 2px;
  background-color: ${({ theme }) => theme.colors.orange};
`;

/**
 * Wide enough to be the same for each share and aligned to the right, so the percent signs stand
 * in one column.
 */
const Share = styled(Caption3)`
  width: 40px;
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
