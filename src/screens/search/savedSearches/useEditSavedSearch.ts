/*
 * Holds the values of the form for a new or existing saved search. An existing one is fetched
 * afresh, and what is shown is worked out on each render from the user's changes, the stored
 * search and the passed title, so no copying between states is needed. Confirming hands the result
 * to the caller, which does the saving.
 */
import { useQuery } from '@apollo/client';
import { useEffect, useState } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { GET_USER_SUBSCRIPTION } from '@/api/rest/subscriptions';

/**
 * Milliseconds for which a blank title stays marked as an error.
 */
const ERROR_TIME = 1000;

export type EditSavedSearchProps = {
  modalVisibility: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  /** Missing for a new saved search. */
  subscriptionId?: string;
  subscriptionTitle: string;
  handleSubscribe: (title: string, noNotifications: boolean) => void;
  /** With `setToastMessage`: the caller's toast, shown once the search has been saved. */
  showToast?: SharedValue<boolean>;
  setToastMessage?: (key: 'search_updated') => void;
};

type Options = Omit<EditSavedSearchProps, 'modalVisibility' | 'setModalVisibility'> & { close: () => void };

export function useEditSavedSearch({
  subscriptionId,
  subscriptionTitle,
  handleSubscribe,
  showToast,
  setToastMessage,
  close,
}: Options) {
  const { data } = useQuery(GET_USER_SUBSCRIPTION, {
    variables: { subscriptionId: subscriptionId ?? '' },
    fetchPolicy: 'network-only',
    skip: !subscriptionId,
  });
  const stored = data?.userSubscription?.form?.subscription;

  // a late answer must not replace what the user has changed
  const [typedTitle, setItemTitle] = useState<string>();
  // `undefined` means that the user has not touched the switch, which differs from choosing off.
  const [chosenSwitch, setChosenSwitch] = useState<boolean>();
  // `??` lets a typed empty title stand, so clearing the field does not bring the stored one back.
  // A stored search without a title gives an empty field, not the passed title.
  const itemTitle = typedTitle ?? (stored ? (stored.title ?? '') : subscriptionTitle);
  const areNotificationsOn = chosenSwitch ?? (subscriptionId ? !!stored?.areNotificationsOn : true);

  const [hasError, setHasError] = useState(false);
  useEffect(() => {
    if (!hasError) return;
    const timer = setTimeout(() => setHasError(false), ERROR_TIME);
    return () => clearTimeout(timer);
  }, [hasError]);

  const onConfirm = () => {
    const title = itemTitle.trim();
    if (!title) {
      // Replaces blanks such as `'  '` with an empty field.
      setItemTitle('');
      setHasError(true);
      return;
    }
    // The callback expects the opposite of the switch: on is passed as `false`.
    handleSubscribe(title, !areNotificationsOn);
    if (showToast && setToastMessage) {
      setToastMessage('search_updated');
      showToast.value = true;
    }
    close();
  };

  return {
    itemTitle,
    setItemTitle,
    hasError,
    areNotificationsOn,
    // Starts from the value shown, so pressing before the answer chooses on, and that choice then
    // also permits saving.
    switcherAction: () => setChosenSwitch(!areNotificationsOn),
    /** Saving before the switch is known would turn the notifications off. */
    canSave: !subscriptionId || !!stored || chosenSwitch !== undefined,
    onConfirm,
  };
}
