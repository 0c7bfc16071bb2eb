/*
 * Shows a title and an amount at opposite ends of a single line. The amount arrives as finished
 * text, so nothing is calculated or formatted here.
 */
import styled from 'styled-components/native';
import { Subtitle2 } from '../text/Typography';

type InfoRowAmountProps = {
  title: string;
  amount: string;
  mt?: number;
  /** For an amount that changes with the selection above it: screen readers announce it. */
  isCounted?: boolean;
};

export function InfoRowAmount({ title, amount, mt = 8, isCounted = false }: InfoRowAmountProps) {
  return (
    <Row style={{ marginTop: mt }}>
      <Title numberOfLines={1}>{title}</Title>
      <Amount role={isCounted ? 'status' : undefined} weight="bold" numberOfLines={1}>
        {amount}
      </Amount>
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  height: 24px;
`;

const Title = styled(Subtitle2)`
  flex-shrink: 1;
  margin-right: 8px;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

/**
 * Doesn't shrink, while `Title` may: if both don't fit, the title is cut first and the amount
 * stays readable.
 */
const Amount = styled(Subtitle2)`
  flex-shrink: 0;
  color: ${({ theme }) => theme.colors.labelColor1};
`;
