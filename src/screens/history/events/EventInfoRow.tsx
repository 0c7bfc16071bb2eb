/*
 * Renders one fact about an event as a card, with an optional heading above it and an optional
 * second text at the card's far end. Empty texts count as missing, so they leave no blank line or
 * gap.
 */
import styled from 'styled-components/native';
import { Body2, Subtitle2 } from '@/components/text/Typography';

type Props = { title?: string; description: string; secondText?: string };

export const EventInfoRow = ({ title, description, secondText }: Props) => (
  <Block>
    {title ? <Title>{title}</Title> : null}
    <Card>
      <Description>{description}</Description>
      {secondText ? <SecondText>{secondText}</SecondText> : null}
    </Card>
  </Block>
);

const Block = styled.View`
  gap: 8px;
`;

const Title = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Card = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: 12px;
  min-height: 40px;
  padding: 8px 12px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.cardBackground};
`;

/**
 * Lets a long description wrap within the card instead of pushing the second text out of it.
 */
const Description = styled(Body2)`
  flex-shrink: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const SecondText = styled(Body2)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;
