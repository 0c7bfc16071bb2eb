import { useState } from 'react';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';

/** Milliseconds for this screen to close before its row is deleted from the list below. */
const CLOSING_TIME = 100;

export function useFavoritesSubscriptionModal({ handleDelete }: { handleDelete: () => void }) {
  const leaveScreen = useLeaveScreen();
  const [editModalVisibility, setEditModalVisibility] = useState(false);

  const onCloseEditModal = () => {
    setEditModalVisibility(false);
    leaveScreen();
  };

  return {
    editModalVisibility,
    onEdit: () => setEditModalVisibility(true),
    onCloseEditModal,
    onDelete: () => {
      onCloseEditModal();
      setTimeout(handleDelete, CLOSING_TIME);
    },
  };
}
