/*
 * Shows an advert's views: a period picker, a card of counters and a table by the hour or day. The
 * period drives the table through `useAdSimpleStatistics`, while the card loads its counters by
 * `id` alone and keeps them when the period changes. The two queries fail separately: an error in
 * the table's query replaces the whole tab, an error in the card's query hides just the card.
 */
import { memo } from 'react';
import { useTranslation } from 'react-i18next';
import ErrorPage from '@/components/states/ErrorPage';
import { itemsToShowPerPageAdStatistics } from '@/config/adverts';
import { PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useScreenParams } from '@/routes/useScreenParams';
import { DateRangePicker } from '../period/DateRangePicker';
import { BucketTime } from './BucketTime';
import { StatisticsCounters } from './StatisticsCounters';
import { StatisticsPage } from './StatisticsPage';
import { FootCell, TableTwoColumns, ValueCell } from './TableTwoColumns';
import { useAdSimpleStatistics } from './useAdSimpleStatistics';

/** The tab with the advert's views. */
export function DefaultAdStatistic() {
  const { id = '' } = useScreenParams(ScreenNamesEnum.AD_STATISTIC_SIMPLE);
  const { t } = useTranslation();
  // `texts` gathers what is left: the total, and the text and counter for the views since
  // republication.
  const { picker, loading, error, refetch, intervals, openDay, ...texts } = useAdSimpleStatistics({ id });

  if (error) return <ErrorPage error={error} refetch={refetch} mt={32} />;
  return (
    <StatisticsPage gap={24}>
      <DateRangePicker {...picker} />
      <TopStatisticCountersBlock id={id} />
      <TableTwoColumns
        titles={{ title1: t('time'), title2: t('as_option_impressions') }}
        items={intervals.map(({ date, count }) => ({
          column1: <BucketTime date={date} packageTitle={PackageAlias.PackageAliasBasic} openDay={openDay} />,
          column2: <ValueCell>{count}</ValueCell>,
        }))}
        loading={loading}
        showPerPage={itemsToShowPerPageAdStatistics.DEFAULT}
        total={texts.totalPeriodViews}
        footerItem={{
          column1: <FootCell>{texts.sinceRepublicationTextChecked}</FootCell>,
          column2: <ValueCell>{texts.sinceRepublishCounter}</ValueCell>,
        }}
      />
    </StatisticsPage>
  );
}

/**
 * `memo` spares the card the renders that a new period or a loaded table causes in the parent.
 */
const TopStatisticCountersBlock = memo(function TopStatisticCountersBlock({ id }: { id: string }) {
  const { t } = useTranslation();
  // Shows cached counters at once and refreshes them from the server.
  const { data, error } = api.statistics.AdSimpleCounters({
    variables: { id },
    fetchPolicy: 'cache-and-network',
  });

  if (error) return null;
  // Figures that haven't arrived are passed as undefined, which the card shows as 0.
  return (
    <StatisticsCounters
      title={t('coverage')}
      counters={[
        { title: t('total_view'), value: data?.adViews?.total },
        { title: t('for_today'), value: data?.adViews?.today },
        { title: t('in_favorites'), value: data?.favoritesCounter?.ads?.[0]?.count },
      ]}
    />
  );
});
