/*
 * Turns the chosen adverts and the edited week into what the editor and the footer show and do.
 * Edits build a new week with the functions of `weekEditing` and hand it to `setWeek`; the caller
 * keeps it, while only the active day is state here. Prices and counts are worked out from that
 * week on each render. Stopping goes through the action queue, whereas saving stores the week and
 * moves on to the confirmation.
 */
import { useState } from 'react';
import { isPackageActive } from '@/adverts/activePackage';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { PackageTypeByAlias, WeekDaysEnum } from '@/config/adverts';
import { PackageAlias } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import type { AdsPrices } from '@/paidServices/adsPrices';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import type { PaidAdvert } from '@/paidServices/useGetCachedData';
import { wholeWeek } from '@/paidServices/weekSchedule';
import { openRoute } from '@/routes/openRoute';
import { setBusinessAutorepubSettings, type WeekSchedule } from '@/state/autoRepublication';
import { finishFunnel } from '../finishFunnel';
import { costOf, countPublications } from '../schedule';
import { addTime, changeDay, chooseInterval, everyDayLike, removeTime, switchDay } from './weekEditing';

type Options = {
  ads: PaidAdvert[];
  adsPrices: AdsPrices;
  /** Undefined until the adverts are loaded. */
  week?: WeekSchedule;
  setWeek: (week: WeekSchedule) => void;
  removeAdvert: (id: string) => void;
  refresh: () => Promise<unknown>;
};

/**
 * Stands in both for a week that isn't loaded yet and for the week of a package that isn't there,
 * so the code below can read a day without checks.
 */
const noTimes = wholeWeek({});

/** The republications that a running package includes. Only shown for a single advert. */
function packageOf([ad, ...others]: PaidAdvert[]) {
  // With several adverts there is no single package week to show; `costOf` leaves those with a
  // package out of the price instead.
  if (!ad || others.length > 0 || !isPackageActive(ad.package)) return undefined;
  return {
    title: PackageTypeByAlias[ad.package?.name ?? PackageAlias.PackageAliasBasic] ?? '',
    week: wholeWeek(ad.package?.autoRepublish?.schedule ?? {}),
  };
}

export function useBusinessAutoRepublicationActions({
  ads,
  adsPrices,
  week = noTimes,
  setWeek,
  removeAdvert,
  refresh,
}: Options) {
  const [activeDay, setActiveDay] = useState(WeekDaysEnum.MONDAY);
  const { mutate } = api.ad_republish.StopAutoRepublishAds();
  // The empty array makes `flatMap` drop adverts that have no id or aren't being republished. If
  // no id is left, the footer offers to continue instead of to save or disable.
  const runningIds = ads.flatMap(({ id, autoRepublish }) => (id && autoRepublish?.enabled ? id : []));
  const { enqueue, isBusy, isLate, failure } = useActionQueue({
    product: 'schedule',
    ids: ads.flatMap(({ id }) => id ?? []),
    refresh,
    requiredIds: runningIds,
    showsFailure: true,
    // Only stopping leads to the success page, with the text that was queued with it.
    afterSuccess: ({ action: { kind, successText } }) =>
      kind === 'scheduleEnd' ? { next: () => openSuccessPage(successText) } : undefined,
  });

  const day = week[activeDay];
  const adPackage = packageOf(ads);
  const packageWeek = adPackage?.week ?? noTimes;
  const packageDay = packageWeek[activeDay];
  // Counts the advert's own times without the package's. A package alone therefore adds nothing to
  // the price and doesn't make the week ready to save.
  const publications = countPublications(week);

  // Replaces the active day in a copy of the week; the other six days stay the same objects.
  const change = (step: Parameters<typeof changeDay>[2]) => setWeek(changeDay(week, activeDay, step));

  // Sends only the adverts whose republication is running, not the whole selection. The analytics
  // funnel is finished in `onDone`, not when the button is pressed.
  const stop = () =>
    enqueue({
      kind: 'scheduleEnd',
      ids: runningIds,
      details: undefined,
      successText: 'auto_republication_deactivate',
      send: async (context) => {
        const { data } = await mutate({ variables: { input: { ids: runningIds } }, context });
        return data?.stopAutoRepublishAds;
      },
      onDone: () =>
        finishFunnel(ads, week, {
          action: AnalyticsActionsEnum.CANCEL,
          budget: () => costOf(ads, publications, adsPrices),
        }),
    });

  return {
    editor: {
      week,
      packageWeek,
      activeDay,
      setActiveDay,
      day,
      packageTitle: adPackage?.title ?? '',
      packageTimes: packageDay.enabled ? packageDay.times : [],
      canChooseInterval: !adPackage,
      isEmpty: publications === 0,
      switchDay: () => change(switchDay),
      // The interval's times replace those the day had and switch it on.
      chooseInterval: (interval: number, times: string[]) => change(chooseInterval(interval, times)),
      addTime: (time: string) => change(addTime(time, packageDay.times)),
      removeTime: (time: string) => change(removeTime(time)),
      // Copies the switch and the interval too, not just the times. All seven days then share one
      // object, which is fine because edits create a new day and don't change the old one.
      copyToAllDays: () => setWeek(everyDayLike(day)),
    },
    failure,
    isLate,
    footer: {
      total: costOf(ads, publications, adsPrices),
      isRunning: runningIds.length > 0,
      canSave: publications > 0 && !isBusy,
      isBusy,
      stop,
      // Sends nothing to the server. The week is stored before the list opens, and `removeAdvert`
      // goes along so that adverts can be taken out of the selection there.
      save: () => {
        setBusinessAutorepubSettings(week);
        openRoute(ScreenNamesEnum.AUTO_REPUBLICATION_LIST, {
          business: true,
          adIds: ads.flatMap(({ id }) => id ?? []),
          onRemoveAdvert: removeAdvert,
        });
      },
    },
  };
}
