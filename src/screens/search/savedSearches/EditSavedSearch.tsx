import type { SharedValue } from 'react-native-reanimated';
import { SavedSearchForm } from '@/search/savedSearches/SavedSearchForm';
import { useEditSavedSearch } from './useEditSavedSearch';

export type EditSavedSearchProps = {
  modalVisibility: boolean;
  setModalVisibility: (isVisible: boolean) => void;
  /** Without one the search is a new one. */
  subscriptionId?: string;
  subscriptionTitle: string;
  handleSubscribe: (title: string, noNotifications: boolean) => void;
  /** Both together show a toast of the caller's once the search has been handed over. */
  showToast?: SharedValue<boolean>;
  setToastMessage?: (key: 'search_updated') => void;
};

/** Renames a saved search, and turns its notifications on and off. */
export function EditSavedSearch({ modalVisibility, setModalVisibility, ...search }: EditSavedSearchProps) {
  const close = () => setModalVisibility(false);
  const { itemTitle, setItemTitle, hasError, areNotificationsOn, switcherAction, canSave, onConfirm } =
    useEditSavedSearch({ ...search, close });

  return (
    <SavedSearchForm
      isVisible={modalVisibility}
      close={close}
      title={itemTitle}
      changeTitle={setItemTitle}
      hasError={hasError}
      areNotificationsOn={areNotificationsOn}
      switchNotifications={switcherAction}
      save={onConfirm}
      canSave={canSave}
    />
  );
}
