/*
 * Shows one day of the week as a tab with its number of republications. The parent holds the
 * active day, and a press only reports which day was chosen.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Caption1 } from '@/components/text/Typography';
import type { WeekDaysEnum } from '@/config/adverts';

type Props = {
  day: WeekDaysEnum;
  /** The number of republications on this day. */
  notifications: number;
  active: boolean;
  /**
   * Receives the day, so the parent can give the same function to all tabs. A new function on each
   * render would defeat `memo`.
   */
  onPress: (day: WeekDaysEnum) => void;
};

/**
 * Thanks to `memo`, choosing another day redraws just the tab that was active and the one that
 * becomes active.
 */
export const WeekDay = memo(function WeekDay({ day, notifications, active, onPress }: Props) {
  const { t } = useTranslation();

  return (
    <Chip
      testID={`${UniqTestIdEnum.AUTOREPUBLISH.DAY_BUTTON}__${day}`}
      role="tab"
      aria-selected={active}
      aria-label={`${t(`week_day_long.${day}`)}: ${notifications}`}
      $isActive={active}
      onPress={() => onPress(day)}
    >
      <Name $isActive={active}>{t(`week_day.${day}`)}</Name>
      <Count $isActive={active}>{notifications}</Count>
    </Chip>
  );
});

/**
 * The `$` keeps the prop for the styles: styled-components doesn't pass it on to the wrapped
 * component.
 */
type Look = { $isActive: boolean };

/**
 * Seven tabs of 14.28% make 99.96%, so they fit in one row.
 */
const Chip = styled(Pressable)<Look>`
  width: 14.28%;
  height: 40px;
  align-items: center;
  justify-content: center;
  border-bottom-width: 2px;
  border-color: ${({ theme, $isActive }) => ($isActive ? theme.colors.blue : theme.colors.disabled)};
`;

const Name = styled(Body2)<Look>`
  color: ${({ theme, $isActive }) => ($isActive ? theme.colors.blue : theme.colors.labelColor2)};
`;

/**
 * Placed absolutely, so that the count doesn't push the day's name off centre.
 */
const Count = styled(Caption1)<Look>`
  position: absolute;
  top: 0;
  right: 4px;
  color: ${({ theme, $isActive }) => ($isActive ? theme.colors.blue : theme.colors.labelColor2)};
`;
