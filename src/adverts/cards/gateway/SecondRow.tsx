import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';
import { Unit } from '@/config/schemaTypes';
import { countedUnit } from '@/i18n/textOf';
import { EndPreservingText } from '../shared/EndPreservingText';
import type { SecondRowRecord } from './findSecondRow';

type SecondRowProps = { secondRow?: SecondRowRecord; noMargin?: boolean };

export const SecondRow = memo(function SecondRow({ secondRow = {}, noMargin = false }: SecondRowProps) {
  const { t } = useTranslation();
  const { value, unit, type } = secondRow;
  const isEmpty = value === 0 || (value == null && !unit && !type);
  if (isEmpty) return <Block $noMargin={noMargin} />;

  const count = value ?? 0;
  const amount = `${count} ${unit && unit !== Unit.UnitUnspecified ? countedUnit(t, unit, count) : ''}`;
  const lines = {
    mileage: { start: `${t('mileage')}:`, end: amount },
    pricePerMeter: { start: '', end: `${amount}/${t(Unit.UnitMeterSquare)}` },
    firstPayment: { start: t('first_payment').trimEnd(), end: amount },
  };
  const line = type && lines[type];
  if (!line) return null;

  return (
    <Block $noMargin={noMargin}>
      <Chip>
        <EndPreservingText Text={Text} {...line} />
      </Chip>
    </Block>
  );
});

// reaches into the card's margin, since a long mileage needs the width on the narrowest cards
const Block = styled.View<{ $noMargin: boolean }>`
  flex-direction: row;
  height: 12px;
  margin-right: -8px;
  margin-bottom: ${({ $noMargin }) => ($noMargin ? 0 : 6)}px;
`;

const Chip = styled.View`
  flex-direction: row;
  align-items: flex-start;
  max-width: 100%;
  padding: 0 4px;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.blueT};
`;

// the padding keeps descenders visible, since overflow is hidden
const Text = styled(Caption1)`
  padding-bottom: 2px;
  line-height: 11px;
  letter-spacing: 0.4px;
  color: ${({ theme }) => theme.colors.blue};
`;
