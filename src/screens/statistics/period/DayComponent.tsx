import { isLastDayOfMonth } from 'date-fns/isLastDayOfMonth';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import useDateFormat from '@/hooks/useDateFormat';
import type { DayMark } from './createMarkedDays';

type Props = {
  date: Date;
  marking?: DayMark;
  state?: 'disabled' | 'today';
  onPress: () => void;
};

const MONDAY = 1;
const SUNDAY = 0;

/** One day in the calendar. A coloured band connects the days of the chosen period. */
export function DayComponent({ date, marking, state, onPress }: Props) {
  const [formatDate] = useDateFormat();
  const isDisabled = state === 'disabled';
  const isEnd = !isDisabled && !!(marking?.startingDay || marking?.endingDay);

  return (
    <Cell
      role="checkbox"
      aria-label={formatDate(date, 'EEEE, d MMMM yyyy')}
      aria-checked={!isDisabled && !!marking}
      disabled={isDisabled}
      onPress={onPress}
      // the band is rounded at the ends of weeks and months
      $isRoundedLeft={date.getDay() === MONDAY || date.getDate() === 1}
      $isRoundedRight={date.getDay() === SUNDAY || isLastDayOfMonth(date)}
      $band={isDisabled ? undefined : marking?.color}
    >
      {isEnd && marking.startingDay && <OuterHalf $side="left" />}
      {isEnd && marking.endingDay && <OuterHalf $side="right" />}
      <Circle $isFilled={isEnd}>
        <DayNumber weight="medium" $state={state} $isEnd={isEnd} $color={marking?.textColor}>
          {date.getDate()}
        </DayNumber>
      </Circle>
    </Cell>
  );
}

const Cell = styled(Pressable)<{ $isRoundedLeft: boolean; $isRoundedRight: boolean; $band?: string }>`
  flex: 1;
  height: 32px;
  align-items: center;
  border-top-left-radius: ${({ $isRoundedLeft }) => ($isRoundedLeft ? 16 : 0)}px;
  border-bottom-left-radius: ${({ $isRoundedLeft }) => ($isRoundedLeft ? 16 : 0)}px;
  border-top-right-radius: ${({ $isRoundedRight }) => ($isRoundedRight ? 16 : 0)}px;
  border-bottom-right-radius: ${({ $isRoundedRight }) => ($isRoundedRight ? 16 : 0)}px;
  background-color: ${({ $band }) => $band ?? 'transparent'};
`;

// lets the band begin and end at the middle of the circle
const OuterHalf = styled.View<{ $side: 'left' | 'right' }>`
  position: absolute;
  top: 0;
  bottom: 0;
  ${({ $side }) => $side}: 0;
  width: 50%;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Circle = styled.View<{ $isFilled: boolean }>`
  width: 32px;
  height: 32px;
  align-items: center;
  justify-content: center;
  border-radius: 16px;
  background-color: ${({ theme, $isFilled }) => ($isFilled ? theme.colors.blue : 'transparent')};
`;

const DayNumber = styled(Body2)<{ $state: Props['state']; $isEnd: boolean; $color?: string }>`
  color: ${({ theme: { colors }, $state, $isEnd, $color }) => {
    if ($isEnd) return colors.white;
    if ($state === 'disabled') return colors.labelColor3;
    return $state === 'today' ? colors.blue : ($color ?? colors.labelColor1);
  }};
`;
