import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import type { ChatBid } from '@/api/rest/chat';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';

export type OfferCurrency = ChatBid['currency'];

const labels: Record<OfferCurrency, string> = { eur: '€', usd: '$', mdl: 'MDL' };

type Props = {
  onPressUnit: (unit: OfferCurrency) => void;
  units: readonly OfferCurrency[];
  selectedUnit: OfferCurrency;
};

export function PriceUnitSwitcher({ onPressUnit, units, selectedUnit }: Props) {
  const { t } = useTranslation();

  return (
    <Row role="radiogroup" aria-label={t('currency')}>
      {units.map((unit) => (
        <Cell
          key={unit}
          role="radio"
          aria-checked={unit === selectedUnit}
          aria-label={labels[unit]}
          $isSelected={unit === selectedUnit}
          onPress={() => onPressUnit(unit)}
        >
          <Label $isSelected={unit === selectedUnit}>{labels[unit]}</Label>
        </Cell>
      ))}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  overflow: hidden;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

const Cell = styled(Pressable)<{ $isSelected: boolean }>`
  min-width: 36px;
  padding: 0 8px;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  ${({ theme, $isSelected }) => $isSelected && `background-color: ${theme.colors.blue};`}
`;

const Label = styled(Body2)<{ $isSelected: boolean }>`
  font-size: 13px;
  color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.white : theme.colors.labelColor2)};
`;
