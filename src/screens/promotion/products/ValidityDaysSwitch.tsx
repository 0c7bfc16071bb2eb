import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Subtitle2 } from '@/components/text/Typography';

type Props = {
  days: number[];
  daySelected: number;
  setDaySelected: (days: number) => void;
  /** Doesn't change the appearance. */
  disabled?: boolean;
};

/** Selects for how many days a product is bought. */
export function ValidityDaysSwitch({ days, daySelected, setDaySelected, disabled = false }: Props) {
  const { t } = useTranslation();

  return (
    <Row role="radiogroup" aria-label={t('validity_title')}>
      {days.map((count) => {
        const isSelected = count === daySelected;
        return (
          <Segment
            key={count}
            role="radio"
            aria-checked={isSelected}
            disabled={disabled}
            onPress={() => setDaySelected(count)}
            testID={`${UniqTestIdEnum.LABEL.SELECT_DAY_BUTTON}-${count}`}
            $isSelected={isSelected}
          >
            <Text weight="medium" $isSelected={isSelected}>
              {count}
            </Text>
            <Text weight="medium" $isSelected={isSelected}>
              {t('day_interval', { count, postProcess: 'interval' })}
            </Text>
          </Segment>
        );
      })}
    </Row>
  );
}

const Row = styled.View`
  flex-direction: row;
  width: 100%;
  border-radius: 12px;
  background-color: ${({ theme }) => theme.colors.background5};
`;

const Segment = styled(Pressable)<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: 5px;
  width: 33.34%;
  min-height: 40px;
  border-radius: 12px;
  background-color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.blue : 'transparent')};
`;

const Text = styled(Subtitle2)<{ $isSelected: boolean }>`
  color: ${({ theme, $isSelected }) => ($isSelected ? theme.colors.white : theme.colors.labelColor2)};
`;
