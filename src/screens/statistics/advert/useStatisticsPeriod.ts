import { useState } from 'react';
import { IntervalViews } from '@/config/schemaTypes';
import { statisticsDays } from '../dates';
import type { Period } from '../period/createMarkedDays';

/** The period of a statistics tab, at first today. A single day is shown by the hour, a longer period by the day. */
export function useStatisticsPeriod(adId: string) {
  const [{ todayDate, monthAgoDate }] = useState(statisticsDays);
  const [period, setPeriod] = useState<Period>({ startDate: todayDate, endDate: todayDate });
  const isSameDay = period.startDate === period.endDate;

  return {
    isSameDay,
    /** For the `DateRangePicker`. */
    picker: { values: period, onChange: setPeriod, minDate: monthAgoDate, maxDate: todayDate },
    /** For the server. */
    input: {
      adId,
      interval: isSameDay ? IntervalViews.Hour : IntervalViews.Day,
      period: { from: period.startDate, to: period.endDate },
    },
  };
}
