import { BoosterStatisticsDataEnum } from '@/config/statistics';

/** A figure of the booster, with a full stop in every language; prices come in cents. */
export function formatItemValue(value: number | null | undefined, type: BoosterStatisticsDataEnum) {
  const figure = value ?? 0;
  switch (type) {
    case BoosterStatisticsDataEnum.ctr:
      return `${figure.toFixed(2)}%`;
    case BoosterStatisticsDataEnum.price:
      return (figure / 100).toFixed(2);
    default:
      return figure.toFixed(0);
  }
}
