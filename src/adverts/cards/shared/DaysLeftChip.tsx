/*
 * Shows how many days an advert has left, as one line in a coloured chip.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Caption1 } from '@/components/text/Typography';

export function DaysLeftChip({ days }: { days: number }) {
  const { t } = useTranslation();
  // The translation gives only the word that fits the count; the number itself is put in front of
  // it below.
  const word = t('day_interval', { count: days, postProcess: 'interval' });

  return (
    <Chip>
      <Text weight="medium" numberOfLines={1}>{`${t('remain')} ${days} ${word}`}</Text>
    </Chip>
  );
}

const Chip = styled.View`
  padding: 2px 8px;
  border-radius: 8px;
  background-color: ${({ theme }) => theme.colors.labelsColor};
`;

const Text = styled(Caption1)`
  line-height: 12px;
  color: ${({ theme }) => theme.colors.labelColorWhite};
`;
