/*
 * Draws a grade as a row of stars, either as one read-only image with fractions or, with
 * `setGrade`, as a group of radio buttons.
 */
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { reviewStars } from './reviewModel';

type Props = {
  /** From 0 to 5, with fractions. */
  grade: number;
  size: number;
  /** With it, the stars can be pressed. */
  setGrade?: (grade: number) => void;
};

/** The filled part of a star, from 0 to 1. Grades below 1 fill nothing. */
const shareOf = (star: number, grade: number) => {
  // For a grade of 4.7, stars 1 to 4 are full.
  if (grade >= star) return 1;
  // Star 5 is 0.3 away from 4.7, so it gets 4.7 % 1, about 0.7. For a grade of 3, star 4 is
  // exactly 1 away and stays empty.
  return grade >= 1 && star - grade < 1 ? grade % 1 : 0;
};

export function ReviewStars({ grade, size, setGrade }: Props) {
  const { t } = useTranslation();
  const { colors } = useTheme();

  // A partly filled star is a grey one with an orange one on top, cut at `share * size`: 0.7 of a
  // star of 30 shows 21.
  const glyphOf = (star: number) => {
    const share = shareOf(star, grade);
    return (
      <>
        <Icon name="star" size={size} color={share === 1 ? colors.orange : colors.labelColor4} />
        {share > 0 && share < 1 && (
          <Cut style={{ width: share * size }}>
            <Icon name="star" size={size} color={colors.orange} />
          </Cut>
        )}
      </>
    );
  };

  if (!setGrade) {
    return (
      <Row accessible role="img" aria-label={`${grade} / 5`}>
        {reviewStars.map((star) => (
          <Slot key={star}>{glyphOf(star)}</Slot>
        ))}
      </Row>
    );
  }
  return (
    <Row role="radiogroup" aria-label={t('leave_review')}>
      {reviewStars.map((star) => (
        <Pressable
          key={star}
          role="radio"
          aria-label={`${star} / 5`}
          aria-checked={star === grade}
          hitSlop={{ top: 12, bottom: 12, left: 2, right: 3 }}
          pressedOpacity={0.8}
          onPress={() => setGrade(star)}
          testID={`review-star-${star}`}
        >
          {glyphOf(star)}
        </Pressable>
      ))}
    </Row>
  );
}

/**
 * The gap of 5 equals the right and left touch margins of two neighbouring stars, 3 + 2, so their
 * areas do not overlap.
 */
const Row = styled.View`
  flex-direction: row;
  gap: 5px;
`;

const Slot = styled.View``;

/**
 * Lies over the grey star without taking room in the row; hiding the overflow is what cuts the
 * orange one.
 */
const Cut = styled.View`
  position: absolute;
  overflow: hidden;
`;
