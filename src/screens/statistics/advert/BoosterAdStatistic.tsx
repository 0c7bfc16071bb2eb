/*
 * Shows what an advert's booster costs and brings: budget figures, a period picker, a choice of
 * metric and a table of that metric over time. `useBoosterAdStatistics` holds the period and the
 * metric and requests the buckets of the period; the table reads the chosen metric from them. The
 * budget figures have a query of their own and follow neither the period nor the metric. A press
 * on a day opens the day screen with the same metric.
 */
import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import ErrorPage from '@/components/states/ErrorPage';
import { SelectOption } from '@/components/windows/SelectOption';
import { itemsToShowPerPageAdStatistics } from '@/config/adverts';
import { PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { BoosterStatisticsDataEnum } from '@/config/statistics';
import { api } from '@/graphql/api';
import { openRoute } from '@/routes/openRoute';
import { useScreenParams } from '@/routes/useScreenParams';
import { DateRangePicker } from '../period/DateRangePicker';
import { BucketTime } from './BucketTime';
import { formatItemValue } from './formatItemValue';
import { StatisticsCounters } from './StatisticsCounters';
import { StatisticsPage } from './StatisticsPage';
import { TableTwoColumns, ValueCell } from './TableTwoColumns';
import { useMetricName } from './useMetricName';
import { useStatisticsPeriod } from './useStatisticsPeriod';

/** The tab with the costs and results of the advert's booster. */
export function BoosterAdStatistic() {
  const { id = '' } = useScreenParams(ScreenNamesEnum.AD_STATISTIC_BOOSTER);
  const { t } = useTranslation();
  const { picker, loading, error, refetch, type, changeType, intervals, totals, openDay } =
    useBoosterAdStatistics({ id });
  // Stands above the return for errors because hooks must run in the same order on each render.
  const filterName = useMetricName(type);

  // The error page replaces the picker too, but the chosen period and metric survive, as their
  // state lives in this component.
  if (error) return <ErrorPage error={error} refetch={refetch} mt={32} />;
  return (
    <StatisticsPage gap={16}>
      <BoosterStatsCounterBlock id={id} />
      <DateRangePicker {...picker} />
      <SelectOption
        name={t('statistic')}
        options={Object.values(BoosterStatisticsDataEnum).map((value) => ({
          value,
          text: t(`as_option_${value}`),
        }))}
        selectedOption={type}
        onChange={changeType}
      />
      <TableTwoColumns
        titles={{ title1: t('time'), title2: filterName }}
        items={intervals.map((bucket) => ({
          column1: (
            <BucketTime
              date={bucket.date}
              packageTitle={bucket.package || PackageAlias.PackageAliasBasic}
              openDay={openDay}
            />
          ),
          column2: <ValueCell>{formatItemValue(bucket[type], type)}</ValueCell>,
        }))}
        loading={loading}
        showPerPage={itemsToShowPerPageAdStatistics.BOOSTER}
        total={formatItemValue(totals?.[type], type)}
      />
    </StatisticsPage>
  );
}

function useBoosterAdStatistics({ id }: { id: string }) {
  const { isSameDay, picker, input } = useStatisticsPeriod(id);
  // Not among the query's variables: a bucket carries the metrics side by side, so another choice
  // reads another field and sends no request.
  const [type, changeType] = useState(BoosterStatisticsDataEnum.ctr);
  const { data, loading, error, refetch } = api.statistics.AdBooster({
    variables: { input },
    fetchPolicy: 'network-only',
  });

  // With `type` the day screen asks for the booster's figures; without it, it would show views.
  const navigateToDay = (date: string) => openRoute(ScreenNamesEnum.AD_STATISTIC_DAY, { id, type, date });

  // On a single day the buckets are hours, so there is no day to open and `BucketTime` gets no
  // handler.
  return {
    picker,
    loading,
    error,
    refetch,
    type,
    changeType,
    intervals: data?.boosterAdStats?.buckets ?? [],
    totals: data?.boosterAdStats?.totals,
    openDay: isSameDay ? undefined : navigateToDay,
  };
}

/**
 * 1250 becomes 12.5, and a missing amount becomes 0.
 */
const lei = (cents?: number | null) => (cents ?? 0) / 100;

/**
 * Its one prop is `id`, so a new period or metric in the parent doesn't render it again.
 */
const BoosterStatsCounterBlock = memo(function BoosterStatsCounterBlock({ id }: { id: string }) {
  const { t } = useTranslation();
  const { data } = api.statistics.AdBoosterCounters({
    variables: { input: { ids: [id] } },
    fetchPolicy: 'network-only',
  });
  // One id is asked for, so the first entry is taken. A gap anywhere in the chain gives undefined,
  // which `lei` turns into 0.
  const booster = data?.getBoostersSettings?.boosters?.[0]?.booster;

  return (
    <StatisticsCounters
      title={t('budget')}
      additionalTitle="(MDL)"
      counters={[
        { title: t('remain_budget'), value: lei(booster?.budget) },
        { title: t('spend_today'), value: lei(booster?.dailySpendings?.amount) },
        { title: t('spend_total'), value: lei(booster?.dailySpendings?.amountSinceStart) },
      ]}
    />
  );
});
