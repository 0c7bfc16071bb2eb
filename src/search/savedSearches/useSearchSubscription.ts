/*
 * Tells whether the shown search is saved and offers to save, rename or delete it. A check loads
 * the stored record, which pre-fills the naming window; saving and deleting go through one shared
 * `run`, so they can't overlap. An answer can get lost, so after such a failure a new check
 * decides what really happened. Code after an `await` has to use `readAnswer` and the same-user
 * check, as its own variables still belong to the render of the press.
 */
import type { ApolloError } from '@apollo/client';
import { useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { requireSignIn } from '@/account/requireSignIn';
import { analyticsForCurrentUser } from '@/analytics/analytics';
import { AnalyticsActionsEnum, AnalyticsEventsEnum, AnalyticsLocationsEnum } from '@/analytics/events';
import { alertFailure, emptyAnswerError } from '@/api/failures';
import { runChecked, tryRead } from '@/api/runChecked';
import { Subscriptions_SubscriptionStatus, Subscriptions_SubscriptionType } from '@/config/schemaTypes';
import { ScreenNamesEnum } from '@/config/screenNames';
import { api } from '@/graphql/api';
import { forgetSubscription } from '@/graphql/forgetSubscription';
import { useOneRequest } from '@/hooks/useOneRequest';
import { announceDone } from '@/i18n/announceDone';
import { sameUserCheck } from '@/platform/account/session';
import type { FiltersLocalState } from '@/state/filters';
import { useShownSearch } from '@/state/shownSearch';
import { defaultTitle, entryToSave, isStored, type SavedSearchEntry } from './savedSearchEntry';
import { addSavedSearch } from './savedSearchesCache';
import { useNamingWindow } from './useNamingWindow';
import { useSavedSearch } from './useSavedSearch';

/**
 * On a screen that isn't listed, a save reports no event, while a deletion is reported under the
 * search results.
 */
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

/** Whether the current search is saved, and the actions that save, rename and delete it. */
export function useSubscriptions() {
  const { t } = useTranslation();
  const { name: route } = useRoute();
  const state = useShownSearch();
  const { modal, open, changeThisOpening, isThisOpeningShown, prefill, ...form } = useNamingWindow();

  const search = inputOf(state);
  // `untilChecked` keeps the buttons blocked: before the check has ended, a second press could save the search twice
  const { subscription, isChecking, hasFailed, checkAgain, untilChecked, readAnswer, rememberSaved } =
    useSavedSearch(search);

  const { mutate: upsert, result: saving } = api.subscription.UpsertSubscription();
  const { mutate: remove } = api.subscription.DeleteSubscription();
  // one for both, so that a search can't be saved while it is being deleted
  const { run, isRunning } = useOneRequest();
  // Keeps its value after the request ends, so it means something only together with `isRunning`.
  const [step, setStep] = useState<'save' | 'delete'>();

  useEffect(() => {
    // Until the check ends it isn't known what is stored, so the window's fields are left alone.
    if (isChecking) return;
    // renaming must keep the notifications as they are
    prefill({ title: subscription?.title ?? '', notifications: subscription?.noNotifications === false });
  }, [isChecking, subscription, prefill]);

  const eventParams = (action: AnalyticsActionsEnum, location: AnalyticsLocationsEnum, id?: number) => {
    // Saving 'octavia' without a category reports `category: null`; deleting it leaves the
    // category `undefined`.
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

  const upsertEntry = async (entry: SavedSearchEntry) => {
    const { data } = await upsert({
      variables: {
        input: {
          type,
          id: entry.id,
          title: entry.title,
          noNotifications: !entry.notifications,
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
        // An entry with an id is an update of a search that was saved before; only a new one is
        // added.
        if (answer?.upsertSubscription && !entry.id) addSavedSearch(cache, answer.upsertSubscription);
      },
    });
    // An answer with neither a record nor an error is no success; throwing puts it on the same
    // path as a failed request.
    if (!data?.upsertSubscription) throw emptyAnswerError();
    return data.upsertSubscription;
  };

  const checkBeforeSave = async () => {
    await tryRead(checkAgain);
    // `subscription` still has the value of the render in which the button was pressed, so the
    // fresh answer is read directly.
    return readAnswer();
  };

  const save = async () => {
    // Both are made before the first `await`, so they stand for the user who pressed.
    const isSameUser = sameUserCheck();
    const report = analyticsForCurrentUser();

    const finish = async (saved: NonNullable<typeof subscription>) => {
      // Remembered first: if the check that follows fails, the search still counts as saved.
      rememberSaved(saved);
      checkAgain();
      changeThisOpening({ visibility: false });
      const location = locations[route];
      if (location)
        report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsActionsEnum.SUCCESS, location, saved.id));
      // Keeps `run` busy until the new check ends, although the window is closed, so another press
      // can't save twice.
      await untilChecked();
    };
    const send = async () => {
      setStep('save');
      const stored = isChecking ? await checkBeforeSave() : subscription;
      // Another user may have signed in during the wait above; `false` then ends without a save or
      // a message.
      if (!isSameUser()) return false;
      const entry = entryToSave(modal, stored, defaultTitle(state, t));
      // Nothing has to change, for example if the check found the search while the title was
      // untouched. `true` closes the window as after a save.
      if (!entry) return true;
      const check = { refresh: checkAgain, isDone: () => isStored(entry, readAnswer()) };
      const saved = await runChecked(() => upsertEntry(entry), check);
      // If the answer was lost but the check finds the entry stored, there is no record to finish
      // with, and the code after `run` closes the window.
      if (saved) await finish(saved);
      return true;
    };
    const showFailure = async (err: ApolloError) => {
      // The error goes into the window it came from; if that is closed, an alert shows it, but not
      // to another user.
      if (isThisOpeningShown()) changeThisOpening({ err });
      else if (isSameUser()) alertFailure(err);
      await untilChecked();
    };

    if (!(await run(send, { showFailure }))) return;
    changeThisOpening({ visibility: false });
    announceDone('subscription_create_search_query');
  };

  const deleteSaved = async (id: number) => {
    const report = analyticsForCurrentUser();
    const send = async () => {
      setStep('delete');
      const { data } = await remove({
        variables: { input: { id } },
        update: (cache, answer) => {
          if (answer.data?.deleteSubscription != null) forgetSubscription(cache, id);
        },
      });
      if (data?.deleteSubscription == null) return false;
      rememberSaved();
      checkAgain();
      const location = locations[route] ?? AnalyticsLocationsEnum.SEARCH_RESULTS;
      report(AnalyticsEventsEnum.SUBSCRIBE, eventParams(AnalyticsActionsEnum.DELETE, location, id));
      return true;
    };
    const isSameUser = sameUserCheck();
    const showFailure = async (error: ApolloError) => {
      await checkAgain();
      // the deletion may have worked without an answer, or the search was deleted before
      const now = readAnswer();
      // When deleting 7, `null` or a record with another id means it is gone, and no alert is
      // shown. Record 7 itself, or `undefined` for no answer, leads to the alert.
      const isGone = now !== undefined && now?.id !== id;
      if (!isGone && isSameUser()) alertFailure(error);
    };
    if (await run(send, { showFailure })) announceDone('subscription_remove_search_query');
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
    /** On the filters screen: edits a saved search. */
    openModal: forSignedIn(() => open(subscription ? undefined : defaultTitle(state, t))),
    /** In the search header: deletes a saved search at once. */
    openModalInList: forSignedIn(() => {
      // While the check runs the record may be unknown, so the window opens instead; `save` then
      // waits for the check.
      if (subscription) deleteSaved(subscription.id);
      else open(defaultTitle(state, t));
    }),
  };
}
