/*
 * Draws one review with its author, stars, text, reactions and the seller's answer, and decides
 * which buttons the current user gets. `ReviewItem` compares user ids to find out whose review and
 * whose answer it is, and passes presses on to the `actions` of its parent. It keeps no state: a
 * reaction or an edit shows up once the parent passes a changed `review`. `Reactions` and `Tool`
 * are its building blocks for the footer and the icon buttons.
 */
import { memo, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import type { IconName } from '@/components/iconName';
import { Pressable } from '@/components/Pressable';
import { Body2, Caption3 } from '@/components/text/Typography';
import { Reviews_Reaction as Reaction } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { pushRoute } from '@/routes/openRoute';
import { ReviewStars } from './ReviewStars';
import { convertHistogramValues, type Review } from './reviewModel';

/**
 * `remove` takes no review, unlike the others, because it is offered only on the user's own one.
 */
export type ReviewActions = {
  react: (review: Review, reaction: Reaction) => void;
  edit: (review: Review) => void;
  remove: () => void;
  answer: (review: Review) => void;
  removeAnswer: (review: Review) => void;
};

type Props = {
  review: Review;
  /** Empty for a visitor. */
  currentUserId: string;
  /** The reviews are about the signed-in user. */
  isOwnTopic: boolean;
  /** Hides the buttons for reactions, changes and answers. */
  commentingIsDisabled: boolean;
  /** Has to be memoized. */
  actions: ReviewActions;
};

const DATE = 'dd MMM yyyy';

// a missing date would become 1 January 1970
const millisecondsOf = (seconds?: number | string | null) => (seconds ? Number(seconds) * 1000 : undefined);

/**
 * `memo` compares the props by reference, so a new `actions` object on each render of the parent
 * would draw every row again.
 */
export const ReviewItem = memo(function ReviewItem(props: Props) {
  const { review, currentUserId, isOwnTopic, commentingIsDisabled, actions } = props;
  const { login, response } = review;
  const { t } = useTranslation();
  const { colors } = useTheme();
  const [formatDate] = useDateFormat();
  // The check for an empty id comes first, so a visitor is never taken for the author, whatever
  // the review holds.
  const isMyReview = !!currentUserId && review.userId === currentUserId;
  // Goes by the author of the answer, not by `isOwnTopic`, so only the person who wrote it can
  // change it.
  const isMyAnswer = !!currentUserId && response?.userId === currentUserId;

  const openAuthor = () => {
    // Profiles are opened by login, so a review without one has nowhere to lead and the press does
    // nothing.
    if (login) pushRoute(ScreenNamesEnum.SELLER_PROFILE, { userLogin: login });
  };

  // Once there is an answer, the author can no longer edit or delete the review, and the link to
  // answer disappears. `commentingIsDisabled` removes the whole footer, reaction counts included,
  // but the answer's text stays readable.
  return (
    <Item testID={`review-${review.userId}`}>
      <Line>
        <Author role="link" onPress={openAuthor}>
          <Login numberOfLines={1}>{login}</Login>
          {isMyReview && <Badge>{t('your_review')}</Badge>}
        </Author>
        <Day>{formatDate(millisecondsOf(review.createdAt), DATE)}</Day>
      </Line>
      <ReviewStars grade={review.rating ?? 0} size={12} />
      <Words>{review.text}</Words>

      {!commentingIsDisabled && (
        <Footer>
          <Reactions review={review} isMyReview={isMyReview} react={actions.react} />
          {isMyReview && !response && (
            <Tools>
              <Tool
                icon="edit_2p"
                name={`${t('edit')}: ${t('your_review')}`}
                onPress={() => actions.edit(review)}
              />
              <Tool icon="trash" name={`${t('delete')}: ${t('your_review')}`} onPress={actions.remove} />
            </Tools>
          )}
          {isOwnTopic && !response && (
            <AnswerLink
              aria-label={`${t('response')}: ${login}`}
              hitSlop={8}
              onPress={() => actions.answer(review)}
            >
              <Body2 style={{ color: colors.blue }}>{t('response')}</Body2>
            </AnswerLink>
          )}
        </Footer>
      )}

      {response && (
        <Answer>
          <Line>
            <AnswerLogin numberOfLines={1}>{response.login}</AnswerLogin>
            <Day>{formatDate(millisecondsOf(response.createdAt), DATE)}</Day>
          </Line>
          <AnswerWords>{response.text}</AnswerWords>
          {isMyAnswer && !commentingIsDisabled && (
            <Tools>
              <Tool icon="edit_2p" name={`${t('edit')}: ${login}`} onPress={() => actions.answer(review)} />
              <Tool
                icon="trash"
                name={`${t('delete')}: ${login}`}
                onPress={() => actions.removeAnswer(review)}
              />
            </Tools>
          )}
        </Answer>
      )}
    </Item>
  );
});

type ReactionsProps = Pick<Props, 'review'> & { isMyReview: boolean; react: ReviewActions['react'] };

/**
 * Both buttons are disabled on the user's own review and after any reaction, so a reaction can be
 * given once and not changed here.
 */
function Reactions({ review, isMyReview, react }: ReactionsProps) {
  const { t } = useTranslation();
  const { colors } = useTheme();
  const given = review.currentUserReaction;
  // Compares with the two real reactions instead of testing for a value, so any other value counts
  // as no reaction.
  const hasReacted = given === Reaction.ReactionLike || given === Reaction.ReactionDislike;
  // Without statistics the histogram is empty.
  const { likesCounter, dislikesCounter } = convertHistogramValues(review.reactionsStats?.histogram ?? []);

  // A plain function called during rendering, not a component, so it can use `given` and `colors`
  // directly. The icon takes its colour only if this reaction was given, while the counter has it
  // at all times.
  const button = (reaction: Reaction, icon: IconName, name: string, color: string, counter: number) => (
    <ReactionButton
      aria-label={`${name}: ${counter}`}
      aria-pressed={given === reaction}
      disabled={isMyReview || hasReacted}
      hitSlop={{ top: 12, bottom: 12, left: 6, right: 6 }}
      onPress={() => react(review, reaction)}
    >
      <Icon name={icon} size={17} color={given === reaction ? color : colors.labelColor2} />
      <Body2 style={{ color }}>{counter}</Body2>
    </ReactionButton>
  );

  // The user's own review is tested first, so its author sees that wording whatever `hasReacted`
  // says.
  return (
    <>
      <Question>
        {t(isMyReview ? 'your_review_grade' : hasReacted ? 'already_graded' : 'review_relevance')}
      </Question>
      {button(Reaction.ReactionLike, 'like_up', t('useful'), colors.green, likesCounter)}
      {button(Reaction.ReactionDislike, 'like_down', t('not_useful'), colors.red, dislikesCounter)}
    </>
  );
}

/**
 * The icon has no text, so `name` is what a screen reader announces; the callers add whose review
 * or answer it is about. The touch area reaches 12 beyond the 17 high icon above and below, 41 in
 * all.
 */
function Tool({ icon, name, onPress }: { icon: IconName; name: string; onPress: () => void }): ReactNode {
  const { colors } = useTheme();
  return (
    <Pressable aria-label={name} hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }} onPress={onPress}>
      <Icon name={icon} size={17} color={colors.blue} />
    </Pressable>
  );
}

