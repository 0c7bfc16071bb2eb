/*
 * Draws a card with the spending ring, the total in its middle, a line for each service and the
 * balance at the bottom. The same list feeds the ring and the lines, so their colours and order
 * agree. The total is passed separately instead of being summed here, so it can be larger than the
 * lines together.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption1, Subtitle1, Subtitle2 } from '@/components/text/Typography';
import type { ShownCategory } from './categoriesToShow';
import { Ring } from './Ring';

type Props = {
  categories: ShownCategory[];
  totalAmount: number;
  /** The wallet's balance. Missing until it is loaded. */
  remainMoney?: number | null;
};

/**
 * Rounds to two decimals and pads with zeros: 12.5 becomes "12.50 MDL".
 */
const money = (amount: number) => `${amount.toFixed(2)} MDL`;

/** The spending on each service, and the wallet's balance. */
export function ChartPie({ categories, totalAmount, remainMoney }: Props) {
  // The empty cases below differ. A total of 0 is written "0 MDL", without decimals, whereas a
  // balance of 0 is a real figure and gives "0.00 MDL"; only null or undefined gives "-".
  const { t } = useTranslation();

  return (
    <Card>
      <Chart>
        <Ring categories={categories} />
        <Middle>
          <TotalLabel>{t('spends_all')}</TotalLabel>
          <Total weight="bold">{totalAmount ? money(totalAmount) : '0 MDL'}</Total>
        </Middle>
      </Chart>
      <Lines>
        {categories.map(({ name, amount, color }) => (
          <Line key={name}>
            <Square style={{ backgroundColor: color }} />
            <Name>{t(`st_category_${name}`)}</Name>
            <Amount>{money(amount)}</Amount>
          </Line>
        ))}
      </Lines>
      <Line>
        <Name>{t('spends_account_remain')}</Name>
        <Remainder weight="bold">{remainMoney == null ? '-' : money(remainMoney)}</Remainder>
      </Line>
    </Card>
  );
}

const Card = styled.View`
  margin: 16px 0 30px;
  padding: 24px 16px;
  border-radius: ${({ theme }) => theme.borderRadius16}px;
  background-color: ${({ theme }) => theme.colors.background1};
`;

const Chart = styled.View`
  align-self: center;
  margin-bottom: 32px;
`;

/**
 * Lies over the ring without taking up space in the layout. The offset from the top is fixed, so
 * it has to change together with the ring's size.
 */
const Middle = styled.View`
  position: absolute;
  top: 80px;
  width: 100%;
  align-items: center;
`;

const TotalLabel = styled(Subtitle2)`
  color: ${({ theme }) => theme.colors.labelColor3};
`;

const Total = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Lines = styled.View`
  gap: 9px;
  margin-bottom: 24px;
`;

const Line = styled.View`
  flex-direction: row;
  align-items: center;
`;

const Square = styled.View`
  width: 13px;
  height: 13px;
  margin-right: 3px;
`;

const Name = styled(Caption1)`
  flex: 1;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Amount = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor2};
`;

const Remainder = styled(Caption1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;
