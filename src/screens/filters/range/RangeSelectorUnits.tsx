import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import type { Unit } from '@/config/schemaTypes';
import { textOf } from '@/i18n/textOf';

type Props = { units: Unit[]; selectedUnit?: Unit; handleSelectUnit: (unit: Unit) => void };

export function RangeSelectorUnits({ units, selectedUnit, handleSelectUnit }: Props) {
  const { t } = useTranslation();

  return (
    <Row role="radiogroup" aria-label={t('unit')}>
      {units.map((unit) => {
        const isSelected = unit === selectedUnit;
        return (
          <Chip
            key={unit}
            role="radio"
            aria-checked={isSelected}
            $isSelected={isSelected}
            onPress={() => handleSelectUnit(unit)}
          >
            <Label $isSelected={isSelected}>{textOf(t, unit)}</Label>
          </Chip>
        );
      })}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  margin: 8px 16px;
  padding: 2px;
  border-radius: ${({ theme }) => theme.borderRadius}px;
  background-color: ${({ theme }) => theme.colors.systemFill3};
`;

const Chip = styled(Pressable)<{ $isSelected: boolean }>`
  flex: 1;
  height: 36px;
  align-items: center;
  justify-content: center;
  border-radius: 10px;
  background-color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.blue : 'transparent')};
`;

const Label = styled(Body2)<{ $isSelected: boolean }>`
  color: ${({ theme: { colors }, $isSelected }) => ($isSelected ? colors.white : colors.labelColor1)};
`;
