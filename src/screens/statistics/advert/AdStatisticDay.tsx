/*
 * Shows the hourly figures of an advert on one day as a table with a total. The hook takes the
 * route's parameters, chooses between the views query and the booster query by `type`, and returns
 * rows and total in one shape, so the markup hardly depends on the source. The rows go to
 * `BucketTime` without `openDay`, which makes it show an hour and no link. The footer with the
 * views since republication is left out for a booster metric.
 */
import { parseISO } from 'date-fns/parseISO';
import { useTranslation } from 'react-i18next';
import Header from '@/components/screen/Header';
import SafeAreaViewContainer from '@/components/screen/SafeAreaViewContainer';
import ErrorPage from '@/components/states/ErrorPage';
import { itemsToShowPerPageAdStatistics } from '@/config/adverts';
import { ScreenNamesEnum } from '@/config/screenNames';
import useDateFormat from '@/hooks/useDateFormat';
import { useScreenParams } from '@/routes/useScreenParams';
import { BucketTime, DAY_PATTERN } from './BucketTime';
import { StatisticsPage } from './StatisticsPage';
import { FootCell, TableTwoColumns, ValueCell } from './TableTwoColumns';
import { useAdDayStatistics } from './useAdDayStatistics';
import { useMetricName } from './useMetricName';

/** One day of an advert by the hour: its views or, if opened with a metric, the figures of its booster. */
export function AdStatisticDay() {
  const { t } = useTranslation();
  const [formatDate] = useDateFormat();
  // `date` is taken from the hook and not from the route, since the hook fills in today when the
  // route has none.
  const { date, type, rows, total, sinceRepublish, loading, error, refetch } = useAdDayStatistics(
    useScreenParams(ScreenNamesEnum.AD_STATISTIC_DAY),
  );
  const filterName = useMetricName(type ?? 'views');

  // An error replaces the table but leaves the header in place.
  return (
    <SafeAreaViewContainer>
      <Header pageTitle="ad_statistic" />
      {error ? (
        <ErrorPage error={error} refetch={refetch} mt={32} />
      ) : (
        <StatisticsPage>
          <TableTwoColumns
            titles={{ title1: formatDate(parseISO(date), DAY_PATTERN), title2: filterName }}
            items={rows.map((row) => ({
              column1: <BucketTime date={row.date} packageTitle={row.package} />,
              column2: <ValueCell>{row.value}</ValueCell>,
            }))}
            loading={loading}
            showPerPage={itemsToShowPerPageAdStatistics.ALL_DAY}
            total={total}
            footerItem={
              type
                ? undefined
                : {
                    column1: <FootCell>{t('views_counter_since_republication')}</FootCell>,
                    column2: <ValueCell>{sinceRepublish}</ValueCell>,
                  }
            }
          />
        </StatisticsPage>
      )}
    </SafeAreaViewContainer>
  );
}
