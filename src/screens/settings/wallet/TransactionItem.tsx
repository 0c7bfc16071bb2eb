import styled from 'styled-components/native';
import type { WalletTransaction } from '@/api/rest/wallet';
import { Body2, Caption1 } from '@/components/text/Typography';
import { formatMoney } from '@/config/utils/formatMoney';
import { readNumber } from '@/graphql/featureValues';
import useDateFormat from '@/hooks/useDateFormat';

export function TransactionItem({ item }: { item: WalletTransaction }) {
  const { type, text, products } = item;
  const [amount, time] = [readNumber(item.amount), readNumber(item.time)];
  const [format] = useDateFormat();
  const isIncome = type === 'in';

  return (
    <Row>
      <Line>
        <Label numberOfLines={2}>{isIncome ? text : products?.[0]?.text}</Label>
        {amount !== undefined && (
          <Amount $isIncome={isIncome}>{`${isIncome ? '+' : '-'} ${formatMoney(amount)} MDL`}</Amount>
        )}
      </Line>
      {time !== undefined && <Time>{format(time * 1000, 'd MMMM, yyyy')}</Time>}
    </Row>
  );
}

const Row = styled.View`
  padding-bottom: 8px;
  border-bottom-width: 1px;
  border-bottom-color: ${({ theme }) => theme.colors.dividerColor};
`;

const Line = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: 8px;
`;

const Label = styled(Body2)`
  flex-shrink: 1;
  max-width: 75%;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Amount = styled(Body2)<{ $isIncome: boolean }>`
  color: ${({ theme, $isIncome }) => ($isIncome ? theme.colors.green : theme.colors.red)};
`;

const Time = styled(Caption1)`
  margin-top: 4px;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
