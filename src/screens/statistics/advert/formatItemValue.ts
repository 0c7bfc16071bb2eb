import { BoosterStatisticsDataEnum } from '@/config/statistics';

/** Formats a value of the booster, with a decimal point in every language. The server sends prices in cents. */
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
