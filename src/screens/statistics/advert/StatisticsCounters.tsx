/*
 * Draws a titled card with its counters in tiles of equal width. A value is rounded to two
 * decimals and turned back into a number, which drops trailing zeros: 3.456 becomes 3.46, while
 * 12.5 stays 12.5. A missing value shows as 0.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { Caption1, Headline6, Subtitle1 } from '@/components/text/Typography';

type Props = {
  title: string;
  additionalTitle?: string;
  /**
   * `title` is also the React key of the tile, so titles must differ within a card.
   */
  counters: { title: string; value?: number | null }[];
  style?: StyleProp<ViewStyle>;
};

/** A card with a few figures side by side. */
export const StatisticsCounters = ({ title, additionalTitle, counters, style }: Props) => (
  <Card style={style}>
    <TitleLine>
      <Title>{title}</Title>
      {additionalTitle && <Addition> {additionalTitle}</Addition>}
    </TitleLine>
    <Tiles>
      {counters.map((counter, index) => (
        <Tile key={counter.title}>
          <Value testID={`counter-number-${index}`}>{Number((counter.value ?? 0).toFixed(2))}</Value>
          {/* a title of two words breaks into two lines */}
          <TileTitle numberOfLines={2}>{counter.title.replace(' ', '\n')}</TileTitle>
        </Tile>
      ))}
    </Tiles>
  </Card>
);

/**
 * The height is the sum of the parts: two paddings of 12, the title line of 24, the gap of 9 and
 * the tiles of 72 make 129. A change to one of them needs a change here.
 */
const Card = styled.View`
  height: 129px;
  gap: 9px;
  padding: 12px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.background4};
`;

const TitleLine = styled.View`
  height: 24px;
  flex-direction: row;
  align-items: center;
`;

const Title = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Addition = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Tiles = styled.View`
  flex-direction: row;
  gap: 8px;
`;

const Tile = styled.View`
  flex: 1;
  height: 72px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.background4};
`;

const Value = styled(Headline6)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const TileTitle = styled(Caption1)`
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
