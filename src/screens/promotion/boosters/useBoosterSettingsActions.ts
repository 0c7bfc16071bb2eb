/*
 * Runs the booster settings for one or more adverts: it loads the adverts first, then the boosters
 * and limits for them, and derives the form from the first entry. The seller's edits replace that
 * form as a whole, while limits and running boosters still follow the server. From here the form
 * either goes on to the confirmation screen or the running boosters are stopped through the action
 * queue. A stop then updates the cached cards and finishes the funnel.
 */
import { useApolloClient } from '@apollo/client';
import { useRef, useState } from 'react';
import type { ScrollView, View } from 'react-native';
import { AnalyticsActionsEnum } from '@/analytics/events';
import { Ad_BoosterState } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { formatCents } from '@/config/utils/formatCents';
import { api } from '@/graphql/api';
import { useActionQueue } from '@/paidServices/actionQueue/useActionQueue';
import { isBoosted } from '@/paidServices/boosters';
import { openSuccessPage } from '@/paidServices/openSuccessPage';
import { useFlowAdverts } from '@/paidServices/useFlowAdverts';
import { useMultiActionData } from '@/paidServices/useMultiActionData';
import { focusInvalidField } from '@/platform/fieldError';
import { openRoute } from '@/routes/openRoute';
import {
  type BoosterForm,
  findBoosted,
  findStoppable,
  formOf,
  hasChanges,
  hasPackageBooster,
  isBudgetEnough,
  limitsOf,
  readBudget,
} from './boosterForm';
import { editMyAdsCache } from './editMyAdsCache';
import { finishBoosterFunnel } from './finishBoosterFunnel';

/** The settings of the first advert's booster, or the defaults for a new one, until the seller changes them. */
export function useBoosterSettingsActions() {
  const client = useApolloClient();
  const scrollRef = useRef<ScrollView>(null);
  const budgetRef = useRef<View>(null);
  const { ids, removeAdvert } = useFlowAdverts();
  const data = useMultiActionData({ adsIds: ids, skip: { balance: true } });
  const { ads, products } = data;
  const boostedIds = findBoosted(ads);
  // If no advert has a booster that can be stopped, all ids are asked for, as a new booster needs
  // its limits too.
  const askedIds = boostedIds.length > 0 ? boostedIds : ids;
  const settings = api.booster.GetBoostersSettings({
    variables: { input: { ids: askedIds } },
    fetchPolicy: 'network-only',
    context: { needs: 'getBoostersSettings' },
    // the adverts decide whose settings are loaded
    skip: ads.length === 0,
  });
  // Other ids make a new query without data at first. The previous answer keeps the form on the
  // screen in the meantime.
  const answer = (settings.data ?? settings.previousData)?.getBoostersSettings;
  const active = answer?.boosters?.[0];
  const limits = limitsOf(active);
  // the adverts may be outdated, as they come from a cached list
  const entries = settings.data?.getBoostersSettings?.boosters ?? [];
  const stoppableIds = findStoppable(ads);
  // Matches by position: entry i has to belong to asked id i. That is why the entries come from
  // the current data alone, never from the previous answer. If a and b both run, but b has its
  // booster from a package, only a remains.
  const runningIds = askedIds.filter((id, i) => isBoosted(entries[i]) && stoppableIds.includes(id));
  // after a stop other settings are loaded: until they arrive, this keeps the adverts that had to be stopped
  const lastRunningIds = useRef(ids);
  // Skipped while nothing is loaded, or the empty entries would clear the list.
  if (settings.data) lastRunningIds.current = runningIds;

  // once edited, the form stays: later answers only change the limits
  const [edited, setEdited] = useState<BoosterForm>();
  const form = edited ?? formOf(active);
  const [isBudgetWrong, setIsBudgetWrong] = useState(false);
  // Copies the whole form, so the first edit also fixes the values that weren't touched.
  const change = (members: Partial<BoosterForm>) => setEdited({ ...form, ...members });

  const { mutate: stopBoosters } = api.booster.StopBoosters();
  const { enqueue, isBusy, isLate } = useActionQueue({
    product: 'booster',
    ids,
    refresh: () => Promise.all([data.refresh(), settings.refetch()]),
    requiredIds: lastRunningIds.current,
    afterSuccess: ({ action: { kind, successText } }) =>
      kind === 'boosterEnd' ? { next: () => openSuccessPage(successText) } : undefined,
  });

  const goOn = () => {
    // Checked again here, because typing doesn't compare the budget with the server's minimum or
    // the click price.
    const isEnough = isBudgetEnough(form, limits);
    setIsBudgetWrong(!isEnough);
    if (!isEnough) {
      scrollRef.current?.scrollTo({ y: 0, animated: true });
      focusInvalidField(budgetRef.current);
      return;
    }
    // Makes even an untouched form count as edited, so a later answer can't change it after it was
    // handed to the confirmation.
    setEdited(form);
    openRoute(ScreenNamesEnum.MY_AD_BOOSTER_CONFIRM, {
      ...form,
      adIds: ids,
      onRemoveAdvert: removeAdvert,
    });
  };

  const stop = () =>
    enqueue({
      kind: 'boosterEnd',
      ids: runningIds,
      details: undefined,
      successText: 'booster_stop',
      send: async (context) => {
        // The request names every advert without a package booster, but success is measured by the
        // running ones: if a and b ran and the answer has only a, the result is null.
        const stopped = await stopBoosters({ variables: { input: { ids: stoppableIds } }, context });
        const boosters = stopped.data?.stopBoosters?.boosters ?? [];
        const stoppedIds = boosters.map((booster) => booster?.ad?.id);
        // if one booster still runs, the stop counts as uncertain, and the adverts are checked
        return runningIds.every((id) => stoppedIds.includes(id)) ? boosters : null;
      },
      onDone: (stopped) => {
        finishBoosterFunnel(ads, form, ({ booster }) => ({
          action: AnalyticsActionsEnum.CANCEL,
          republish: !!booster?.republish,
        }));
        for (const booster of stopped ?? []) {
          // Without an advert id there is no cached card to update.
          if (!booster?.ad?.id) continue;
          editMyAdsCache(client.cache, [booster.ad.id], {
            enable: false,
            republish: booster.republish ?? form.republish,
            state: booster.state ?? Ad_BoosterState.Stopped,
          });
        }
      },
    });

  return {
    scrollRef,
    budgetRef,
    form,
    limits,
    change,
    // An empty field counts as 0 and is marked wrong. 12000 is marked too, and the form keeps
    // 9999.
    changeBudget: (typed?: number) => {
      const { dailyLimit, isWrong } = readBudget(typed);
      setIsBudgetWrong(isWrong);
      change({ dailyLimit });
    },
    isBudgetWrong,
    hasChanges: !!active && hasChanges(form, answer?.boosters ?? [], ads),
    isActive: runningIds.length > 0,
    hasPackageBooster: hasPackageBooster(ads),
    isSingle: ads.length === 1,
    republication: { price: formatCents(products[0]?.price), isAvailable: !!products[0]?.available },
    isEmpty: ads.length === 0 || !answer,
    loading: data.loading || (settings.loading && !answer) || isBusy,
    isLate,
    error: data.error ?? (answer ? undefined : settings.error),
    // The settings are loaded again only if their answer is missing. Without adverts their query
    // is skipped, so there is nothing to repeat.
    refetch: () => Promise.all([data.refetch(), ads.length > 0 && !answer && settings.refetch()]),
    goOn,
    stop,
  };
}
