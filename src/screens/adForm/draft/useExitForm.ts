import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { removeDraftValues } from '@/adverts/draft/localDraft';
import { useIsMounted } from '@/hooks/useIsMounted';
import { screensToLeave } from './screensToLeave';
import type { KeptDraft } from './useKeptDraft';

/** Of the back buttons, and of a swipe. */
const LEAVING = ['GO_BACK', 'POP'];

type Options = { isEdit: boolean; draft: KeptDraft; saveDraftAd: () => Promise<unknown> };

/** Whoever leaves a form with much in it is asked what becomes of that. */
export function useExitForm({ isEdit, draft, saveDraftAd }: Options) {
  const navigation = useNavigation();
  const isOpen = useIsMounted();
  const [modalVisibility, setModalVisibility] = useState(false);

  const leave = () => {
    // a second press would take away what lies below
    if (!navigation.isFocused()) return;
    navigation.dispatch(StackActions.pop(screensToLeave(navigation.getState()?.routes ?? [])));
  };

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        // who leaves an edited advert wants it as it was
        if (isEdit && LEAVING.includes(event.data.action.type)) draft.close();
        // the phone's own back button; everything else either has asked, or takes the form away for a reason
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
      // who didn't wait for a save that failed has the advert in the phone's draft alone
      if (!isOpen.current) return;
      setModalVisibility(false);
      removeDraftValues();
    },
  };
}
