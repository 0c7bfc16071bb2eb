/*
 * Shows the week as tabs and lets the user edit the active day: switch it, choose an interval, add
 * or remove times, or copy it to the whole week. It holds no schedule of its own: the week comes
 * in through the props, and the handlers gathered in `edit` send changes back to the hook. The
 * package's times are shown next to the advert's own but can't be edited here.
 */
import { useTranslation } from 'react-i18next';
import styled from 'styled-components/native';
import Switcher from '@/components/buttons/Switcher';
import Icon from '@/components/Icon';
import PackageLabel from '@/components/labels/PackageLabel';
import { Pressable } from '@/components/Pressable';
import { UniqTestIdEnum } from '@/components/testIds';
import { Body2, Caption3, Subtitle1 } from '@/components/text/Typography';
import { SelectOption } from '@/components/windows/SelectOption';
import { WEEK_DAYS, type WeekDaysEnum } from '@/config/adverts';
import { useDimensionScreen } from '@/hooks/useDimensionScreen';
import type { WeekSchedule } from '@/state/autoRepublication';
import { getIntervalOptions, MANUAL } from '../schedule';
import { TimeItem } from './TimeItem';
import { TimePicker } from './TimePicker';
import type { useBusinessAutoRepublicationActions } from './useBusinessAutoRepublicationActions';
import { WeekDay } from './WeekDay';

const { DAY_SWITCHER, ALL_DAYS_BUTTON, TIME_ITEM, INTERVAL_SELECT } = UniqTestIdEnum.AUTOREPUBLISH;

/**
 * A day that is off keeps its times but counts as 0. The tabs add the advert's own times to the
 * package's: 3 own times and 2 of the package give 5, or 2 once the advert's day is switched off.
 */
const timesOn = (week: WeekSchedule, day: WeekDaysEnum) => (week[day].enabled ? week[day].times.length : 0);

/** Edits the times of republication for each day of the week. */
export function BusinessSettings({
  week,
  packageWeek,
  activeDay,
  setActiveDay,
  day,
  packageTitle,
  packageTimes,
  canChooseInterval,
  isEmpty,
  ...edit
}: ReturnType<typeof useBusinessAutoRepublicationActions>['editor']) {
  const { t } = useTranslation();
  const { isSmall } = useDimensionScreen();
  // Each option carries its times, so the list only has to return the interval's number; the
  // matching times are then looked up here. With a package the list is disabled and shows
  // `MANUAL`, whatever interval the day has.
  const options = getIntervalOptions(t);
  // Serves as the heading and as the switch's accessible name, which has no text of its own.
  const dayName = t(`week_day_long.${activeDay}`);

  // The times are sorted in a copy, because `sort` reorders the array in place and `day.times`
  // belongs to the state. Sorting as text gives the order of the clock as long as hours have two
  // digits: "08:00" comes before "20:00". The times are also the keys, so a day must not hold the
  // same time twice. The package's times don't depend on the day's switch. The warning looks at
  // the whole week, so a day without times shows none while another enabled day has some.
  return (
    <>
      <Days role="tablist" aria-label={t('auto_republication_settings')}>
        {WEEK_DAYS.map((name) => (
          <WeekDay
            key={name}
            day={name}
            notifications={timesOn(week, name) + timesOn(packageWeek, name)}
            active={name === activeDay}
            onPress={setActiveDay}
          />
        ))}
      </Days>
      <DayRow>
        <DayName>{dayName}</DayName>
        <Switcher
          value={day.enabled}
          onChange={edit.switchDay}
          accessibilityLabel={dayName}
          testID={DAY_SWITCHER}
        />
      </DayRow>
      <Separator />
      {day.enabled && (
        <>
          <Choice>
            <Interval style={{ width: isSmall ? '65%' : '50%' }}>
              <SelectOption
                name={t('period')}
                options={options}
                selectedOption={canChooseInterval ? (day.interval ?? MANUAL) : MANUAL}
                hideOption={[MANUAL]}
                disabled={!canChooseInterval}
                onChange={(interval) =>
                  edit.chooseInterval(interval, options.find(({ value }) => value === interval)?.times ?? [])
                }
                testID={INTERVAL_SELECT}
              />
            </Interval>
            <AllDays onPress={edit.copyToAllDays} testID={ALL_DAYS_BUTTON}>
              <AllDaysText>{t('activate_daily')}</AllDaysText>
            </AllDays>
          </Choice>
          {isEmpty && <Warning>{t('minimum_one_publication')}</Warning>}
          <Times>
            {[...day.times].sort().map((time, i) => (
              <TimeItem
                key={time}
                value={time}
                icon={
                  <Pressable
                    aria-label={`${t('remove')} ${time}`}
                    hitSlop={15}
                    onPress={() => edit.removeTime(time)}
                    testID={`${TIME_ITEM}_${i}`}
                  >
                    <Icon name="close" size={16} color="#FF5942" />
                  </Pressable>
                }
              />
            ))}
          </Times>
        </>
      )}
      {packageTimes.length > 0 && (
        <Times>
          {packageTimes.map((time) => (
            <TimeItem
              key={time}
              value={time}
              icon={<PackageLabel packageTitle={packageTitle} iconSize={16} showText={false} />}
            />
          ))}
        </Times>
      )}
      {day.enabled && <TimePicker onChange={edit.addTime} />}
    </>
  );
}

const Days = styled.View`
  flex-direction: row;
  margin-top: 16px;
`;

const DayRow = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  padding: 12px 0;
`;

const DayName = styled(Subtitle1)`
  color: ${({ theme }) => theme.colors.labelColor1};
`;

const Separator = styled.View`
  height: 1px;
  background-color: ${({ theme }) => theme.colors.separator};
`;

/**
 * The interval list takes 65% of the row on small screens and 50% on others; the button beside it
 * gets the rest.
 */
const Choice = styled.View`
  flex-direction: row;
  align-items: center;
  margin-top: 16px;
`;

/**
 * Has no styles here because its width depends on the screen and is set where it is used.
 */
const Interval = styled.View``;

const AllDays = styled(Pressable)`
  flex: 1;
  min-height: 40px;
  align-items: center;
  justify-content: center;
  padding-left: 8px;
`;

const AllDaysText = styled(Body2)`
  text-align: center;
  color: ${({ theme }) => theme.colors.blue};
`;

const Warning = styled(Caption3)`
  margin-top: 8px;
  color: ${({ theme }) => theme.colors.red};
`;

/**
 * Chips of 108 with gaps of 8 wrap to the next line: three in a row need 340.
 */
const Times = styled.View`
  flex-flow: row wrap;
  gap: 8px;
  margin-top: 16px;
`;
