import { useState } from 'react';
import { useLeaveScreen } from '@/hooks/useLeaveScreen';

/** Milliseconds for the screen below to come back before a row of it goes. */
const TIME_TO_LEAVE = 100;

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
      setTimeout(handleDelete, TIME_TO_LEAVE);
    },
  };
}
