import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { removeDraftValues } from '@/adverts/draft/localDraft';
import { useIsMounted } from '@/hooks/useIsMounted';
import { countScreensToClose } from './countScreensToClose';
import type { FormDraft } from './useAutosave';

/** The actions of back buttons and of a swipe. */
const BACK_ACTIONS = ['GO_BACK', 'POP'];

type Options = { isEdit: boolean; draft: FormDraft; saveDraftAd: () => Promise<unknown> };

/** Leaves the form. If much is filled in, it asks first what to do with the draft. */
export function useExitForm({ isEdit, draft, saveDraftAd }: Options) {
  const navigation = useNavigation();
  const isOpen = useIsMounted();
  const [modalVisibility, setModalVisibility] = useState(false);

  const leave = () => {
    // a second press would close the screens below
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.pop(countScreensToClose(navigation.getState()?.routes ?? [])));
  };

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // leaving the form of an existing advert discards the changes
        if (isEdit && BACK_ACTIONS.includes(event.data.action.type)) draft.close();
        // only the phone's back button: the form's own buttons have asked already, and links must not be blocked
        if (event.data.action.type !== 'GO_BACK' || !draft.isWorthKeeping()) return;
        event.preventDefault();
        setModalVisibility(true);
      }),
    [navigation, draft, isEdit],
  );

  return {
    modalVisibility,
    setModalVisibility,
    toggleModalVisibility: () => {
      if (draft.isWorthKeeping()) setModalVisibility(true);
      else leave();
    },
    exitWithoutSaving: async () => {
      await draft.store().catch(() => {});
      setModalVisibility(false);
      leave();
    },
    handleSaveDraft: async () => {
      await saveDraftAd();
      // if the seller has left and the save failed, the phone's draft is the only copy
      if (!isOpen.current) return;
      setModalVisibility(false);
      removeDraftValues();
    },
  };
}
