/*
 * Joins the form for a saved search to the hook that holds its values: visibility is handled here,
 * the other props go to the hook, and one `close` function serves both the form's own closing and
 * the end of a successful save.
 */
import { SavedSearchForm } from '@/search/savedSearches/SavedSearchForm';
import { type EditSavedSearchProps, useEditSavedSearch } from './useEditSavedSearch';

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