const Item = styled.View`
  gap: 6px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
`;

/**
 * Shrinks together with `Login`, so a long login is cut to one line while the badge and the date
 * keep their room.
 */
const Author = styled(Pressable)`
  flex-shrink: 1;
  flex-direction: row;
  align-items: center;
  gap: 8px;
`;

const Login = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.blue};
`;

/**
 * Undoes the blue of `Login`, because this name cannot be pressed.
 */
const AnswerLogin = styled(Login)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Badge = styled(Caption3)`
  padding: 2px 6px;
  border-radius: 6px;
  background-color: ${({ theme }) => theme.colors.green2};
  color: ${({ theme }) => theme.colors.green};
`;

/**
 * Must not shrink, or a long login would squeeze the date.
 */
const Day = styled(Caption3)`
  flex-shrink: 0;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Words = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * The gap of 12 equals the side touch margins of two neighbouring reaction buttons, 6 + 6, so
 * their areas meet without overlapping. Wrapping moves what does not fit to the next line.
 */
const Footer = styled.View`
  flex-direction: row;
  flex-wrap: wrap;
  align-items: flex-end;
  gap: 12px;
`;

const Question = styled(Caption3)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const ReactionButton = styled(Pressable)`
  flex-direction: row;
  align-items: flex-end;
  gap: 4px;
`;

/**
 * The gap of 16 is twice the side touch margin of a `Tool`, so a press between edit and delete
 * falls to just one of them. The automatic margin pushes the group to the right edge.
 */
const Tools = styled.View`
  flex-direction: row;
  gap: 16px;
  margin-left: auto;
`;

const AnswerLink = styled(Pressable)`
  margin-left: auto;
`;

/**
 * The indent and the line on the left set the answer apart from the review above it.
 */
const Answer = styled.View`
  gap: 6px;
  margin: 6px 0 0 50px;
  padding-left: 12px;
  border-left-width: 1px;
  border-left-color: ${({ theme }) => theme.colors.labelColor4};
`;

const AnswerWords = styled(Words)`
  max-width: 80%;
`;
