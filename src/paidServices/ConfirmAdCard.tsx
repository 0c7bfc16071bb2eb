/*
 * Draws one advert as a card in a row that can be swiped. `isAvailable` chooses between the list
 * of prices and a single red line with an optional icon. The texts arrive translated and
 * formatted, and the card removes nothing itself: it passes `onPressDelete` to the button, and the
 * caller has to drop the advert. `memo` compares the props shallowly, so a caller that builds
 * `rows` or `onPressDelete` anew at each render gets no benefit from it.
 */
import { memo, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { SwipedDelete } from '@/components/rows/SwipedDelete';
import { type OpenRowRef, SwipedRow } from '@/components/rows/SwipedRow';
import { UniqTestIdEnum } from '@/components/testIds';
import { Caption1, Subtitle2 } from '@/components/text/Typography';

const { SWIPE_CARD_WRAPPER, DELETE } = UniqTestIdEnum.CONFIRM_AD_CARD;

type Props = {
  title: string;
  date: string;
  /**
   * A row's `title` is also its React key, so two rows of one card must not have the same title.
   */
  rows: { title: string; value: string }[];
  /** Whether the advert can have the service. If not, `blockedText` is shown instead of the rows. */
  isAvailable: boolean;
  blockedText: string;
  /**
   * An element such as `<PackageLabel />`, not a component, in spite of the capital letter.
   */
  BlockedIcon?: ReactNode;
  openRow: OpenRowRef;
  onPressDelete: () => void;
};

/** An advert in a paid flow, with its prices. Swiping the card shows a button that removes it from the flow. */
export const ConfirmAdCard = memo(function ConfirmAdCard({
  title,
  date,
  rows,
  isAvailable,
  blockedText,
  BlockedIcon,
  openRow,
  onPressDelete,
}: Props) {
  const deletion = (
    <SwipedDelete name={title} onPress={onPressDelete} height="100%" width="92px" testID={DELETE} />
  );

  return (
    <Wrapper testID={SWIPE_CARD_WRAPPER}>
      <SwipedRow openRow={openRow} actions={deletion}>
        <Card>
          <Head>
            <Title>{title}</Title>
            <DateText>{date}</DateText>
          </Head>
          <Separator />
          {isAvailable ? (
            rows.map((row, i) => (
              <Row key={row.title} testID={`card-row-${i}`}>
                <RowTitle>{row.title}</RowTitle>
                <RowValue>{row.value}</RowValue>
              </Row>
            ))
          ) : (
            <Row>
              <BlockedText>{blockedText}</BlockedText>
              {BlockedIcon}
            </Row>
          )}
        </Card>
      </SwipedRow>
    </Wrapper>
  );
});

const Wrapper = styled.View`
  margin-top: 12px;
`;

const Card = styled.View`
  padding: 12px 16px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background5WithoutOpacity};
`;

const Head = styled.View`
  flex-direction: row;
  justify-content: space-between;
`;

/**
 * The limit keeps at least 30% of the line for the date, however long the title is.
 */
const Title = styled(Subtitle2)`
  max-width: 70%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const DateText = styled(Caption1)`
  line-height: 24px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Separator = styled.View`
  height: 1px;
  margin: 8px 0;
  background-color: ${({ theme }) => theme.colors.separator};
`;

/**
 * The height is a minimum, so a row can grow with a text that wraps or with a taller icon.
 */
const Row = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 8px;
  min-height: 24px;
`;

/**
 * React Native doesn't shrink children by default. Without this a long title would push the value
 * out of the card.
 */
const RowTitle = styled(Caption1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const RowValue = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const BlockedText = styled(Caption1)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.red};
`;
