import type { TFunction } from 'i18next';
import type { Ads_FilterValue, Unit } from '@/config/schemaTypes';
import { i18n } from '@/i18n/i18n';
import { countOfLimit } from '@/i18n/intervals';
import { countedUnit } from '@/i18n/textOf';

/** The stored unit if the filter has it, or its first one: links from the site give even years and kilometres a currency. */
export const offeredUnit = (units?: Unit[] | null, stored?: Unit | null) =>
  stored && units?.includes(stored) ? stored : units?.[0];

export function rangeText(t: TFunction, units?: Unit[] | null, value?: Ads_FilterValue) {
  const { min, max } = value?.range ?? {};
  const unit = value && offeredUnit(units, value.unit);
  return [
    min == null ? '' : `${t('from')} ${min}`,
    max == null ? '' : `${t('to')} ${max}`,
    unit ? countedUnit(t, unit, countOfLimit(max ?? min ?? 0, i18n.language)) : '',
  ].join(' ');
}
