/*
 * Shows the period picker in the gallery with a limit on both sides, and keeps the period in state
 * so that a saved choice appears in the field.
 */
import { useState } from 'react';
import { Case } from '@/components/gallery/Case';
import type { GalleryEntry } from '@/components/gallery/entry';
import { DateRangePicker } from './DateRangePicker';

function Cases() {
  const [period, setPeriod] = useState({ startDate: '2026-03-18', endDate: '2026-03-31' });

  return (
    <Case name="limited period">
      <DateRangePicker values={period} onChange={setPeriod} minDate="2026-02-10" maxDate="2026-04-02" />
    </Case>
  );
}

export const entry: GalleryEntry = { title: 'DateRangePicker', Cases };
