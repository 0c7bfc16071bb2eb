/*
 * Renders the form for a new or edited review: stars, text with a counter, and the buttons. It
 * keeps no state: the values and actions come from `ReviewsActions`, and the two refs let the
 * parent keep the field above the keyboard. While the user may not type, a pressable layer over
 * the field takes the taps.
 */
import type { RefObject } from 'react';
import { useTranslation } from 'react-i18next';
import { type TextInput, View } from 'react-native';
import styled from 'styled-components/native';
import SimpleButton from '@/components/buttons/SimpleButton';
import StyledTextInput from '@/components/forms/StyledTextInput';
import { Pressable } from '@/components/Pressable';
import { Column } from '@/components/screen/Column';
import { Caption3, Subtitle1 } from '@/components/text/Typography';
import { ReviewStars } from '@/sellers/reviews/ReviewStars';
import { MAX_TYPED_LENGTH } from '@/sellers/reviews/reviewModel';
import type { ReviewsActions } from './useReviewsActions';

type Props = {
  reviews: ReviewsActions;
  /**
   * Used to tell whether this field has the focus, and to blur it when the keyboard closes.
   */
  inputRef: RefObject<TextInput | null>;
  /**
   * The view that is measured against the keyboard. It includes the counter, so that stays visible
   * as well.
   */
  wrapperRef: RefObject<View | null>;
};

export function ReviewForm({ reviews, inputRef, wrapperRef }: Props) {
  const { t } = useTranslation();
  const { grade, reviewText, editMode, editableReview, addReviewLoading } = reviews;

  // `collapsable={false}` keeps Android from removing the wrapper from the native views, without
  // which it couldn't be measured. Sending needs at least one character and one star, and is
  // blocked while a review is being sent; the text is locked for that time too.
  return (
    <Form testID="review-form">
      <Top>
        <Title weight="medium">{t('leave_review')}</Title>
        <ReviewStars grade={grade} size={20} setGrade={reviews.setGrade} />
      </Top>
      <View ref={wrapperRef} collapsable={false}>
        <Field
          ref={inputRef}
          multiline
          value={reviewText}
          onChangeText={reviews.setReviewText}
          editable={editableReview && !addReviewLoading}
          maxLength={MAX_TYPED_LENGTH}
          placeholder={t(reviews.isLogined ? 'write_review' : 'not_authorized')}
          testID="review-text"
        />
        <Counter>{`${reviewText.length} / ${MAX_TYPED_LENGTH}`}</Counter>
        {!editableReview && (
          <Cover
            aria-label={t(reviews.isLogined ? 'write_review' : 'not_authorized')}
            onPress={reviews.handleNotEditableReview}
            testID="review-text-cover"
          />
        )}
      </View>
      <Buttons>
        {editMode && <SimpleButton type="light" text={t('cancel')} onPress={reviews.cancelEditReview} />}
        <SimpleButton
          type="primary"
          text={t(editMode ? 'save' : 'leave_review')}
          loading={addReviewLoading}
          isActive={!addReviewLoading && reviewText.length > 0 && grade > 0}
          onPress={reviews.handleAddReview}
          testID="review-send"
        />
      </Buttons>
    </Form>
  );
}

const Form = styled(Column)`
  gap: 12px;
`;

const Top = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
`;

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Android centres the text of a tall field vertically unless told otherwise.
 */
const Field = styled(StyledTextInput)`
  height: 60px;
  padding: 8px;
  text-align-vertical: top;
`;

// inside the field it would cover a long review
const Counter = styled(Caption3)`
  margin: 4px 8px 0;
  text-align: right;
  color: ${({ theme }) => theme.colors.labelColor3};
`;

/**
 * A field that isn't editable wouldn't report the tap, so this layer spans the wrapper and passes
 * it to `handleNotEditableReview`.
 */
const Cover = styled(Pressable)`
  position: absolute;
  inset: 0;
`;

/**
 * The negative margins let the buttons reach 4px beyond the form's content at each side.
 */
const Buttons = styled.View`
  flex-direction: row;
  height: 40px;
  margin: 0 -4px;
`;
