/*
 * Draws a month as a grid of Monday-first weeks and reports the tapped day as text. The shown
 * month is its only state; marks come from the parent and are looked up by day text, so a new mark
 * appears without moving to another month. The arrows and the sideways swipe share one function
 * for changing the month. Limits are applied by giving a cell the disabled state.
 */
import { addDays } from 'date-fns/addDays';
import { addMonths } from 'date-fns/addMonths';
import { parseISO } from 'date-fns/parseISO';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import styled, { useTheme } from 'styled-components/native';
import Icon from '@/components/Icon';
import { Pressable } from '@/components/Pressable';
import { Body2 } from '@/components/text/Typography';
import { MONTHS, WEEK_DAYS_SHORTS } from '@/config/utils/calendarNames';
import { dayText } from '../dates';
import type { MarkedDays } from './createMarkedDays';
import { DayComponent } from './DayComponent';
import { useSidewaysSwipe } from './useSidewaysSwipe';

type Props = {
  markedDates: MarkedDays;
  onDayPress: (day: string) => void;
  /** Only the days between them, both included, can be pressed. */
  minDate?: string;
  maxDate?: string;
};

/**
 * Six rows fit any month: 31 days that begin on a Sunday need 6 + 31 = 37 cells, more than five
 * rows hold. A fixed number also keeps the height equal for all months.
 */
const WEEKS = [0, 1, 2, 3, 4, 5];
/**
 * Columns counted from Monday. Their names are read at `(day + 1) % 7`, so column 0 takes index 1
 * and column 6 takes index 0: the list of names has to start with Sunday.
 */
const WEEK_DAYS = [0, 1, 2, 3, 4, 5, 6];

/** The calendar of the period picker. It shows one month, at first that of the last marked day. */
export function CalendarWithSettings({ markedDates, onDayPress, minDate, maxDate }: Props) {
  const { t, i18n } = useTranslation();
  const { colors } = useTheme();
  // Runs only on mounting, so later taps don't move the view. There must be at least one mark, and
  // the keys must be in chronological order, since the last one is parsed unchecked.
  const [month, setMonth] = useState(() => startOfMonth(parseISO(Object.keys(markedDates).at(-1)!)));
  const changeMonth = (months: number) => setMonth((shown) => addMonths(shown, months));
  const swipeHandlers = useSidewaysSwipe(changeMonth);

  const language = i18n.language === 'ru' ? 'ru' : 'ro';
  // For March 2026, whose first day is a Sunday, the grid runs from 23 February to 5 April.
  const firstDay = startOfWeek(month, { weekStartsOn: 1 });
  const today = dayText(new Date());

  // Comparing text gives calendar order because days are written as padded year, month, day. A
  // missing limit leaves its side open, and being out of range wins over being today.
  const stateOf = (day: string) => {
    if ((minDate && day < minDate) || (maxDate && day > maxDate)) return 'disabled';
    return day === today ? 'today' : undefined;
  };

  return (
    <Month {...swipeHandlers}>
      <Header>
        <Arrow aria-label={t('previous_month')} onPress={() => changeMonth(-1)}>
          <Icon name="arow_left_2p" size={20} color={colors.blue} />
        </Arrow>
        <Title weight="medium" role="status">
          {MONTHS[language][month.getMonth()]} {month.getFullYear()}
        </Title>
        <Arrow aria-label={t('next_month')} onPress={() => changeMonth(1)}>
          <Icon name="arow_right_2p" size={20} color={colors.blue} />
        </Arrow>
      </Header>
      <Week aria-hidden>
        {WEEK_DAYS.map((day) => (
          <WeekDay key={day} weight="bold">
            {WEEK_DAYS_SHORTS[language][(day + 1) % 7]}
          </WeekDay>
        ))}
      </Week>
      {WEEKS.map((week) => (
        <Week key={week}>
          {WEEK_DAYS.map((weekDay) => {
            // Counts calendar days, so a clock change neither repeats nor skips a cell. In March
            // 2026, week 2 and column 3 give 23 February + 17 = 12 March.
            const date = addDays(firstDay, week * 7 + weekDay);
            const day = dayText(date);
            return (
              <DayComponent
                key={day}
                date={date}
                marking={markedDates[day]}
                state={stateOf(day)}
                onPress={() => onDayPress(day)}
              />
            );
          })}
        </Week>
      ))}
    </Month>
  );
}

const Month = styled.View`
  height: 305px;
  border-radius: 10px;
  background-color: ${({ theme }) => theme.colors.background2};
`;

const Header = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  margin-bottom: 14px;
`;

const Arrow = styled(Pressable).attrs({ hitSlop: 10 })`
  padding: 4px 12px;
`;

const Title = styled(Body2)`
  min-width: 120px;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Week = styled.View`
  flex-direction: row;
  margin: 3px 0 2px;
`;

const WeekDay = styled(Body2)`
  flex: 1;
  text-align: center;
  color: ${({ theme }) => theme.colors.labelColor2};
`;
