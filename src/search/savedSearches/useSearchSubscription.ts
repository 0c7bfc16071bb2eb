import type { ApolloError } from '@apollo/client';
import { useRoute } from '@react-navigation/native';
import type { TFunction } from 'i18next';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { requireSignIn } from '@/account/whenSignedIn';
import { analyticsForAsker } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { alertFailure } from '@/api/alertWhenOffline';
import { tryRead } from '@/api/runChecked';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { forgetSubscription } from '@/graphql/forgetSubscription';
import { useOneRequest } from '@/hooks/useOneRequest';
import { tellDone } from '@/i18n/tellDone';
import { sameUserCheck } from '@/platform/account/session';
import type { FiltersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { addSavedSearch } from './savedSearchesCache';
import { useNamingWindow } from './useNamingWindow';
import { useSavedSearch } from './useSavedSearch';

const locations: Record<string, AnalyticsLocationsEnum> = {
  [ScreenNamesEnum.FILTERS]: AnalyticsLocationsEnum.ADS_FILTER,
  [ScreenNamesEnum.SEARCH_RESULTS]: AnalyticsLocationsEnum.SEARCH_RESULTS,
  [ScreenNamesEnum.MAP_CLUSTER]: AnalyticsLocationsEnum.CUSTOM_MAP,
};

const type = Subscriptions_SubscriptionType.TypeSearch;

const inputOf = ({ filters, search, category, subcategory }: FiltersLocalState) => ({
  filters,
  searchQuery: search.query,
  categoryId: category.id,
  subcategoryId: subcategory.id,
});

function defaultTitle({ search: { query }, subcategory }: FiltersLocalState, t: TFunction) {
  const section = subcategory.title?.translated ?? '';
  const head = query && section ? `${query} ${t('in')}` : query;
  return `${head} ${section} - ${new Date().toLocaleDateString()}`;
}

type Named = { title: string; notifications: boolean };
type Saved = { id: number; title?: string | null; noNotifications?: boolean | null };

/**
 * What a new search is to be called, once it turns out to be saved: what nobody has changed in its window stays as it was
 * saved. Nothing, if that is all of it.
 */
function namedAnew({ title, notifications }: Named, saved: Saved, offeredTitle: string): Named | undefined {
  const isNamed = title !== offeredTitle;
  if (!isNamed && !notifications) return undefined;
  return {
    title: isNamed ? title : (saved.title ?? title),
    notifications: notifications || saved.noNotifications === false,
  };
}

/** Whether the present search is saved, and what saves, renames and deletes it. */
export function useSubscriptions() {
  const { t } = useTranslation();
  const { name: route } = useRoute();
  const state = useShownSearch();
  const { modal, open, changeThisOpening, isThisOpeningShown, keepReady, ...form } = useNamingWindow();

  const search = inputOf(state);
  const { subscription, isChecking, hasFailed, checkAgain, readAnswer, keep } = useSavedSearch(search);

  const { mutate: upsert, result: saving } = api.subscription.UpsertSubscription();
  const { mutate: remove } = api.subscription.DeleteSubscription();
  // one for both: nothing may be saved while it is being deleted
  const { run, isRunning } = useOneRequest();
  const [step, setStep] = useState<'save' | 'delete'>();

  useEffect(() => {
    if (isChecking) return;
    // a new name mustn't switch off what somebody has switched on
    keepReady({ title: subscription?.title ?? '', notifications: subscription?.noNotifications === false });
  }, [isChecking, subscription, keepReady]);

  const eventParams = (action: AnalyticsActionsEnum, location: AnalyticsLocationsEnum, id?: number) => {
    const missing = action === AnalyticsActionsEnum.SUCCESS ? null : undefined;
    return {
      location,
      query: search.searchQuery || missing,
      category: search.categoryId || missing,
      subcategory: search.subcategoryId || missing,
      action,
      subscription_id: id ?? null,
    };
  };

  const save = async () => {
    const isAskerHere = sameUserCheck();
    const report = analyticsForAsker();
    let named: Named = modal;
    let known = subscription;
    const send = async () => {
      setStep('save');
      // it may have been saved before, and one is enough
      if (isChecking) {
        await tryRead(checkAgain);
        if (!isAskerHere()) return false;
        known = readAnswer() ?? undefined;
      }
      if (modal.isNew && known?.id) {
        const change = namedAnew(modal, known, defaultTitle(state, t));
        if (!change) return true;
        named = change;
      }
      const { data } = await upsert({
        variables: {
          input: {
            type,
            id: known?.id || null,
            title: named.title,
            noNotifications: !named.notifications,
            status: Subscriptions_SubscriptionStatus.StatusActive,
            search: {
              ...search,
              adImageRequired: false,
              oneAdFromEachUserRequired: false,
              searchExactMatch: false,
              searchTitleOnly: false,
            },
          },
        },
        update: (cache, { data: answer }) => {
          if (answer?.upsertSubscription && !known?.id) addSavedSearch(cache, answer.upsertSubscription);
        },
      });
      if (!data?.upsertSubscription) return false;
      keep(data.upsertSubscription);
      const checked = checkAgain();
      changeThisOpening({ visibility: false });
      const location = locations[route];
      if (location)
        report(
          AnalyticsEventsEnum.SUBSCRIBE,
          eventParams(AnalyticsActionsEnum.SUCCESS, location, data.upsertSubscription.id),
        );
      // before the search is known as saved, the next press would save a second one
      await checked;
      return true;
    };
    // an answer that got lost is found in the next check, and until that is there no press may save a second one
    let checked: Promise<unknown> | undefined;
    const refresh = () => {
      checked = checkAgain();
      return checked;
    };
    const isDone = () => {
      const now = readAnswer();
      const isAsTyped = now?.title === named.title && !!now.noNotifications === !named.notifications;
      return !!now?.id && (now.id !== known?.id || isAsTyped);
    };
    const showFailure = async (err: ApolloError) => {
      if (isThisOpeningShown()) changeThisOpening({ err });
      else if (isAskerHere()) alertFailure(err);
      await checked;
    };
    const outcome = await run(send, { check: { refresh, isDone }, showFailure });
    if (!outcome) return;
    changeThisOpening({ visibility: false });
    tellDone('subscription_create_search_query');
  };

  const deleteSaved = async (id: number) => {
    const report = analyticsForAsker();
    const send = async () => {
      setStep('delete');
      const { data } = await remove({
        variables: { input: { id } },
        update: (cache, answer) => {
          if (answer.data?.deleteSubscription != null) forgetSubscription(cache, id);
        },
      });
      if (data?.deleteSubscription == null) return false;
      keep();
      checkAgain();
      const location = locations[route] ?? AnalyticsLocationsEnum.SEARCH_RESULTS;
      report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsActionsEnum.DELETE, location, id));
      return true;
    };
    const isAskerHere = sameUserCheck();
    const showFailure = async (error: ApolloError) => {
      await checkAgain();
      // only the answer may have got lost, or the search was gone before
      const now = readAnswer();
      const isGone = now !== undefined && now?.id !== id;
      if (!isGone && isAskerHere()) alertFailure(error);
    };
    if (await run(send, { showFailure })) tellDone('subscription_remove_search_query');
  };

  const forSignedIn = (action: () => void) => () =>
    requireSignIn(() => {
      if (hasFailed) checkAgain();
      action();
    });

  return {
    subscription,
    subscriptionData: { ...modal, id: subscription?.id ?? null },
    subscriptionExists: !!subscription,
    subscriptionError: saving.error,
    canUserSubscribe: state.filters.length > 0 || !!search.searchQuery,
    visibility: modal.visibility,
    ...form,
    isSaving: isRunning && step === 'save',
    isDeleting: isRunning && step === 'delete',
    handleSubscription: save,
    /** Of the filters screen: a saved search is edited. */
    openModal: forSignedIn(() => open(subscription ? undefined : defaultTitle(state, t))),
    /** Of the search header: a saved search is deleted at once. */
    openModalInList: forSignedIn(() => {
      if (subscription) deleteSaved(subscription.id);
      else open(defaultTitle(state, t));
    }),
  };
}
