/*
 * Prices are headed by their currency; other metrics, and `views` for the day screen, by their
 * option text.
 */
import { useTranslation } from 'react-i18next';
import { BoosterStatisticsDataEnum } from '@/config/statistics';

/** The column title of a metric. */
export function useMetricName(type: BoosterStatisticsDataEnum | 'views') {
  const { t } = useTranslation();
  return type === BoosterStatisticsDataEnum.price ? t('mdl') : t(`as_option_${type}`);
}
